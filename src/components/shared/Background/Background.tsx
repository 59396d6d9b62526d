/*
 * Puts a plain colour or an image behind a screen's content. The form of `background` decides
 * which of the two is drawn, and both move the content down by the same padding when the screen
 * extends behind its bars.
 */
import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp, ViewStyle } from 'react-native';

import { COLOUR_PRIMARY } from '@/components/legacy/theme';
import {
  ANDROID_NAVBAR_HEIGHT,
  ANDROID_STATUS_BAR_HEIGHT,
  deviceHeight,
  deviceWidth,
  IOS_STATUS_BAR_HEIGHT,
} from '@/components/shared/device';
import { isAndroid } from '@/config/device';

type BackgroundProps = {
  children: ReactNode;
  /** A colour with three or six hexadecimal digits. Anything else is used as an image. */
  background?: string | ImageSourcePropType;
  /**
   * Goes to the outermost view in both cases. For a colour that is also the padded view, so a
   * style can replace the padding and the colour there.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Has no effect when the background is a colour.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /** The screen extends behind its bars, so the content starts below them. */
  drawUnderNavBar?: boolean;
  tabBarVisible?: boolean;
};

export function Background({
  children,
  background = COLOUR_PRIMARY,
  style,
  imageStyle,
  drawUnderNavBar = false,
  tabBarVisible = false,
}: BackgroundProps) {
  const underTheBars = { paddingTop: getTopPadding(drawUnderNavBar, tabBarVisible) };

  if (isColour(background)) {
    return (
      <View style={[styles.content, underTheBars, { backgroundColor: background }, style]}>
        {children}
      </View>
    );
  }
  // The padding sits on an inner view, so the image still reaches behind the bars while the
  // content starts below them.
  return (
    <ImageBackground
      source={typeof background === 'string' ? { uri: background } : background}
      resizeMode="stretch"
      style={[styles.window, style]}
      imageStyle={[StyleSheet.absoluteFill, imageStyle]}
    >
      <View style={[styles.content, underTheBars]}>{children}</View>
    </ImageBackground>
  );
}

/**
 * "#fff" and "#24B5C9" match, "#FFFFFF33" and "red" don't. The return type lets the caller use a
 * match as a string without a cast.
 */
const isColour = (background: string | ImageSourcePropType): background is string =>
  typeof background === 'string' && /^#([\da-f]{3}|[\da-f]{6})$/i.test(background);

/**
 * On iOS, where the tests expect a status bar of 20, a visible tab bar makes it 20 + 56 = 76.
 * Without `drawUnderNavBar` the tab bar is ignored and the result is 0.
 */
function getTopPadding(drawUnderNavBar: boolean, tabBarVisible: boolean): number {
  if (!drawUnderNavBar) return 0;
  const statusBar = isAndroid ? ANDROID_STATUS_BAR_HEIGHT : IOS_STATUS_BAR_HEIGHT;
  return statusBar + (tabBarVisible ? ANDROID_NAVBAR_HEIGHT : 0);
}

/**
 * The window's sides are fixed when this module loads. The primary colour shows until the image
 * has loaded, and through its transparent parts.
 */
const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden' },
  window: {
    width: deviceWidth,
    height: deviceHeight,
    flexGrow: 1,
    backgroundColor: COLOUR_PRIMARY,
  },
});
