/*
 * Shows the booking magnet on a blue panel that reaches both edges of the screen.
 */
import { StyleSheet, View } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';
import { BookingMagnet } from '@/screens/search/components/BookingMagnet/BookingMagnet';

import { FullWidth } from '../components/FullWidth';

export const RebrandBookingMagnet = () => (
  <FullWidth>
    <View style={styles.panel}>
      <BookingMagnet />
    </View>
  </FullWidth>
);

/**
 * The padding equals the margin that `FullWidth` removes, so the magnet still lines up with the
 * other samples.
 */
const styles = StyleSheet.create({
  panel: { padding: spaceTokens.m, backgroundColor: Colours.Core.CoreBlue },
});
