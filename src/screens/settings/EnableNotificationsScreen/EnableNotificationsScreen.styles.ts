import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const BADGE_SIZE = 20;

export const styles = StyleSheet.create({
  bell: { alignSelf: 'center' },
  badge: {
    position: 'absolute',
    top: 0,
    right: -spaceTokens.xxs,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.Core.SecondaryYellow,
  },
  settings: { marginBottom: spaceTokens.xs },
});
