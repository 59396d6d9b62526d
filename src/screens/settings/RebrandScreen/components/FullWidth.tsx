import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

/** For what is built as wide as the screen: takes back the margins of its section. */
export const FullWidth = ({ children }: { children: ReactNode }) => (
  <View style={styles.wide}>{children}</View>
);

const styles = StyleSheet.create({
  wide: { gap: spaceTokens.m, marginHorizontal: -spaceTokens.m },
});
