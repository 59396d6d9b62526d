import { StyleSheet } from 'react-native';

import { isSmallDevice } from '@/components/shared/device';
import { spaceTokens } from '@/components/shared/tokens';

const sideMargin = isSmallDevice() ? spaceTokens.xs : spaceTokens.m;

/** What both pages of the tab have in common. */
export const listStyles = StyleSheet.create({
  list: { paddingHorizontal: sideMargin, paddingBottom: spaceTokens.l },
  /** A column of ways out, in the middle of an empty page. */
  emptyState: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.m,
    paddingVertical: spaceTokens.l,
    paddingHorizontal: sideMargin,
  },
  wide: { alignSelf: 'stretch' },
});
