/*
 * Presses the eye twice and checks that the password is first shown and then masked again, with
 * the button's name and the icon's test id changing along.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CorvantaPasswordInput } from './CorvantaPasswordInput';

// Runs for a disabled field too: its text can still be looked at.
test.each([false, true])('the eye shows and hides the password, disabled: %s', isDisabled => {
  render(<CorvantaPasswordInput name="new" value="secret" isDisabled={isDisabled} />);
  expect(screen.getByTestId('input-new').props.autoCapitalize).toBe('none');
  // A function, because the props have to be read again after each press.
  const isMasked = () => screen.getByTestId('input-new').props.secureTextEntry;
  expect(isMasked()).toBe(true);

  // The button is found by what a press will do, so its name differs before and after.
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(isMasked()).toBe(false);
  expect(screen.getByTestId('new-password-shown-icon')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Hide password' }));
  expect(isMasked()).toBe(true);
  expect(screen.getByTestId('new-password-hidden-icon')).toBeOnTheScreen();
});
