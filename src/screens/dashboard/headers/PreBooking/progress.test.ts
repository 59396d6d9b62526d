import { getPlaceIndex } from './progress';

test.each([
  [0, 0],
  [0.01, 1],
  [31.000000000000004, 12],
  [18.5, 0],
  [-0.4, 0],
  [-1, 18],
])('a progress of %p names place %p of nineteen', (progress, index) => {
  expect(getPlaceIndex(progress, 19)).toBe(index);
});
