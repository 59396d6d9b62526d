import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

/** Removes the section's margins, for components that are as wide as the screen. */
export const FullWidth = ({ children }: { children: ReactNode }) => (
  <View style={styles.wide}>{children}</View>
);

const styles = StyleSheet.create({
  wide: { gap: spaceTokens.m, marginHorizontal: -spaceTokens.m },
});
