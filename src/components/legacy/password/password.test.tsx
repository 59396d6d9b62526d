/*
 * Renders the two password fields and checks what they show and report as text is typed, the error
 * prop changes or the eye button is pressed. All but the last test draw the checking field through
 * one helper, drive it with events and look for the guideline box by its test id. The last test
 * covers the labelled field, whose error and rules come in as props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { LegacyCorvantaPasswordInput } from './LegacyCorvantaPasswordInput';
import { PasswordInputWithErrorLabel } from './PasswordInputWithErrorLabel';

const getField = () => screen.getByTestId('field');
/**
 * Returns null where `getByTestId` would throw, so a test can assert that the box is absent.
 */
const findBox = () => screen.queryByTestId('passwordStengthGuideline');

/**
 * The first render leaves `isError` undefined. `setError` draws the same element again with only
 * that prop changed, so the mounted field keeps its state and sees a prop change.
 */
function renderChecking(props: { hideError?: boolean; isBasic?: boolean } = {}) {
  const change = jest.fn();
  const draw = (isError?: boolean) => (
    <LegacyCorvantaPasswordInput
      testID="field"
      onChangeTextHandler={change}
      isError={isError}
      {...props}
    />
  );
  const { rerender } = render(draw());
  return { change, setError: (isError: boolean) => rerender(draw(isError)) };
}

test('shows the rule while it is broken, then grades the password', () => {
  const { change } = renderChecking();
  expect(findBox()).toBeNull();

  fireEvent.changeText(getField(), 'secret');
  expect(findBox()).toHaveTextContent(/^Use at least 8 characters/);
  expect(change).toHaveBeenLastCalledWith('secret');

  // Ten characters from four classes, the least that `strength` grades as strong.
  fireEvent.changeText(getField(), 'Secret-123');
  expect(findBox()).toHaveTextContent('Password strength: STRONG');
  expect(getField()).toHaveProp('value', 'Secret-123');
});

test('can hide the rule, but not the grade', () => {
  renderChecking({ hideError: true });
  fireEvent.changeText(getField(), 'secret');
  expect(findBox()).toBeNull();
  // Nine characters, but without a symbol only three classes: valid, and still weak.
  fireEvent.changeText(getField(), 'Secret123');
  expect(findBox()).toHaveTextContent('Password strength: WEAK');
});

test("checks its text again when the parent's validation changes", () => {
  const { setError } = renderChecking();
  // Nothing has been typed, so it is the change to true alone that brings up the rule.
  setError(false);
  expect(findBox()).toBeNull();
  setError(true);
  expect(findBox()).toHaveTextContent(/^Use at least 8 characters/);
});

test('a plain field never checks the password', () => {
  const { change, setError } = renderChecking({ isBasic: true });
  // One letter would break the rule, so an absent box shows that no check ran.
  fireEvent.changeText(getField(), 'a');
  setError(true);
  expect(change).toHaveBeenCalledWith('a');
  expect(findBox()).toBeNull();
});

test('the eye button shows and hides the password, and its label says which', () => {
  renderChecking();
  expect(getField()).toHaveProp('secureTextEntry', true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(getField()).toHaveProp('secureTextEntry', false);
  fireEvent.press(screen.getByLabelText('Hide password'));
  expect(getField()).toHaveProp('secureTextEntry', true);
});

test('the labelled field is plain, with its error and the rules below', () => {
  render(
    <PasswordInputWithErrorLabel
      name="new"
      label="New password"
      onChangeText={() => {}}
      isError
      errorLabel="Too short"
      infoBoxProps={{ message: 'At least 10 characters' }}
    />,
  );
  fireEvent.changeText(screen.getByTestId('password-input-new'), 'a');
  expect(findBox()).toBeNull();
  expect(screen.getByTestId('label-new')).toHaveTextContent('New password');
  expect(screen.getByTestId('error-label-new')).toHaveTextContent('Too short');
  expect(screen.getByText('At least 10 characters')).toBeOnTheScreen();
});
