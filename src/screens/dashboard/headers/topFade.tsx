import { Image, StyleSheet } from 'react-native';

import topFade from '@/assets/dashboardHeaders/topFade.png';

/** Darkens the top of the picture behind the status bar and the top bar. */
export const TopFade = () => <Image source={topFade} resizeMode="stretch" style={styles.fade} />;

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, left: 0, right: 0, width: '100%', height: 140 },
});
