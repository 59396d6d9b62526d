/*
 * Holds the rules by which the HTML parser treats tags: their default styles, which of them start
 * a new paragraph, and which have their content skipped. It also reads `style` attributes, from
 * which only colour, boldness and line decoration are taken.
 */
import type { TextStyle } from 'react-native';

import { FONT_PRIMARY_BOLD, TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';

export type TagsStyles = Readonly<Record<string, TextStyle>>;

const bold: TextStyle = { fontFamily: FONT_PRIMARY_BOLD };
const heading = (fontSize: number): TextStyle => ({ ...bold, fontSize, marginBottom: 8 });
const underlined: TextStyle = { textDecorationLine: 'underline' };

/**
 * Block styles are merged from the outside in, so a `p` inside an `li` has a bottom margin of 12,
 * not 8.
 */
export const ownTagsStyles: TagsStyles = {
  b: bold,
  strong: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: underlined,
  p: { marginBottom: 12 },
  li: { marginBottom: 8 },
  h1: heading(24),
  h2: heading(20),
  h3: heading(18),
  h4: heading(16),
  h5: heading(16),
  h6: heading(16),
};

/** Links look the same in all messages, whatever the caller passes. */
export const linkStyle: TextStyle = { ...underlined, color: TEXT_COLOUR_PRIMARY };

/** All others are inline. */
export const blocks = new Set(
  (
    'p div ul ol li h1 h2 h3 h4 h5 h6 blockquote pre hr section article header footer main body ' +
    'table tr th td dl dt dd'
  ).split(' '),
);

/** Their content isn't meant to be read. */
export const unread = new Set(['script', 'style', 'head', 'template', 'noscript', 'iframe']);

/** The style properties a message may set. It can't choose its own fonts. */
export function readInlineStyle(css = ''): TextStyle {
  // Names and values are lowercased, so `COLOR: Red` is read as `color: red`. The empty piece
  // after a final semicolon becomes an entry without a name, which is ignored.
  const declarations = css.split(';').map(declaration => {
    const [property = '', value = ''] = declaration.split(':', 2);
    return [property.trim().toLowerCase(), value.trim().toLowerCase()] as const;
  });
  // If a property is given twice, the last one counts, as in CSS.
  const { color, 'font-weight': weight, ...others } = Object.fromEntries(declarations);
  const line = others['text-decoration'] ?? others['text-decoration-line'] ?? '';
  // Properties that aren't set are left out, not set to undefined, so merging can't erase the
  // style of an outer tag. Weights from 600 to 900 count as bold, as do `bold` and `bolder`.
  return {
    ...(color && { color }),
    ...(weight && /bold|[6-9]00/.test(weight) && bold),
    ...(line.includes('underline') && underlined),
    ...(line.includes('line-through') && { textDecorationLine: 'line-through' }),
  };
}
