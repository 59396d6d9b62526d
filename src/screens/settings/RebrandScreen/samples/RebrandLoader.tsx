/*
 * Shows the loader twice, in its default form and as an overlay.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaText } from '@/components/shared/CorvantaText';

export const RebrandLoader = () => (
  <>
    <View style={styles.box}>
      <CorvantaText>Default</CorvantaText>
      <CorvantaLoader />
    </View>
    <CorvantaText>As overlay</CorvantaText>
    <View style={styles.box}>
      <CorvantaLoader overlay />
    </View>
  </>
);

/**
 * The fixed height gives both loaders the same room, whatever size they take themselves.
 */
const styles = StyleSheet.create({ box: { height: 200 } });
