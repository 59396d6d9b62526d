/*
 * Styles of the toast, and the icon's opacity, which follows the same animated offset as the
 * slide. The hidden offset is 128, so the icon stays invisible down to 128 / 9, about 14.2, is
 * half visible at 7.1 and full at 0.
 */
import { StyleSheet } from 'react-native';
import type { Animated } from 'react-native';

import { deviceWidth } from '@/components/shared/device';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { MAX_FEEDBACK_HEIGHT } from './useSlide';

/** The icon appears at the end of the slide in, and disappears first. */
export const getIconOpacity = (offset: Animated.Value) =>
  offset.interpolate({
    inputRange: [0, MAX_FEEDBACK_HEIGHT / 9],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

/**
 * `error` changes only the colour, so it must come after `wrapper` in a style list.
 */
export const styles = StyleSheet.create({
  wrapper: {
    position: 'absolute',
    bottom: 0,
    zIndex: 9,
    width: deviceWidth,
    backgroundColor: Colours.Messaging.SuccessGreen,
  },
  error: { backgroundColor: Colours.Messaging.ErrorRed },
  content: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingVertical: spaceTokens.s,
    paddingHorizontal: spaceTokens.m,
  },
  icon: { marginRight: spaceTokens.xs, marginTop: spaceTokens.xxs },
  texts: { flexShrink: 1 },
  link: { alignSelf: 'flex-start' },
  linkText: { textDecorationLine: 'underline' },
});
