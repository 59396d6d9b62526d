/*
 * Tests the button through what it draws and what it lets through: its colours by state, its size
 * while busy, and the presses it ignores. The colours are read from the inner box, which has the
 * test id 'button', while presses go to the element with the button role around it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { Button } from './Button';

const { Core, Greyscale, Shades } = Colours;

const getBox = () => screen.getByTestId('button');

test('has other colours while pressed', () => {
  render(<Button text="Continue" variant="secondary" />);
  expect(getBox()).toHaveStyle({ backgroundColor: Core.CoreBlue });

  // The events are sent one by one, because a full press would end in the idle colours again.
  fireEvent(screen.getByRole('button'), 'pressIn');
  expect(getBox()).toHaveStyle({ backgroundColor: Shades.BlueShade60 });

  fireEvent(screen.getByRole('button'), 'pressOut');
  expect(getBox()).toHaveStyle({ backgroundColor: Core.CoreBlue });
});

test('a busy button shows only its spinner, ignores presses and keeps its pressed look', () => {
  const buy = jest.fn();
  render(<Button text="Buy" leftIcon="card" variant="secondary" isLoading onPressHandler={buy} />);
  const button = screen.getByRole('button', { name: 'Loading' });

  fireEvent.press(button);
  // The end of a touch resets the touched state, so the pressed colour expected below can come
  // only from the busy state.
  fireEvent(button, 'pressOut');

  expect(buy).not.toHaveBeenCalled();
  expect(screen.queryByText('Buy')).toBeNull();
  expect(screen.queryByTestId('button-left-icon-card')).toBeNull();
  // The button is busy but not disabled, as it would otherwise lose the keyboard focus.
  expect(button).toBeEnabled();
  expect(getBox()).toHaveStyle({ backgroundColor: Shades.BlueShade60 });

  // Android would keep a label that is taken away.
  screen.rerender(<Button text="Buy" />);
  expect(screen.getByRole('button')).toHaveProp('accessibilityLabel', 'Buy');
});

test('a busy button keeps its size', () => {
  render(<Button text="Buy" />);
  // Tests calculate no layout, so the idle size has to be reported by hand before the button
  // becomes busy.
  fireEvent(getBox(), 'layout', { nativeEvent: { layout: { width: 200, height: 46 } } });

  screen.rerender(<Button text="Buy" isLoading />);

  expect(getBox()).toHaveStyle({ width: 200, height: 46 });
});

test('a disabled button is grey whatever its variant, and ignores presses', () => {
  const buy = jest.fn();
  render(<Button text="Buy" variant="tertiaryBlue" disabled onPressHandler={buy} />);

  fireEvent.press(screen.getByRole('button'));

  expect(buy).not.toHaveBeenCalled();
  expect(screen.getByRole('button')).toBeDisabled();
  expect(getBox()).toHaveStyle({ backgroundColor: Greyscale.CloudGrey });
  expect(screen.getByText('Buy')).toHaveStyle({ color: Greyscale.SteelGrey });
});

test('a button that is busy and disabled shows its spinner on grey', () => {
  render(<Button text="Buy" variant="secondary" disabled isLoading testId="buy" />);
  // The spinner is hidden from screen readers, and queries may skip such elements unless told
  // otherwise.
  expect(
    screen.getByTestId('button-loading-buy', { includeHiddenElements: true }).props.color,
  ).toBe(Greyscale.SteelGrey);
});

test('a right icon needs a text', () => {
  // React logs errors thrown while drawing. The mock keeps this expected one out of the test
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});

  expect(() => render(<Button rightIcon="arrowRight" />)).toThrow(
    'Button cannot have a right icon without text. Use leftIcon instead.',
  );
});
