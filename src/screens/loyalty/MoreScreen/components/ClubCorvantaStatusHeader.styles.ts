/*
 * Lays the angled edge over the foot of the picture, and lets the tier row cut off the stars
 * pinned to its lower right corner.
 */
import { StyleSheet } from 'react-native';

import { borderRadius, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  picture: { width: '100%', height: 210 },
  edge: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  tier: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spaceTokens.m,
    overflow: 'hidden',
  },
  /** Keeps the stars from running through its text. */
  button: { borderRadius },
  spark: { position: 'absolute', right: 0, bottom: 0 },
});
