/*
 * Draws a purely decorative spark on a tilted navy band, with sizes worked out once, when the
 * module loads.
 */
import { StyleSheet, View } from 'react-native';

import { deviceWidth, isSmallDevice } from '@/components/shared/device';
import { Spark } from '@/components/shared/Spark';
import { Colours } from '@/components/shared/tokens';

const HEIGHT = isSmallDevice() ? 104 : 160;

/** Wider than the screen, so that the ends of the tilted shape are out of sight. */
const BAND_WIDTH = deviceWidth * 1.2;

export const BrandBackdrop = () => (
  <View aria-hidden style={styles.place}>
    <View style={styles.band} />
    <Spark colour={Colours.Greyscale.White} size={120} style={styles.spark} />
  </View>
);

/**
 * The band is absolute, so it takes no room in the layout. It comes first in the view, so the
 * spark lies on top of it.
 */
const styles = StyleSheet.create({
  place: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  band: {
    position: 'absolute',
    width: BAND_WIDTH,
    height: HEIGHT / 2,
    backgroundColor: Colours.Core.CoreNavy,
    transform: [{ rotate: '-6deg' }],
  },
  spark: { transform: [{ rotate: '12deg' }] },
});
