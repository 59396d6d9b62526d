/*
 * Checks each way of leaving the action sheet: the answer must arrive once, after the closing
 * movement, and the modal must then be hidden. Fake timers drive the animations, so every test
 * opens the sheet, leaves it and moves the clock past the end of the movement.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Modal } from 'react-native';

import { CorvantaActionSheetAndroid } from './CorvantaActionSheetAndroid';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const options = ['Call', 'Write', 'Chat'].map(label => ({ icon: 1, label }));

/**
 * Returns the mock that receives the answer. `show()` has its own `act`, so that the opening has
 * begun before the clock moves; 300 ms is more than its 250.
 */
function openSheet() {
  const sheet = createRef<CorvantaActionSheetAndroid>();
  const choose = jest.fn();
  render(<CorvantaActionSheetAndroid ref={sheet} options={options} onPress={choose} />);
  act(() => sheet.current?.show());
  act(() => jest.advanceTimersByTime(300));
  return choose;
}

const chooseRow = () => fireEvent.press(screen.getByRole('button', { name: 'Write' }));

// Each row holds a title, the way out and the arguments expected in the only call. "Write" is the
// second option, hence 1.
test.each<[string, () => void, (number | undefined)[]]>([
  ['a chosen row', chooseRow, [1]],
  ['a row that was pressed twice', () => (chooseRow(), chooseRow()), [1]],
  ['a tap beside the sheet', () => fireEvent.press(screen.getByLabelText('Close')), [undefined]],
  ['the back button', () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose'), [undefined]],
])('%s is reported once the sheet has closed', (_, leave, told) => {
  const choose = openSheet();
  leave();
  expect(choose).not.toHaveBeenCalled();

  // The closing takes 200 ms, so it is over by now.
  act(() => jest.advanceTimersByTime(300));
  // Compares the whole list of calls, so a second report would fail too.
  expect(choose.mock.calls).toEqual([told]);
  expect(screen.UNSAFE_getByType(Modal).props.visible).toBe(false);
});
