/*
 * Lays out one ticket: rows for the journey and the seat, a band for the barcode, and centred
 * facts below. The rows wrap, so large texts move to another line instead of being squeezed. The
 * vertical space is chosen once, when the module loads, and shared by the rows and the band.
 */
import { StyleSheet } from 'react-native';

import { isSmallDevice } from '@/components/shared/device';
import { borderRadiusToken, spaceTokens } from '@/components/shared/tokens';

/** Above the barcode, which fits on small phones too. */
const verticalSpace = isSmallDevice() ? spaceTokens.s : spaceTokens.m;

/**
 * In the first two rows `gap` also separates wrapped lines, while the row of facts only sets
 * `columnGap`, so its lines stay close together. A long class name can break inside its box
 * because the box may shrink. The loader's holder has a fixed height, which reserves room until
 * the barcode arrives.
 */
export const styles = StyleSheet.create({
  tabContent: { paddingBottom: spaceTokens.m },
  firstRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
    paddingTop: verticalSpace,
    paddingHorizontal: spaceTokens.m,
  },
  times: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xxs },
  /** Stays on the right, even if it needs its own line. */
  destinationAndDate: { flexGrow: 1, alignItems: 'flex-end' },
  secondRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
    paddingVertical: verticalSpace,
    paddingHorizontal: spaceTokens.m,
  },
  places: { flexDirection: 'row', gap: spaceTokens.l },
  coaTextHolder: {
    flexShrink: 1,
    paddingVertical: spaceTokens.xxs,
    paddingHorizontal: spaceTokens.xs,
    borderRadius: borderRadiusToken,
  },
  centerColoredSection: {
    gap: spaceTokens.s,
    paddingVertical: verticalSpace,
    paddingHorizontal: spaceTokens.m,
  },
  plainSection: { padding: spaceTokens.none },
  activityIndicatorHolder: { height: 200 },
  /** Centred like the ticket number below, even if each item needs its own line. */
  extraInfoRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: spaceTokens.m,
    paddingTop: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
  },
  ticketNumber: { paddingHorizontal: spaceTokens.m },
  belowValidity: { paddingTop: spaceTokens.m },
  ABSContainer: { gap: spaceTokens.xs, padding: spaceTokens.m },
});
