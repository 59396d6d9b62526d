/*
 * Puts a bullet before its children, hidden from screen readers. The content takes the remaining
 * width, so long text wraps beside the bullet, not under it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';

export const BulletPoint = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <CorvantaText aria-hidden>•</CorvantaText>
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaceTokens.xs },
  content: { flex: 1 },
});
