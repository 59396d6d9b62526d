import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  Holder: { paddingVertical: spaceTokens.l },
  ImageBackground: { position: 'absolute', top: 400, left: '50%', width: 225, height: 225 },
  TicketContainer: {
    minHeight: 400,
    paddingHorizontal: spaceTokens.s,
    paddingBottom: spaceTokens.l,
  },
  TicketInner: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: spaceTokens.xs,
    backgroundColor: Colours.Greyscale.White,
  },
  badge: { alignItems: 'center' },
});
