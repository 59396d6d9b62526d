/*
 * Lays out the points header, its texts and its link, with a large star that reaches past the
 * right side and is cut off there by the hidden overflow.
 */
import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

import { EDGE_HEIGHT } from '../edgeHeight';

export const SPARK_SIZE = 140;

/**
 * `spark` holds offsets only, since `TierStar` sets the absolute position itself.
 */
export const styles = StyleSheet.create({
  header: {
    overflow: 'hidden',
    paddingTop: spaceTokens.m,
    // The slanted edge leaves more room on the left, where texts and links are.
    paddingBottom: EDGE_HEIGHT,
  },
  spark: { right: -spaceTokens.l, bottom: spaceTokens.xs },
  content: { gap: spaceTokens.xs, paddingTop: spaceTokens.m, paddingHorizontal: spaceTokens.m },
  link: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spaceTokens.xs,
  },
  linkText: { flexShrink: 1 },
  edge: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
