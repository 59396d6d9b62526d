import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  outcome: {
    alignItems: 'center',
    gap: spaceTokens.xs,
    paddingTop: spaceTokens.xl,
    paddingHorizontal: spaceTokens.m,
    paddingBottom: spaceTokens.l,
  },
  icon: { alignItems: 'center', justifyContent: 'center', width: 64, height: 64 },
  /** Easy to read, since people copy the reference letter by letter. */
  reference: { letterSpacing: 2 },
  next: {
    flexGrow: 1,
    alignItems: 'center',
    gap: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
    paddingTop: spaceTokens.xs,
    backgroundColor: Colours.Core.CoreBlue,
  },
  /** Also makes browsers break a long e-mail address instead of letting it leave the screen. */
  wide: { alignSelf: 'stretch' },
  informationCard: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: spaceTokens.s,
    padding: spaceTokens.m,
    borderRadius: 8,
    backgroundColor: Colours.Greyscale.White,
  },
});
