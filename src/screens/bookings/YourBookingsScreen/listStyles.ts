import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

/** Styles shared by both pages of the tab. */
export const listStyles = StyleSheet.create({
  list: { paddingHorizontal: spaceTokens.m, paddingBottom: spaceTokens.l },
  failure: { flexGrow: 1 },
  /** A centred column of buttons on an empty page. */
  emptyState: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.m,
    paddingVertical: spaceTokens.l,
    paddingHorizontal: spaceTokens.m,
  },
  wide: { alignSelf: 'stretch' },
});
