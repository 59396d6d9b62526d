import { StyleSheet, View } from 'react-native';

import { BrandLogo } from '@/components/shared/BrandLogo';
import { Colours } from '@/components/shared/tokens';

/**
 * The same picture as the system's splash screen, so that nothing flashes before the first screen.
 */
export const SplashPicture = () => (
  <View style={styles.page}>
    <BrandLogo height={48} />
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.Core.CoreNavy,
  },
});
