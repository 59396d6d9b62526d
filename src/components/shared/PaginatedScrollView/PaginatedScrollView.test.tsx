/*
 * Checks the carousel with and without dots, by reading the dot widths before and after a scroll
 * event and the flag that allows scrolling.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { PaginatedScrollView } from './PaginatedScrollView';

const { width } = Dimensions.get('window');

/**
 * Keeps host elements only, as component wrappers can carry the same style. Their radius of 8 sets
 * the dots apart.
 */
const getDots = () =>
  screen
    .getByTestId('expanding-dot')
    .findAll(({ type, props }) => typeof type === 'string' && props.style?.borderRadius === 8);

test('the dots follow the pages, slightly ahead of them', () => {
  const onScroll = jest.fn();
  render(
    <PaginatedScrollView testID="tickets" data={[1, 2, 3]} showPagniation onScroll={onScroll} />,
  );
  expect(getDots().map(dot => dot.props.style.width)).toEqual([24, 8, 8]);

  fireEvent.scroll(screen.getByTestId('horizontal-scrollview'), {
    nativeEvent: { contentOffset: { x: 0.9 * width } },
  });

  // The caller gets the real offset, without the lead that the dots have.
  expect(onScroll).toHaveBeenCalledWith(0.9 * width);
  // At 1.2 windows: a fifth of the way from the second page to the third.
  const widths = getDots().map(dot => dot.props.style.width);
  // The second dot has shrunk by a fifth of 16, from 24 to 20.8, and the third has grown from 8 to
  // 11.2. The first is more than a page away and stays at 8.
  expect(widths).toEqual([8, expect.closeTo(20.8), expect.closeTo(11.2)]);
});

test("without dots the pages don't scroll", () => {
  render(<PaginatedScrollView testID="tickets" data={[1]} />);

  expect(screen.queryByTestId('expanding-dot')).toBeNull();
  expect(screen.getByTestId('horizontal-scrollview').props.scrollEnabled).toBe(false);
});
