/*
 * Styles for showing a booking and its tickets. Most are fixed and made once; the two that depend
 * on a state are functions, which return a new object at each call. All are handed out as one
 * object, so a user has to know which entries to call.
 */
import { StyleSheet } from 'react-native';
import type { ViewStyle } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { CloudGrey, MistGrey, White } = Colours.Greyscale;
const { xxs, xs, s, m, l } = spaceTokens;

/**
 * Also sets how far a notch sticks out: an offset of -24 / 2 = -12 puts its centre on the edge of
 * its container. Its radius of 20 is more than 12, so it is a full circle.
 */
const NOTCH_SIZE = 24;

/** The notches in the edge of a ticket card, like on a paper ticket. */
const notch: ViewStyle = {
  position: 'absolute',
  right: 72,
  zIndex: 1,
  width: NOTCH_SIZE,
  height: NOTCH_SIZE,
  borderWidth: 1,
  borderRadius: 20,
  borderColor: CloudGrey,
  backgroundColor: White,
};

/**
 * Margins add up in React Native and don't merge, so the negative one of `ticketInfo` takes back
 * part of the space above it.
 */
const fixed = StyleSheet.create({
  container: { paddingTop: 36 },
  content: { paddingVertical: l, paddingHorizontal: m },
  downloadText: { alignItems: 'center', marginBottom: m },
  downloadTickets: { marginBottom: l },
  bookingChip: {
    zIndex: 2,
    alignSelf: 'center',
    paddingVertical: xs,
    paddingHorizontal: l,
    borderRadius: 20,
    backgroundColor: Colours.Core.CoreNavy,
  },
  disruptions: { marginBottom: l },
  ticketsContainer: { marginBottom: xs },
  ticketWrapper: { marginBottom: m, overflow: 'hidden' },
  ticketTopCircle: { ...notch, top: -NOTCH_SIZE / 2 },
  ticketBottomCircle: { ...notch, bottom: -NOTCH_SIZE / 2 },
  ticketTitle: { marginBottom: m },
  ticketInfo: { marginTop: -s, marginBottom: m },
  ticketDateTime: { flexDirection: 'row', alignItems: 'center', marginBottom: xxs },
  dateArrow: { marginHorizontal: xs },
  ticketLogoContainer: { marginBottom: xs },
  ticketJourneyText: { marginLeft: xs },
  ticketButtonContainer: { marginBottom: m },
  ticketTopRight: {
    position: 'absolute',
    top: l,
    right: m,
    flexDirection: 'row',
    alignItems: 'center',
  },
  addToCalendar: { marginTop: m },
  freeTransferTouchable: { alignItems: 'center', marginBottom: l },
  calendarActionSheetContainer: { paddingTop: xs, paddingHorizontal: m, paddingBottom: l },
  calendarActionSheetText: { marginBottom: m },
  calendarActionSheetButton: { marginVertical: xs },
  calendarActionSheetPictogram: { alignSelf: 'center', marginTop: xs, marginBottom: m },
  subsetBookingContainer: { marginBottom: m },
});

/** Shared by the booking details, their ticket cards and their calendar sheet. */
export const bookingDetailsStyles = {
  ...fixed,
  // Can be called without an argument, which gives a margin of 0.
  downloadCTA: ({ marginTop = false } = {}): ViewStyle => ({ marginTop: marginTop ? m : 0 }),
  // `paddingBottom` wins over `padding` for that one side. Fading changes only the background, so
  // the card keeps its size.
  ticketCard: ({ isFaded = false } = {}): ViewStyle => ({
    padding: m,
    paddingBottom: l,
    borderWidth: 1,
    borderRadius: xs,
    borderColor: CloudGrey,
    backgroundColor: isFaded ? MistGrey : White,
  }),
};
