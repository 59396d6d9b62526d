import { fireEvent, render, screen } from '@testing-library/react-native';

import { TrainDisruption } from './TrainDisruption';

test('a press anywhere folds and opens its options, from the state that it was given', () => {
  const onPress = jest.fn();
  render(
    <TrainDisruption title="Cancelled" showOptions isCollapsed={false} onPress={onPress}>
      {[]}
    </TrainDisruption>,
  );
  expect(screen.getByRole('button')).toBeExpanded();

  fireEvent.press(screen.getByTestId('trainDisruption'));
  expect(screen.getByRole('button')).toBeCollapsed();
  expect(screen.getByTestId('icon-chevronDown')).toBeTruthy();

  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByRole('button')).toBeExpanded();
  expect(onPress).not.toHaveBeenCalled();
});

test('without options a press is the owner’s', () => {
  const onPress = jest.fn();
  render(<TrainDisruption title="Cancelled" arrowType="chevronRight" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Cancelled' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('icon-chevronRight')).toBeTruthy();
});

test('with nothing to do it is no button', () => {
  render(<TrainDisruption title="Cancelled" />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByTestId('icon-errorFilled')).toBeTruthy();
  expect(screen.queryByTestId('disruptionOptions')).toBeNull();
});
