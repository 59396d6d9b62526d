import { StyleSheet } from 'react-native';

import { borderRadiusToken, spaceTokens } from '@/components/shared/tokens';

export const styles = StyleSheet.create({
  TabContent: { paddingBottom: spaceTokens.m },
  FirstRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
    paddingTop: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
  },
  Times: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xxs },
  DestinationAndDate: { alignItems: 'flex-end' },
  SecondRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
    padding: spaceTokens.m,
  },
  places: { flexDirection: 'row', gap: spaceTokens.l },
  CoaTextHolder: {
    flexShrink: 1,
    paddingVertical: spaceTokens.xxs,
    paddingHorizontal: spaceTokens.xs,
    borderRadius: borderRadiusToken,
  },
  CenterColoredSection: { gap: spaceTokens.s, padding: spaceTokens.m },
  plainSection: { padding: spaceTokens.none },
  ActivityIndicatorHolder: { height: 200 },
  /** Centred like the ticket's number below it, also where each fact needs a line of its own. */
  ExtraInfoRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: spaceTokens.m,
    paddingTop: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
  },
  TicketNumber: { paddingHorizontal: spaceTokens.m },
  belowValidity: { paddingTop: spaceTokens.m },
  ABSContainer: { gap: spaceTokens.xs, padding: spaceTokens.m },
});
