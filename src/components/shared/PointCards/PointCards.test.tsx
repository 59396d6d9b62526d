import { fireEvent, render, screen } from '@testing-library/react-native';

import { PointCards } from './PointCards';

const open = jest.fn();
const reward = { heading: 'Reward Points', points: 1240, onPress: open };
const status = { heading: 'Status Points' };

test('each balance has its card; only one that leads somewhere is a button', () => {
  render(<PointCards content={[reward, status]} offset />);
  expect(screen.getByTestId('corvantaText-rewardPoints_points')).toHaveTextContent('1240');
  expect(screen.getByTestId('corvantaText-statusPoints_points')).toHaveTextContent('0');
  expect(screen.getByTestId('statusPoints_button')).toHaveStyle({ marginTop: -80 });
  expect(screen.getAllByTestId('icon-chevronBrandedRight')).toHaveLength(1);

  fireEvent.press(screen.getByRole('button'));
  expect(open).toHaveBeenCalledTimes(1);
});

test('a single balance lies wide, without an arrow, and is raised too', () => {
  render(<PointCards content={[reward]} offset />);
  expect(screen.getByRole('button')).toHaveStyle({ flexDirection: 'row', marginTop: -80 });
  expect(screen.queryByTestId('icon-chevronBrandedRight')).toBeNull();
});

test('no balance draws nothing', () => {
  expect(render(<PointCards content={[]} />).toJSON()).toBeNull();
});
