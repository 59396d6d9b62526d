import { StyleSheet, View } from 'react-native';

import { BrandLogo } from '@/components/shared/BrandLogo';

/** The logo, shown in the top bar in place of a title. */
export const NavBar = () => (
  <View style={styles.place}>
    <BrandLogo height={32} />
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
