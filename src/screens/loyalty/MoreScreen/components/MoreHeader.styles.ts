/*
 * Sets the avatar and the name side by side: the name takes the width that is left, and the row
 * may grow taller than its minimum.
 */
import { StyleSheet } from 'react-native';

import { BLOCK_HEIGHT } from '@/components/shared/layout';
import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  nameRow: {
    width: '100%',
    minHeight: BLOCK_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.s,
    paddingHorizontal: spaceTokens.m,
    paddingVertical: spaceTokens.xs,
  },
  name: { flex: 1 },
});
