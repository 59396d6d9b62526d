/*
 * Checks how ParallaxHeader answers to scrolling, closing and its optional parts. Scroll events
 * are fired by hand at the scroll view, and the styles and images that result are read back.
 * Navigation is mocked, so closing can be observed without a real modal.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, View } from 'react-native';

import iconCrossDark from '@/assets/iconCross-dark.png';
import { dismissModal } from '@/core/navigation/navigator';

import { ParallaxHeader } from './ParallaxHeader';

jest.mock('@/core/navigation/navigator');
// The platform has to be fixed, because the status bar height that shifts the switch of the close
// button depends on it.
jest.mock('@/config/device', () => ({ isIOS: true, isAndroid: false, isIPad: false }));

const page = { currentScreenId: 'club', heroImage: 1, children: <View /> };

/**
 * Wrapped in `act`, so that the state change and the new styles are in place before the next
 * expectation.
 */
const scrollTo = (y: number) =>
  act(() =>
    fireEvent.scroll(screen.getByTestId('screenBackground'), {
      nativeEvent: { contentOffset: { y } },
    }),
  );

const getHero = () => screen.getByTestId('headerBackgroundImage');

// The picture starts at the default height of 264 and loses one point per point scrolled: 264 -
// 130 = 134. The child fades between 80 and 180, so 130 is half way. At 400 both have passed their
// ends and stay at 0.
test('the picture gives way to the content, and whatever lies on it fades', () => {
  render(<ParallaxHeader {...page} heroChild={<View />} />);
  expect(getHero()).toHaveStyle({ height: 264 });
  scrollTo(130);
  expect(getHero()).toHaveStyle({ height: 134 });
  expect(screen.getByTestId('heroChild')).toHaveStyle({ opacity: 0.5 });
  scrollTo(400);
  expect(getHero()).toHaveStyle({ height: 0 });
  expect(screen.getByTestId('heroChild')).toHaveStyle({ opacity: 0 });
});

// The cross changes once the offset exceeds 264 minus the status bar height. The two rows are
// neighbours, so they pin down the exact point and that the comparison is strict.
test.each([
  [244, false],
  [245, true],
])('at %d the close button is dark: %p', (y, isDark) => {
  render(<ParallaxHeader {...page} />);
  scrollTo(y);
  const cross = screen.getByTestId('crossButton').findByType(Image);
  expect(cross.props.source === iconCrossDark).toBe(isDark);
});

test('the close button dismisses the modal, and can be left out', () => {
  const { rerender } = render(<ParallaxHeader {...page} />);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(dismissModal).toHaveBeenCalledWith('club');

  rerender(<ParallaxHeader {...page} showCloseButton={false} />);
  expect(screen.queryByLabelText('Close')).toBeNull();
});

// Leaving `heroChild` out and passing `null` differ: the first keeps the fade, the second removes
// it.
test('without anything on the picture there is no fade', () => {
  const { rerender } = render(<ParallaxHeader {...page} />);
  expect(screen.getByTestId('heroFade')).toBeOnTheScreen();
  rerender(<ParallaxHeader {...page} heroChild={null} />);
  expect(screen.queryByTestId('heroFade')).toBeNull();
});
