/*
 * Checks the three ways a disruption card treats a press: it folds its own options, it tells the
 * parent, or it can't be pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TrainDisruption } from './TrainDisruption';

test('a press anywhere opens and closes its options, starting from the given state', () => {
  const onPress = jest.fn();
  // The empty array counts as content because it is truthy, so the options area is drawn around
  // it.
  render(
    <TrainDisruption title="Cancelled" showOptions isCollapsed={false} onPress={onPress}>
      {[]}
    </TrainDisruption>,
  );
  expect(screen.getByRole('button')).toBeExpanded();

  // This id belongs to the outer card, while the button role belongs to the heading inside it. The
  // two presses therefore cover both ways to toggle.
  fireEvent.press(screen.getByTestId('trainDisruption'));
  expect(screen.getByRole('button')).toBeCollapsed();
  expect(screen.getByTestId('icon-chevronDown')).toBeTruthy();

  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByRole('button')).toBeExpanded();
  // With `showOptions` the card's own toggle takes the place of the handler.
  expect(onPress).not.toHaveBeenCalled();
});

test('without options a press is reported to the parent', () => {
  const onPress = jest.fn();
  render(<TrainDisruption title="Cancelled" arrowType="chevronRight" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Cancelled' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('icon-chevronRight')).toBeTruthy();
});

test("without anything to do it isn't a button", () => {
  render(<TrainDisruption title="Cancelled" />);
  // The outer Pressable isn't accessible and the heading is a plain View here, so no button is
  // found.
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByTestId('icon-errorFilled')).toBeTruthy();
  expect(screen.queryByTestId('disruptionOptions')).toBeNull();
});
