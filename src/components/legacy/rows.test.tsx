/*
 * Renders five legacy components, each in a test of its own, and checks what they draw and what
 * they report to their callers. Presses, layouts and scrolls are fired by hand, since nothing is
 * laid out under Jest.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { BookingItem } from './BookingItem';
import { BulletPoint } from './BulletPoint';
import { GridItem } from './GridItem';
import { Hr } from './Hr';
import { LegacyCarousel } from './LegacyCarousel';

test('a row draws plain words as text, and anything else unchanged', () => {
  const row = { accessibilityLabel: 'Seats', buttonOnPress: jest.fn(), styles: { fontSize: 12 } };
  const { rerender } = render(<BookingItem {...row}>Seats</BookingItem>);
  expect(screen.getByText('Seats')).toHaveStyle({ fontSize: 12 });

  // The same row is drawn again with a view as its content. The press is fired at that inner view
  // and climbs to the nearest handler above it, which has to be the row's.
  rerender(
    <BookingItem {...row} contentType="view">
      <View testID="content" />
    </BookingItem>,
  );
  fireEvent.press(screen.getByTestId('content'));
  expect(row.buttonOnPress).toHaveBeenCalledTimes(1);
});

test('a line without its own bullet has a dot', () => {
  render(<BulletPoint text="Be early" />);
  expect(screen.getByTestId('bulletPoint')).toHaveTextContent('•');
});

test('a tile has its title as label, and passes itself on when pressed', () => {
  const press = jest.fn();
  // The label is an empty string rather than missing, so the title has to stand in for that as
  // well.
  const item = { heroImage: 1, title: 'Lille', accessibilityLabel: '' };
  render(<GridItem item={item} onPress={press} />);
  fireEvent.press(screen.getByLabelText('Lille'));
  expect(press).toHaveBeenCalledWith(item);
});

test('a word is shown between two lines', () => {
  render(<Hr text="or" testId="signIn" />);
  const ids = screen.root.children.map(part => (typeof part === 'string' ? '' : part.props.testID));
  expect(ids).toEqual([
    'orSeparatorLine-signIn-1',
    'orSeparatorText-signIn',
    'orSeparatorLine-signIn-3',
  ]);
});

test('a carousel reports each page once, also if its caller listens to the scrolling', () => {
  const hear = jest.fn();
  const hearScroll = jest.fn();
  render(
    <LegacyCarousel onIndexChanged={hear} onScroll={hearScroll} testID="pager">
      <View />
      <View />
    </LegacyCarousel>,
  );
  // With pages 300 wide, the middle between the first two is at 150. An offset of 100 still
  // belongs to page 0, 160 to page 1, and 300 to page 1 again, so three scrolls make one report.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
  for (const x of [100, 160, 300])
    fireEvent.scroll(screen.getByTestId('pager'), { nativeEvent: { contentOffset: { x } } });
  expect(hear.mock.calls).toEqual([[1]]);
  expect(hearScroll).toHaveBeenCalledTimes(3);
});
