/*
 * Renders the booking page as an iPhone would draw it and checks how the header reacts to scroll
 * offsets. Each offset is fired at the scroll view as an event, passes through the page's animated
 * value, and is read back as an opacity in the header.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { ParallaxScrollWithNavBar } from './ParallaxScrollWithNavBar';

// The page picks its geometry once, when its modules load, so the platform has to be mocked for
// the whole file and not inside a test.
jest.mock('@/config/device', () => ({ isIOS: true, isAndroid: false, isIPad: false }));

const booking = {
  destination: 'Paris',
  pnr: 'abc123',
  navBarLabel: 'Your booking',
  heroImage: 1,
  onPress: () => {},
  testId: 'scroll',
  headerConfig: {
    backChevrons: { whiteChevron: 1 },
    navigationBar: { minHeight: 80, maxHeight: 280, textMargin: 10 },
  },
  children: <View />,
};

const scrollTo = (y: number) =>
  act(() =>
    fireEvent.scroll(screen.getByTestId('scroll'), { nativeEvent: { contentOffset: { y } } }),
  );

test('the picture shows at first, and the bar replaces it when the page is scrolled', () => {
  render(<ParallaxScrollWithNavBar {...booking} />);
  expect(screen.getByTestId('bookingHeaderPNRNumber')).toHaveTextContent('ABC123');
  expect(screen.getByTestId('bookingHeaderImage')).toHaveStyle({ opacity: 1 });
  expect(screen.getByTestId('bookingNavTitle')).toHaveStyle({ opacity: 0 });

  // With a top inset of 280 the page rests at -280, so an offset of 0 means it has moved by 280.
  scrollTo(0);
  expect(screen.getByTestId('bookingHeaderImage').props.style.opacity).toBeCloseTo(0.2);
  expect(screen.getByTestId('bookingNavTitle')).toHaveStyle({ opacity: 1 });
});

// The offsets are one apart, so the indicator has to switch at that point instead of fading in.
test.each([
  [-400, 0],
  [-401, 1],
])('pulled to %d the indicator has the opacity %d', (y, opacity) => {
  const hear = jest.fn();
  render(<ParallaxScrollWithNavBar {...booking} scrollValue={hear} lastUpdatedTime="10:15" />);
  scrollTo(y);
  expect(hear).toHaveBeenCalledWith(y);
  expect(screen.getByTestId('pullIndicator')).toHaveStyle({ opacity });
  expect(screen.getByText('Last updated: 10:15')).toBeOnTheScreen();
});
