import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type CoveredProps = { isCovered: boolean; children: ReactNode };

/** Out of reach for screen readers while something lies over it. */
export const Covered = ({ isCovered, children }: CoveredProps) => (
  <View
    aria-hidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    style={styles.place}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ place: { flex: 1 } });
