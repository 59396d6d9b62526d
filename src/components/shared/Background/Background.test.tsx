/*
 * Checks how the background tells colours from images, and how far it moves its content below the
 * bars.
 */
import { render, screen } from '@testing-library/react-native';
import { ImageBackground, View } from 'react-native';

import { Background } from './Background';

// Neither iPad nor Android, so the paddings expected below build on the iOS status bar.
jest.mock('@/config/device', () => ({ isIOS: true, isAndroid: false, isIPad: false }));

const content = <View testID="content" />;
/**
 * The test tree holds components as well as the views they draw, so the container is two steps up.
 */
const getContainer = () => screen.getByTestId('content').parent?.parent;

test.each(['#fff', '#24b5c9', '#FFFFFF'])('%s is a colour behind the content', background => {
  render(<Background background={background}>{content}</Background>);

  expect(getContainer()).toHaveStyle({ backgroundColor: background });
});

// Eight digits, a colour with transparency, don't count as a colour here.
test.each(['#FFFFFF33', 'https://example.com/train.png'])('%s is taken as an image', background => {
  render(<Background background={background}>{content}</Background>);

  expect(screen.UNSAFE_getByType(ImageBackground).props.source).toEqual({ uri: background });
});

// The status bar takes 20 and the tab bar adds 56, but neither counts unless the screen extends
// under its bars.
test.each([
  [false, false, 0],
  [false, true, 0],
  [true, false, 20],
  [true, true, 76],
])('under the bars %p, with a tab bar %p: %p above the content', (under, tabs, paddingTop) => {
  render(
    <Background drawUnderNavBar={under} tabBarVisible={tabs}>
      {content}
    </Background>,
  );

  expect(getContainer()).toHaveStyle({ paddingTop });
});
