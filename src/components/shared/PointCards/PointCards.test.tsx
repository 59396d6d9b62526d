/*
 * Checks the cards through what a user gets: balances, buttons, arrows and the raised position.
 * The cases share one mocked action, which is pressed in the first test only, so its call count
 * needs no reset.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { PointCards } from './PointCards';

const open = jest.fn();
const reward = { heading: 'Reward Points', points: 1240, onPress: open };
const status = { heading: 'Status Points' };

test('each balance has a card, and only those with an action are buttons', () => {
  render(<PointCards content={[reward, status]} offset />);
  expect(screen.getByTestId('corvantaText-rewardPoints_points')).toHaveTextContent('1240');
  expect(screen.getByTestId('corvantaText-statusPoints_points')).toHaveTextContent('0');
  expect(screen.getByTestId('statusPoints_button')).toHaveStyle({ marginTop: -80 });
  expect(screen.getAllByTestId('icon-chevronBrandedRight')).toHaveLength(1);

  // getByRole fails on more than one match, so this also proves that the card without an action
  // isn't a button.
  fireEvent.press(screen.getByRole('button'));
  expect(open).toHaveBeenCalledTimes(1);
});

test('a single balance gets a wide card without an arrow, which is never raised', () => {
  // Passes offset on purpose: it must have no effect on a single card.
  render(<PointCards content={[reward]} offset />);
  expect(screen.getByRole('button')).toHaveStyle({ flexDirection: 'row' });
  expect(screen.getByRole('button')).not.toHaveStyle({ marginTop: -80 });
  expect(screen.queryByTestId('icon-chevronBrandedRight')).toBeNull();
});

test('shows nothing without a balance', () => {
  expect(render(<PointCards content={[]} />).toJSON()).toBeNull();
});
