/*
 * Checks the wording for whole minutes, with singular and plural units, the values that are passed
 * through unchanged, and those for which nothing is drawn.
 */
import { render, screen } from '@testing-library/react-native';

import { Duration } from './Duration';

test.each([
  [135, '2hrs 15mins'],
  [61, '1hr 1min'],
  [60, '1hr 0mins'],
  [45, '0hrs 45mins'],
  ['2h', '2h'],
  [1.5, '1.5'],
])('%p minutes read "%s"', (duration, text) => {
  render(<Duration duration={duration} testId="duration" />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([0, null, undefined, ''])('%p shows nothing', duration => {
  render(<Duration duration={duration} testId="duration" />);
  expect(screen.toJSON()).toBeNull();
});
