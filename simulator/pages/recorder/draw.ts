/** Creates an element with properties and children. Texts from the app are never parsed as HTML. */
export function draw<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<Omit<HTMLElementTagNameMap[Tag], 'style' | 'children'>> = {},
  ...content: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...content);
  return element;
}

/** Replaces an element's content and keeps the focus. Controls are identified by their ids. */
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
