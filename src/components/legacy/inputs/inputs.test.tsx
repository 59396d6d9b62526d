/*
 * Renders the inputs and checks what a user or a parent would notice: shown text, styles, spoken
 * names, focus and reported changes. Most tests render once and then rerender, which shows how a
 * mounted component reacts to new props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Checkbox } from './Checkbox';
import { CheckboxWithErrorLabel } from './CheckboxWithErrorLabel';
import { CorvantaDateInput } from './CorvantaDateInput';
import { LegacyCorvantaTextInput } from './LegacyCorvantaTextInput';
import { TextInputWithErrorLabel } from './TextInputWithErrorLabel';

describe('the text field', () => {
  test('shows its error instead of the value, and accepts no longer text then', () => {
    // `Too short` has 9 characters, so the limit falls from 50 to 9 while the message stands in
    // for the value.
    const field = { testID: 'field', value: 'Ada', maxLength: 50, showErrorMessage: true };
    const { rerender } = render(<LegacyCorvantaTextInput {...field} errorMessage="Too short" />);
    expect(screen.getByTestId('field').props).toMatchObject({ value: 'Too short', maxLength: 9 });

    // Without a message `showErrorMessage` has no effect, so the value and its own limit return.
    rerender(<LegacyCorvantaTextInput {...field} />);
    expect(screen.getByTestId('field').props).toMatchObject({ value: 'Ada', maxLength: 50 });
  });

  test("takes the font of its type, and the caller's keyboard", () => {
    // No keyboard is given, so this also checks the default, which is the iOS one in this test.
    const { rerender } = render(<LegacyCorvantaTextInput testID="field" fontType="bold" />);
    expect(screen.getByTestId('field')).toHaveStyle({ fontFamily: 'ABCSocial-Bold' });
    expect(screen.getByTestId('field')).toHaveProp('keyboardType', 'ascii-capable');

    // The secondary type sets no font family. The caller's keyboard wins because it is spread
    // after the default.
    rerender(
      <LegacyCorvantaTextInput testID="field" fontType="secondary" keyboardType="email-address" />,
    );
    expect(screen.getByTestId('field')).toHaveStyle({ fontFamily: undefined });
    expect(screen.getByTestId('field')).toHaveProp('keyboardType', 'email-address');
  });

  test('reports focus to its owner, and takes it when the owner says so', () => {
    const hear = jest.fn();
    const field = { testID: 'field', name: 'email', onFocusHandler: hear };
    const { rerender } = render(<LegacyCorvantaTextInput {...field} />);
    fireEvent(screen.getByTestId('field'), 'focus');
    // The second argument is the field held in the component's ref, recognised here by its `focus`
    // method.
    expect(hear).toHaveBeenCalledWith(
      'email',
      expect.objectContaining({ focus: expect.anything() }),
    );

    // This is the same object that the component focuses after an update, so a spy on it sees that
    // call.
    const input = hear.mock.calls[0][1];
    const focus = jest.spyOn(input, 'focus');
    // `isFocused` goes from unset to true, which focuses the field.
    rerender(<LegacyCorvantaTextInput {...field} isFocused />);
    // `isFocused` was already true, so this update mustn't focus again. Otherwise each typed
    // letter would ask for the focus.
    rerender(<LegacyCorvantaTextInput {...field} isFocused value="a" />);
    expect(focus).toHaveBeenCalledTimes(1);
  });
});

test('the date field reports the typed text with slashes', () => {
  const change = jest.fn();
  render(<CorvantaDateInput accessibilityLabel="Birthday" value="1" onChangeText={change} />);

  // Two digits complete the first part of the date, so the slash is already added to the reported
  // text.
  fireEvent.changeText(screen.getByLabelText('Birthday'), '12');

  expect(change).toHaveBeenCalledWith('12/');
});

describe('the labelled field', () => {
  const field = { name: 'email', label: 'Email', errorLabel: 'Enter your email' };

  test('shows the error on its frame and below it', () => {
    // An `errorLabel` without `isError` shows nothing.
    const { rerender } = render(<TextInputWithErrorLabel {...field} />);
    expect(screen.queryByTestId('error-label-email')).toBeNull();

    rerender(<TextInputWithErrorLabel {...field} isError />);
    expect(screen.getByTestId('error-label-email')).toHaveTextContent('Enter your email');
    // Label and error are joined into one spoken name, so a screen reader gives the reason
    // together with the field.
    expect(screen.getByLabelText('Email, Enter your email')).toBeOnTheScreen();

    // An empty text removes the line below, but the frame keeps its error border, which depends on
    // `isError` alone.
    rerender(<TextInputWithErrorLabel {...field} isError errorLabel="" />);
    expect(screen.queryByTestId('error-label-email')).toBeNull();
    // The frame has no test id, so it is found among the styles of the rendered views. Its style
    // is an array, hence `arrayContaining`.
    const frames = screen.UNSAFE_getAllByType(View).map(({ props }) => props.style);
    expect(frames).toContainEqual(
      expect.arrayContaining([{ borderColor: '#a90008', borderWidth: 1 }]),
    );
    // Flattened by one level to look inside those arrays. No view may add a second, 4 wide border
    // to the frame's own.
    expect(frames.flat()).not.toContainEqual(expect.objectContaining({ borderWidth: 4 }));
  });
});

describe('the tick box', () => {
  const box = { accessibilityLabel: 'Adult', content: <View testID="content" /> };

  test('keeps its own state and reports each change', () => {
    const hear = jest.fn();
    const { rerender } = render(<Checkbox {...box} checked onPressHandler={hear} />);
    // A function, because the selected state has to be read from the tree again after a press.
    const getBox = () => screen.getByRole('button', { name: 'Adult' });
    expect(getBox()).toBeSelected();

    fireEvent.press(getBox());
    expect(hear).toHaveBeenLastCalledWith(false);
    // The parent still passes `checked`, yet the box stays unticked: after the press its own state
    // counts.
    rerender(<Checkbox {...box} checked onPressHandler={hear} />);
    expect(getBox()).not.toBeSelected();

    // Pressing the content reports nothing, so the count stays at the one press of the box.
    fireEvent.press(screen.getByTestId('content'));
    expect(hear).toHaveBeenCalledTimes(1);
  });

  test('has its name as test id, unless the caller gives another', () => {
    const field = { ...box, name: 'age', onPressHandler: () => {} };
    const { rerender } = render(<CheckboxWithErrorLabel {...field} />);
    expect(screen.getByTestId('checkbox-age')).toBeOnTheScreen();
    // A given `testID` replaces the one built from the name.
    rerender(<CheckboxWithErrorLabel {...field} testID="own" />);
    expect(screen.getByTestId('own')).toBeOnTheScreen();
  });
});
