import { StyleSheet, View } from 'react-native';

import { BrandLogo } from '@/components/shared/BrandLogo';

/** The logo in the place of a top bar's title. */
export const NavBar = () => (
  <View style={styles.place}>
    <BrandLogo height={32} />
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
