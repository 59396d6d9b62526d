/*
 * Checks the parser through a compact text form of its paragraphs, then the styles it gives to
 * text, and last a link pressed in the drawn component. The first two parts call `readHtml`
 * directly and render nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { openExternalLink } from '@/core/services/links';

import { readHtml } from './readHtml';
import type { Span } from './readHtml';
import { RenderedHTML } from './RenderedHTML';

jest.mock('@/core/services/links');

/**
 * Writes a link as `[words](address)`, which shows where one span ends and the next begins.
 */
const readSpan = ({ link, runs }: Span) => {
  const words = runs.map(({ text }) => text).join('');
  return link ? `[${words}](${link.address})` : words;
};

/**
 * Puts one space per list level before the marker, so ` • a` is an item at depth 1 and `  • b` one
 * at depth 2.
 */
const read = (html: string) =>
  readHtml(html).map(({ spans, marker, depth }) =>
    [' '.repeat(depth), marker && `${marker} `, ...spans.map(readSpan)].join(''),
  );

// In the case with `b` and `c`, both paragraphs belong to one item, so only the first has a
// bullet. The two neighbouring links share an address but must stay two links.
test.each([
  ['just text &amp; more', ['just text & more']],
  ['<p>One</p>\n <p> Two<br/> lines </p><p></p>', ['One', 'Two\nlines']],
  ['A <b> bold </b> word', ['A bold word']],
  ['<blink>Unknown <x-y>tags</x-y></blink>', ['Unknown tags']],
  ['<script>alert(1)</script><style>p{}</style><!-- no -->Safe', ['Safe']],
  ['<ul><li>a<li><p>b</p><p>c</p></ul>end', [' • a', ' • b', ' c', 'end']],
  ['<ol><li>a<ul><li>b</li></ul></li><li>c</li></ol>', [' 1. a', '  • b', ' 2. c']],
  ['See <a href="https://a.b">our <i>site</i></a>.', ['See [our site](https://a.b).']],
  ['<a href="/a">a</a><a href="/a">b</a>', ['[a](/a)[b](/a)']],
  ['<p>never closed', ['never closed']],
])('%s', (html, paragraphs) => {
  expect(read(html)).toEqual(paragraphs);
});

test.each([
  ['<b>x</b>', { fontFamily: 'Pembroke-Bold' }],
  [
    '<span style="font-family: Comic; COLOR: red; font-weight: 700">x</span>',
    {
      color: 'red',
      fontFamily: 'Pembroke-Bold',
    },
  ],
  ['<span style="text-decoration: line-through">x</span>', { textDecorationLine: 'line-through' }],
  ['<em>x</em>', { fontStyle: 'italic', color: 'green' }],
  ['<a href="/x">x</a>', { color: '#55565a', textDecorationLine: 'underline' }],
])('%s has its style', (html, style) => {
  // A caller's entry replaces the built-in style of that tag as a whole, so `em` has to repeat the
  // italics. The red for `a` must have no effect.
  const tagsStyles = { em: { fontStyle: 'italic', color: 'green' }, a: { color: 'red' } } as const;
  expect(readHtml(html, tagsStyles)[0]?.spans[0]?.runs[0]?.style).toEqual(style);
});

// Finding the link by its role and name also checks that it is announced as a link.
test('a pressed link is opened by the phone, and reported under its type', () => {
  render(<RenderedHTML html='<a href="https://a.b">Help</a>' linkType="board" />);
  fireEvent.press(screen.getByRole('link', { name: 'Help' }));
  expect(openExternalLink).toHaveBeenCalledWith('board', 'https://a.b');
});
