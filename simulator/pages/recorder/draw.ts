/** Makes an element with its properties and content; texts stay texts, whatever the app sent. */
export function draw<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<Omit<HTMLElementTagNameMap[Tag], 'style' | 'children'>> = {},
  ...content: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...content);
  return element;
}

/** Puts new content in place and leaves the keyboard where it was: controls keep their ids. */
export function replaceContent(place: HTMLElement, ...content: Node[]): void {
  const focused = document.activeElement?.id;
  const { scrollTop } = place;
  place.replaceChildren(...content);
  place.scrollTop = scrollTop;
  if (focused) document.getElementById(focused)?.focus();
}

export function choice(
  id: string,
  label: string,
  options: Record<string, string>,
  value: string,
  onChoose: (value: string) => void,
): HTMLElement {
  const select = draw(
    'select',
    { id, onchange: () => onChoose(select.value) },
    ...Object.entries(options).map(([name, title]) =>
      draw('option', { value: name, selected: name === value }, title),
    ),
  );
  return draw('label', { className: 'field' }, draw('span', {}, label), select);
}

export function toggle(
  id: string,
  label: string,
  checked: boolean,
  onChange: (checked: boolean) => void,
): HTMLElement {
  const box = draw('input', {
    id,
    type: 'checkbox',
    role: 'switch',
    checked,
    onchange: () => onChange(box.checked),
  });
  return draw('label', { className: 'toggle' }, draw('span', {}, label), box);
}
