/*
 * Tests the page by what scrolling and copying change on it. `draw` renders it with fixed safe
 * area insets, and `scrollTo` sends the scroll event that drives both the bar's colour and the
 * city's opacity. The clipboard is mocked and time is faked, so the notice can be followed by the
 * millisecond.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { copyText } from '@/platform/clipboard';

import { HeroImageWithNavBar } from './HeroImageWithNavBar';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(() => Promise.resolve(true)) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Without initial metrics the provider would wait for a native measurement before rendering its
 * children.
 */
const draw = (onPress = jest.fn()) =>
  render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 47, right: 0, bottom: 34, left: 0 },
      }}
    >
      <HeroImageWithNavBar
        heroImage={{ uri: 'amsterdam' }}
        city="Amsterdam"
        reference="QWERTY"
        title="Booking details"
        onPress={onPress}
      />
    </SafeAreaProvider>,
  );

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('bookingDetails-scrollView'), {
    nativeEvent: { contentOffset: { y } },
  });

// With a height of 281 the colour changes between 93.7 and 140.5, so 93 and 141 lie just outside
// that range.
test.each([
  [0, 'rgba(0, 0, 0, 0)'],
  [93, 'rgba(0, 0, 0, 0)'],
  [141, 'rgba(0, 40, 106, 1)'],
  [900, 'rgba(0, 40, 106, 1)'],
])('scrolled by %p the bar is %p', (y, backgroundColor) => {
  draw();
  scrollTo(y);
  expect(screen.getByTestId('hero-nav-bar')).toHaveStyle({ backgroundColor });
});

test('the city fades before it reaches the title', () => {
  draw();
  const city = screen.getByTestId('hero-city');
  // The city fades between 93.7 and 117.1, so 93 and 118 are just before and just after.
  scrollTo(93);
  expect(city).toHaveStyle({ opacity: 1 });
  scrollTo(118);
  expect(city).toHaveStyle({ opacity: 0 });
});

test('a press on the chip copies the reference and shows that for a while', async () => {
  draw();
  const press = () => act(async () => fireEvent.press(screen.getByTestId('copyToClipboard')));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  await press();
  expect(copyText).toHaveBeenCalledWith('QWERTY');
  wait(2000);
  await press();
  // Now at 4900 ms. The first notice would have ended at 3800 (400 in, 3000 waiting, 400 out), but
  // the second press restarted it at 2000.
  wait(2900);
  expect(screen.getByText('Copied to clipboard')).toBeTruthy();

  // The restarted notice ends at 5800 ms, and this reaches 5900.
  wait(1000);
  expect(screen.queryByText('Copied to clipboard')).toBeNull();
});

test('shows nothing if copying fails', async () => {
  // Rejects one call; later calls resolve again.
  jest.mocked(copyText).mockRejectedValueOnce(new Error('not allowed'));
  draw();
  await act(async () => fireEvent.press(screen.getByTestId('copyToClipboard')));
  expect(screen.queryByText('Copied to clipboard')).toBeNull();
});
