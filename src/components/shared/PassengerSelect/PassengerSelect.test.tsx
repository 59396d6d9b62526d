/*
 * Renders a passenger row with a mocked parent callback and checks which counts it requests, how
 * its message looks, and when hints and the wheelchair icon appear. Each case goes through draw,
 * which starts from one adult and overrides only the given props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';

import { PassengerSelect } from './PassengerSelect';
import type { PassengerSelectProps } from './PassengerSelect';

/**
 * Shared by the cases without a reset. The expected counts -1, 10, 0 and 1 all differ, so a call
 * left over from an earlier case can't satisfy a later one.
 */
const onChange = jest.fn();

const draw = (state: Partial<PassengerSelectProps> = {}) =>
  render(<PassengerSelect type="adult" passengerCount={1} onChange={onChange} {...state} />);

// Counts beyond the limits must reach the parent unclamped: 0 - 1 gives -1 and 9 + 1 gives 10. A
// radio button jumps from 3 to 0.
test.each<[string, Partial<PassengerSelectProps>, string, number]>([
  ['less than none', { passengerCount: 0 }, 'Remove passenger', -1],
  ['one more than allowed', { passengerCount: 9 }, 'Add passenger', 10],
  ['none instead of three', { passengerCount: 3, showAsRadio: true }, 'Adult', 0],
  ['one', { passengerCount: 0, showAsRadio: true }, 'Adult', 1],
])('asks its parent for %s', (_, state, control, count) => {
  draw(state);
  fireEvent.press(screen.getByLabelText(control));
  expect(onChange).toHaveBeenLastCalledWith(count);
});

test.each<[PassengerSelectProps['errorType'], string]>([
  ['maxPassengers', 'warning'],
  ['wheelChairMax', 'warning'],
  ['oneAdult', 'error'],
  [undefined, 'error'],
])('the message of %p is a(n) %s', (errorType, variant) => {
  draw({ error: 'Not like this', errorType });
  expect(screen.getByTestId(`notification-${variant}`)).toHaveTextContent('Not like this');
});

test('has no message without a text, and no hint without an element', () => {
  // An error type alone shows no message, because error defaults to an empty string.
  draw({ errorType: 'oneAdult', info: 'text' });
  expect(screen.queryByTestId('ps-select-error')).toBeNull();
  expect(screen.queryByTestId('ps-select-info')).toBeNull();

  draw({ testId: 'adult', info: <CorvantaText>Hint</CorvantaText> });
  expect(screen.getByTestId('ps-select-info-adult')).toHaveTextContent('Hint');
});

test.each<[PassengerSelectProps['type'], string, number]>([
  ['adult', 'passengers in a wheelchair', 1],
  ['companion', 'companions', 0],
])('%s: %s', (type, _, icons) => {
  draw({ type, isWheelchair: true });
  expect(screen.queryAllByTestId('icon-wheelChair')).toHaveLength(icons);
});
