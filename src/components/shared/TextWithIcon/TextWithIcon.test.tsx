/*
 * Checks the defaults of the text with an icon, its fallback colour and its press handling.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TextWithIcon } from '.';
import type { ColourVariant } from '.';

test('by default it is a black text after a bin icon, and no button', () => {
  render(<TextWithIcon>Remove</TextWithIcon>);

  expect(screen.getByText('Remove')).toHaveStyle({ color: '#000000' });
  expect(screen.getByTestId('icon-bin')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

test('an unknown colour is drawn as black', () => {
  // The cast gets a name past the compiler that the colour table doesn't have, so the lookup gives
  // undefined and black is used.
  render(<TextWithIcon colourVariant={'purple' as ColourVariant}>Remove</TextWithIcon>);

  expect(screen.getByText('Remove')).toHaveStyle({ color: '#000000' });
});

test('with an action the whole line is a button', () => {
  const signIn = jest.fn();
  render(
    <TextWithIcon onPress={signIn} testId="signIn">
      Sign in
    </TextWithIcon>,
  );

  // The component puts `textWithIcon-` before the given id.
  fireEvent.press(screen.getByTestId('textWithIcon-signIn'));

  expect(signIn).toHaveBeenCalledTimes(1);
});
