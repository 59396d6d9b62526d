import type { Choice } from './contract';

/** The items of the open list, and the position of the selected one: -1 if nothing is selected. */
export function getChoices<Value>({
  items,
  placeholder,
  value,
}: Pick<Choice<Value>, 'items' | 'placeholder' | 'value'>) {
  const choices = placeholder ? [placeholder, ...items] : items;
  const chosen = choices.findIndex(choice => choice.value === value);
  const position = chosen === -1 && placeholder ? 0 : chosen;
  const shown = choices[position];
  return { choices, position, text: shown?.inputLabel ?? shown?.label ?? '' };
}
