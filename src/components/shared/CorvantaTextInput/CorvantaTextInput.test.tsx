/*
 * Checks the text field from its colour rules up to the drawn component. The colours are tested as
 * plain functions of the state, while errors, overridden props and the strength meter are tested
 * by rendering the field, typing into it and reading the result.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { CorvantaTextInput } from './CorvantaTextInput';
import { inputBackgroundColour, inputBorderColour } from './fieldColours';

const { CoreBlue } = Colours.Core;
const { CloudGrey, SilverGrey, White } = Colours.Greyscale;
const { ErrorRed, ErrorRedLight, SuccessGreen, WarningOrange } = Colours.Messaging;

// Each row gives the changed flags, then the expected border and background. The combined states
// fix the precedence: focus wins over the error for the border only, and an error wins over the
// disabled grey for the background.
test.each([
  ['at rest', {}, CloudGrey, White],
  ['focused', { isFocused: true }, CoreBlue, White],
  ['disabled', { isDisabled: true }, CloudGrey, SilverGrey],
  ['in error', { isError: true }, ErrorRed, ErrorRedLight],
  ['focused and in error', { isFocused: true, isError: true }, CoreBlue, ErrorRedLight],
  ['disabled and in error', { isDisabled: true, isError: true }, ErrorRed, ErrorRedLight],
])('the box %s', (_name, change, border, ground) => {
  const state = { isFocused: false, isError: false, isDisabled: false, ...change };
  expect([inputBorderColour(state), inputBackgroundColour(state)]).toEqual([border, ground]);
});

test('an error is shown below the field and read out with its name', () => {
  const { rerender } = render(
    <CorvantaTextInput name="email" label="Email" errorLabel="Enter your email" />,
  );
  // An `errorLabel` alone shows nothing until `isError` is set.
  expect(screen.queryByText('Enter your email')).toBeNull();

  rerender(<CorvantaTextInput name="email" label="Email" errorLabel="Enter your email" isError />);
  expect(screen.getByText('Enter your email')).toBeOnTheScreen();
  expect(screen.getByLabelText('Email, Enter your email')).toBe(screen.getByTestId('input-email'));

  // With an empty message the whole error line is left out, including its icon.
  rerender(<CorvantaTextInput name="email" label="Email" errorLabel="" isError />);
  expect(screen.queryByTestId('icon-exclamation')).toBeNull();
});

test("the caller's props for the platform's field override the defaults", () => {
  const change = jest.fn();
  // The testing library ignores typing into a field that isn't editable, so the call below also
  // proves that `editable` wins over `isDisabled`.
  render(<CorvantaTextInput name="email" testID="own" isDisabled editable onChangeText={change} />);

  fireEvent.changeText(screen.getByTestId('own'), 'a');

  expect(change).toHaveBeenCalledWith('a');
});

describe('the strength meter', () => {
  // Reads the second entry of each bar's style array, so it depends on `StrengthMeter` putting the
  // colour there.
  const getMeter = () =>
    ['weak', 'medium', 'strong'].map(
      bar => screen.getByTestId(`password-strength-${bar}-bar`).props.style[1].backgroundColor,
    );

  test('reads "strong" over grey bars until something is typed', () => {
    // A value passed as a prop isn't rated; only a change of the text is.
    render(<CorvantaTextInput name="password" value="a" passwordStrength />);
    expect(screen.getByText('Strong')).toBeOnTheScreen();
    expect(getMeter()).toEqual([SilverGrey, SilverGrey, SilverGrey]);
  });

  test.each([
    ['', 'Weak', [ErrorRed, SilverGrey, SilverGrey]],
    ['aaaaaaaaaaaa', 'Weak', [ErrorRed, SilverGrey, SilverGrey]],
    ['Train9sp', 'Medium', [WarningOrange, WarningOrange, SilverGrey]],
    ['aaaaaaaaaaaaZq8!kPw', 'Strong', [SuccessGreen, SuccessGreen, SuccessGreen]],
  ])('after "%s"', (password, text, bars) => {
    render(<CorvantaTextInput name="password" passwordStrength />);
    const field = screen.getByTestId('input-password');

    // This first change takes the meter out of its untried state, so the row with the empty text
    // tests a real rating.
    fireEvent.changeText(field, 'first letters');
    fireEvent.changeText(field, password);

    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(getMeter()).toEqual(bars);
  });
});
