/*
 * Styles for the page around the invitations and for the two blocks it can show. Both blocks use
 * `invitation`, `info` and `foot`.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

/** Leaves room below the buttons for the star and the slanted edge. */
const FOOT_HEIGHT = 130;

/**
 * `foot` cancels the side padding of `invitation` with a negative margin, so the slanted edge
 * reaches both sides.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Core.CoreNavy },
  invitation: {
    gap: spaceTokens.s,
    paddingHorizontal: spaceTokens.m,
    paddingTop: spaceTokens.l,
    backgroundColor: Colours.Core.CoreBlue,
  },
  info: { marginBottom: spaceTokens.xs },
  foot: {
    height: FOOT_HEIGHT,
    marginHorizontal: -spaceTokens.m,
    justifyContent: 'flex-end',
  },
  lowFoot: { height: 70 },
  spark: { position: 'absolute', left: -spaceTokens.xs, bottom: 20 },
});
