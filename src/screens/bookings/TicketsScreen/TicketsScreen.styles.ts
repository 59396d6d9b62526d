import { StyleSheet } from 'react-native';

import { isSmallDevice } from '@/components/shared/device';
import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  holder: {
    // The whole barcode fits on small phones too.
    paddingTop: isSmallDevice() ? spaceTokens.xs : spaceTokens.l,
    paddingBottom: spaceTokens.l,
  },
  imageBackground: { position: 'absolute', top: 400, left: '50%', width: 225, height: 225 },
  ticketContainer: {
    minHeight: 400,
    paddingHorizontal: spaceTokens.s,
    paddingBottom: spaceTokens.l,
  },
  /** However much they say, the whole barcode fits below. */
  notices: { flexGrow: 0, maxHeight: '35%' },
  notice: { paddingHorizontal: spaceTokens.s, paddingTop: spaceTokens.s },
  badge: { alignItems: 'center' },
});
