/*
 * Checks what the list shows while it is enabled, how its title fades, and when it jumps to the
 * top. The refresh control is examined through the props of the scroll view, and pulling is
 * imitated with scroll events that have a negative offset.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';

import { PullToRefresh } from './PullToRefresh';

const list = { refreshing: false, onRefresh: () => {}, children: <View /> };
const getList = () => screen.getByTestId('pullToRefresh');

test('can be pulled, and shows its title, only while it is enabled', () => {
  const { rerender } = render(<PullToRefresh {...list} viewTitle="Pull" />);
  expect(screen.UNSAFE_getByType(ScrollView).props.refreshControl).toBeUndefined();
  expect(screen.queryByText('Pull')).toBeNull();

  rerender(<PullToRefresh {...list} viewTitle="Pull" title="Updating" enabled />);
  expect(screen.UNSAFE_getByType(ScrollView).props.refreshControl.props.title).toBe('Updating');
  expect(screen.getByText('Pull')).toBeOnTheScreen();
});

// The opacity is 0.8 plus a fiftieth of the offset: at -20 that is 0.8 - 0.4 = 0.4, and at -40 it
// is 0.
test.each([
  [0, 0.8],
  [-20, 0.4],
  [-40, 0],
])('pulled to %d its title has the opacity %d', (y, opacity) => {
  const hear = jest.fn();
  render(<PullToRefresh {...list} viewTitle="Pull" enabled handleScroll={hear} />);
  fireEvent.scroll(getList(), { nativeEvent: { contentOffset: { y } } });
  expect(screen.getByTestId('pullTitle')).toHaveStyle({ opacity });
  expect(hear).toHaveBeenCalledWith({ contentOffset: { y } });
});

// Rendering false, true, true, false, true contains two changes from false to true, so two jumps
// are expected. The repeated true must not cause another.
test('scrolls to the top once when a refresh starts', () => {
  const jump = jest.spyOn(ScrollView.prototype as never, 'scrollTo');
  const draw = (refreshing: boolean) => (
    <PullToRefresh {...list} refreshing={refreshing} enableScrollToTopOnRefresh />
  );
  const { rerender } = render(draw(false));
  for (const refreshing of [true, true, false, true]) rerender(draw(refreshing));
  expect(jump).toHaveBeenCalledTimes(2);
});
