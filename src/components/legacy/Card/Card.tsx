/*
 * Puts its children in a padded view, leaving the bottom edge without padding; the caller's styles
 * override its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { isSmallDevice } from '@/components/shared/device';

type CardProps = { styles?: StyleProp<ViewStyle>; children?: ReactNode };

/** A padded container for `CardSection` rows. */
export function Card({ styles, children }: CardProps) {
  return <View style={[own.card, styles]}>{children}</View>;
}

/**
 * The device's size is read once, when the module loads, so the padding does not change
 * afterwards.
 */
const own = StyleSheet.create({
  card: { paddingHorizontal: isSmallDevice() ? 8 : 15, paddingTop: 8 },
});
