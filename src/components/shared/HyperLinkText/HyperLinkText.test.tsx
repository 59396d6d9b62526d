/*
 * Covers the two halves of the component: how `getTextPieces` splits a marked-up string, and where
 * a pressed link leads. The links service is mocked, so no browser is opened and the calls can be
 * checked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { openExternalLink } from '@/core/services/links';

import { HyperLinkText } from './HyperLinkText';
import { getTextPieces } from './pieces';

jest.mock('@/core/services/links');

// Tags match in upper case too, and an empty address still makes a link. Markup with a line break
// inside stays plain text, tags and all, because the dot in the patterns doesn't match line
// breaks.
test.each([
  ['no markup', [{ kind: 'plain', text: 'no markup' }]],
  ['', []],
  [
    '<BOLD>Now</BOLD> or [later](/later)',
    [
      { kind: 'bold', text: 'Now' },
      { kind: 'plain', text: ' or ' },
      { kind: 'link', text: 'later', address: '/later' },
    ],
  ],
  ['[no address]()', [{ kind: 'link', text: 'no address', address: '' }]],
  ['<bold>two\nlines</bold>', [{ kind: 'plain', text: '<bold>two\nlines</bold>' }]],
  ['[two\nlines](/x)', [{ kind: 'plain', text: '[two\nlines](/x)' }]],
])('%j', (text, pieces) => {
  expect(getTextPieces(text)).toEqual(pieces);
});

test('web links open outside the app, all others are passed to the screen', () => {
  const onPress = jest.fn();
  render(
    <HyperLinkText
      string="See the [help site](https://example.com/help) or [privacy](corvanta://privacy)."
      onPress={onPress}
    />,
  );

  fireEvent.press(screen.getByText('help site'));
  expect(openExternalLink).toHaveBeenCalledWith('help site', 'https://example.com/help');
  expect(onPress).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('privacy'));
  expect(onPress).toHaveBeenCalledWith('corvanta://privacy');
});

// The pieces are the bold word (0), the plain text between (1) and the link (2), so the link's id
// ends in 2.
test('links are numbered together with the plain pieces', () => {
  render(<HyperLinkText testID="terms" string="<bold>Read</bold> the [terms](/terms)" />);

  expect(screen.getByTestId('corvantaText-terms-bold-0')).toBeTruthy();
  expect(screen.getByTestId('corvantaText-terms-hyperlink-2')).toBeTruthy();
});
