import { StyleSheet, View } from 'react-native';

import { BrandLogo } from '@/components/shared/BrandLogo';
import { Colours } from '@/components/shared/tokens';

/** What the system's splash shows too, so that nothing flashes before the first root stands. */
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
