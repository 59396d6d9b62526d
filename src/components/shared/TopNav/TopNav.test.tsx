/*
 * Checks that the three actions of the top bar reach three separate handlers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TopNav } from './TopNav';

test('closing, typing and cancelling each call their own handler only', () => {
  const owner = { onClose: jest.fn(), onChange: jest.fn(), onReset: jest.fn() };
  // The counts follow the order of the keys above: close, change, reset. They add up through the
  // test, so the final `[1, 1, 1]` means one call each.
  const getCalls = () => Object.values(owner).map(({ mock }) => mock.calls.length);
  render(<TopNav title="Going from" hasInput inputValue="" {...owner} />);

  fireEvent.changeText(screen.getByTestId('input-topNav'), 'Paris');
  expect(owner.onChange).toHaveBeenCalledWith('Paris');
  expect(getCalls()).toEqual([0, 1, 0]);

  // The change count stays at 1, as Cancel doesn't report an emptied text.
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(getCalls()).toEqual([0, 1, 1]);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(getCalls()).toEqual([1, 1, 1]);
});
