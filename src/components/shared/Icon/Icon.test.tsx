/*
 * Checks which names are drawn, how a missing width or height is filled in, and how the test id is
 * put together.
 */
import { render, screen } from '@testing-library/react-native';

import { Icon } from './Icon';
import type { IconName } from './icons';

test('an unknown name draws nothing', () => {
  // Every object inherits `toString`, so a plain lookup would find a function instead of nothing.
  render(<Icon icon={'toString' as IconName} />);

  expect(screen.toJSON()).toBeNull();
});

test.each([
  [{}, 16, 16],
  [{ width: 24 }, 24, 24],
  [{ height: 18 }, 18, 18],
  [{ width: 16, height: 20 }, 16, 20],
])('given %j it is %p by %p', (size, width, height) => {
  render(<Icon icon="clock" {...size} />);

  expect(screen.getByTestId('icon-clock')).toHaveStyle({ width, height });
});

test("the test id starts with the caller's", () => {
  render(<Icon icon="clock" testId="departure" />);

  expect(screen.getByTestId('departure-icon-clock')).toBeTruthy();
});
