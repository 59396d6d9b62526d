/*
 * Checks how a string is split into text and links, where a pressed link leads, and how custom
 * styles replace the defaults. The link service is mocked, so external links are recorded and not
 * opened.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { openExternalLink } from '@/core/services/links';

import { HyperlinkText } from './HyperlinkText';
import { getTextRuns } from './links';

jest.mock('@/core/services/links');

// Label and target match as little as possible but start at the first bracket, so '[a] b [c](x)'
// is one link and the target 'x(1' ends at the first closing parenthesis. Line breaks prevent a
// match.
test.each([
  ['no link', [{ text: 'no link' }]],
  ['[a] b [c](x)', [{ text: 'a] b [c', target: 'x' }]],
  ['[a](x(1))', [{ text: 'a', target: 'x(1' }, { text: ')' }]],
  [
    'read [a](x) and [b](y).',
    [
      { text: 'read ' },
      { text: 'a', target: 'x' },
      { text: ' and ' },
      { text: 'b', target: 'y' },
      { text: '.' },
    ],
  ],
  ['[two\nlines](x)', [{ text: '[two\nlines](x)' }]],
  ['<bold>a</bold>', [{ text: '<bold>a</bold>' }]],
])('%j', (text, runs) => {
  expect(getTextRuns(text)).toEqual(runs);
});

test('web addresses open outside the app, all others are passed to the screen', () => {
  const press = jest.fn();
  // The second target counts as a web address because it contains 'http', although it starts with
  // the app's own scheme.
  const string = '[Terms](corvanta://terms) and [help](corvanta://web?to=https://example.com)';
  const { rerender } = render(<HyperlinkText string={string} onPress={press} />);
  const [terms, help] = screen.getAllByRole('link');

  fireEvent.press(terms as never);
  fireEvent.press(help as never);

  expect(press.mock.calls).toEqual([['corvanta://terms']]);
  expect(jest.mocked(openExternalLink).mock.calls).toEqual([
    ['help', 'corvanta://web?to=https://example.com'],
  ]);

  // Without `onPress`, a press on an internal link must be ignored quietly.
  rerender(<HyperlinkText string={string} />);
  expect(() => fireEvent.press(screen.getByText('Terms'))).not.toThrow();
});

test("a caller's styles replace the underline", () => {
  const { rerender } = render(<HyperlinkText string="[a](x)" />);
  expect(screen.getByTestId('hyperlink')).toHaveStyle({ textDecorationLine: 'underline' });
  rerender(<HyperlinkText string="[a](x)" styles={{ base: { fontSize: 12 } }} />);
  expect(screen.getByTestId('hyperlink')).not.toHaveStyle({ textDecorationLine: 'underline' });
});
