import { StyleSheet } from 'react-native';

import { isSmallDevice } from '@/components/shared/device';
import { spaceTokens } from '@/components/shared/tokens';

const sideMargin = isSmallDevice() ? spaceTokens.xs : spaceTokens.m;

/** Styles shared by both pages of the tab. */
export const listStyles = StyleSheet.create({
  list: { paddingHorizontal: sideMargin, paddingBottom: spaceTokens.l },
  /** A centred column of buttons on an empty page. */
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
