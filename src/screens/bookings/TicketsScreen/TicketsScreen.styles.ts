import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  holder: { paddingVertical: spaceTokens.l },
  imageBackground: { position: 'absolute', top: 400, left: '50%', width: 225, height: 225 },
  ticketContainer: {
    minHeight: 400,
    paddingHorizontal: spaceTokens.s,
    paddingBottom: spaceTokens.l,
  },
  badge: { alignItems: 'center' },
});
