/*
 * Checks how presses and the parent's `active` decide the position of the switch. The helpers read
 * a pair from the screen, the switch's value and whether the content is there, and a table lists
 * the pairs expected. The last test changes `active` from outside.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';

import { TextWithSwitch } from './TextWithSwitch';
import type { TextWithSwitchProps } from './TextWithSwitch';

const Wheelchair = (props: Partial<TextWithSwitchProps>) => (
  <TextWithSwitch title="Wheelchair" onSwitch={() => {}} {...props}>
    <CorvantaText>Call us</CorvantaText>
  </TextWithSwitch>
);

const getSwitch = () => screen.getByRole('switch', { name: 'Wheelchair' });
/**
 * Sends the opposite of the value shown. The switch is looked up anew on each call, so the value
 * is that of the latest render.
 */
const toggle = () => fireEvent(getSwitch(), 'valueChange', !getSwitch().props.value);
const getState = () => [getSwitch().props.value, screen.queryByText('Call us') !== null];

const OFF = [false, false];
const ON = [true, true];

// Each list holds the state before any toggle and then one state per toggle. In the third case the
// owner never changes `active`, so the switch stays off.
test.each<[string, Partial<TextWithSwitchProps>, states: boolean[][]]>([
  ['moves by itself', {}, [OFF, ON, OFF]],
  ['begins as its owner says', { active: true }, [ON, OFF, ON]],
  ['waits for its owner', { updateBasedOnActiveParam: true }, [OFF, OFF, OFF]],
  [
    'shows its content at all times',
    { ignoreActiveParam: true },
    [
      [false, true],
      [true, true],
      [false, true],
    ],
  ],
])('%s', (_name, props, states) => {
  render(<Wheelchair {...props} />);

  for (const [toggles, state] of states.entries()) {
    // Index 0 is the untouched state, so three entries mean two toggles.
    if (toggles > 0) toggle();
    expect(getState()).toEqual(state);
  }
});

test('follows its parent, even after the traveller has moved it', () => {
  const tell = jest.fn();
  const { rerender } = render(<Wheelchair onSwitch={tell} />);
  toggle();
  expect(tell).toHaveBeenCalledWith(true);

  // The toggle has already turned the switch on, so this leaves it on; the next `active` turns it
  // off.
  rerender(<Wheelchair active />);
  expect(getState()).toEqual(ON);
  rerender(<Wheelchair active={false} />);
  expect(getState()).toEqual(OFF);
});
