/*
 * Checks which parts of a translated text are drawn in bold, for tags and for variables. `draw`
 * fakes the translation, renders it and turns the result into a string with asterisks around bold
 * parts.
 */
import { render, screen } from '@testing-library/react-native';

import { i18n } from '@/localisation';
import type { TextParameters } from '@/localisation';

import { I18nText } from './I18nText';

const BOLD = 'ABCSocial-Bold';

/** Returns the rendered texts, with bold ones between asterisks. */
function draw(text: string, props: { stringVars?: TextParameters; inlineBold?: boolean }) {
  // The fake returns the text as it is, whatever the variables, so the markers reach the component
  // unchanged.
  jest.spyOn(i18n, 't').mockReturnValue(text);
  render(<I18nText id="common.loading" testID="text" localeBoldTags {...props} />);
  type Drawn = string | { props: { style?: unknown }; children: Drawn[] | null };
  // Walks the rendered tree depth first and marks a node as bold if its style mentions the bold
  // family.
  const read = (node: Drawn): string => {
    if (typeof node === 'string') return node;
    const words = (node.children ?? []).map(read).join('');
    return JSON.stringify(node.props.style ?? '').includes(BOLD) ? `*${words}*` : words;
  };
  return read(screen.toJSON() as unknown as Drawn);
}

// Tags inside a bold passage are dropped, while an empty passage or one with a line break stays as
// written.
test.each([
  ['No passage', 'No passage'],
  ['Use <bold>8 letters</bold> and <bold>1 digit</bold>.', 'Use *8 letters* and *1 digit*.'],
  ['<bold>One <i>tag</i></bold> within', '*One tag* within'],
  ['<bold></bold>', '<bold></bold>'],
  ['<bold>two\nlines</bold>', '<bold>two\nlines</bold>'],
])('bold tags in %j', (text, drawn) => {
  expect(draw(text, {})).toBe(drawn);
});

// Values replace the marked parts by order, not by name. Missing values leave a gap, surplus ones
// are appended in bold, and with no values the markers stay.
test.each<[string, TextParameters, string]>([
  ['#09:31# to #London#', { time: '09:31', town: 'Paris' }, '*09:31* to *Paris*'],
  ['#a# b #c#', { one: 1 }, '*1* b '],
  ['a #b# c', { one: 1, two: 2, three: 3 }, 'a *1* c*2**3*'],
  ['#a# b', {}, '#a# b'],
])('bold variables in %j with %j', (text, stringVars, drawn) => {
  expect(draw(text, { stringVars, inlineBold: true })).toBe(drawn);
});
