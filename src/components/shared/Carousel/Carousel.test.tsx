/*
 * Checks with fake timers that the carousel draws its first picture immediately and mounts the
 * others only after its delay.
 */
import { act, render, screen } from '@testing-library/react-native';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';

import { Carousel } from './Carousel';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the first picture shows at once, and the others follow', () => {
  // Includes hidden elements, because a neighbour can be mounted without being visible.
  const findAll = (name: string) => screen.queryAllByText(name, { includeHiddenElements: true });
  render(
    <Carousel
      width={390}
      height={200}
      data={['Paris', 'London']}
      renderItem={({ item }) => <PlainText>{item}</PlainText>}
    />,
  );
  expect(screen.getByText('Paris')).toBeTruthy();
  expect(findAll('London')).toEqual([]);

  // Goes beyond the 1000 ms after which `Carousel` replaces the first picture with the loop.
  act(() => jest.advanceTimersByTime(2000));

  expect(screen.getByText('Paris')).toBeTruthy();
  expect(findAll('London')).not.toEqual([]);
});
