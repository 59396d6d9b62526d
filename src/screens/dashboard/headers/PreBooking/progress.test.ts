/*
 * Checks how a fractional swipe position becomes a whole index, wrapping at both ends.
 */
import { getPlaceIndex } from './progress';

test.each([
  [0, 0],
  [0.01, 1],
  [31.000000000000004, 12],
  [18.5, 0],
  [-0.4, 0],
  [-1, 18],
])('at a progress of %p the name is that of place %p of nineteen', (progress, index) => {
  expect(getPlaceIndex(progress, 19)).toBe(index);
});
