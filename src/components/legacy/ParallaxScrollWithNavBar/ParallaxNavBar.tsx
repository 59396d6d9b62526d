/*
 * Draws a bar of fixed height at the top of a page, with a back button and a title. The scroll
 * position drives both the ground colour and the title's opacity over one common range, so they
 * appear together. The chevron isn't tied to the scroll position and can be pressed before the bar
 * shows.
 */
import { Animated, Image, StyleSheet } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { RGB_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';

import { follow } from './follow';
import type { Position } from './follow';
import type { HeaderConfig } from './geometry';

type ParallaxNavBarProps = {
  scrollYPosition: Position;
  label: string;
  onPress?: () => void;
  headerConfig: HeaderConfig;
};

const { red, green, blue } = RGB_COLOUR_PRIMARY;
/**
 * Both ends of the fade use the same red, green and blue and differ in alpha alone, so the colour
 * doesn't shift on the way.
 */
const primary = (alpha: number) => `rgba(${red}, ${green}, ${blue}, ${alpha})`;

/** Fades in as the picture scrolls away. Its back button is always visible. */
export function ParallaxNavBar({
  scrollYPosition,
  label,
  onPress,
  headerConfig: { backChevrons, navigationBar },
}: ParallaxNavBarProps) {
  const { minHeight, maxHeight, textMargin } = navigationBar;
  // Heights of 84 and 280 give a fade from 60 to (280 - 84) / 2 = 98. For the second point to lie
  // after the first, `maxHeight` has to exceed `minHeight` by more than 120.
  const range = [60, (maxHeight - minHeight) / 2];
  const backgroundColor = follow(scrollYPosition, range, [primary(0), primary(1)]);

  return (
    <Animated.View style={[styles.bar, { height: minHeight, backgroundColor }]}>
      <Touchable
        testID="bookingBackButton"
        aria-label={i18n.t('common.goBack')}
        pressedOpacity={1}
        onPress={onPress}
        style={[styles.back, { top: textMargin }]}
      >
        <Image source={backChevrons.whiteChevron} resizeMode="center" />
      </Touchable>
      <LegacyCorvantaText
        testID="bookingNavTitle"
        fontType="medium"
        style={[
          styles.title,
          { marginTop: textMargin, opacity: follow(scrollYPosition, range, [0, 1]) },
        ]}
      >
        {label}
      </LegacyCorvantaText>
    </Animated.View>
  );
}

/**
 * The bar's `zIndex` of 3 puts it above the title block of ParallaxScrollHeader, which has 2 and
 * is rendered after it.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  back: { position: 'absolute', left: 10, padding: 20 },
  title: { fontSize: 16, color: '#FFFFFF' },
});
