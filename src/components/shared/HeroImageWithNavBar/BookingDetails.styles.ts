import { StyleSheet, type ViewStyle } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { CloudGrey, MistGrey, White } = Colours.Greyscale;
const { xxs, xs, s, m, l } = spaceTokens;

const NOTCH_SIZE = 24;

/** The notches of a ticket, where a paper one is torn off. */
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

const fixed = StyleSheet.create({
  Container: { paddingTop: 36 },
  Content: { paddingVertical: l, paddingHorizontal: m },
  DownloadText: { alignItems: 'center', marginBottom: m },
  DownloadTickets: { marginBottom: l },
  BookingChip: {
    zIndex: 2,
    alignSelf: 'center',
    paddingVertical: xs,
    paddingHorizontal: l,
    borderRadius: 20,
    backgroundColor: Colours.Core.CoreNavy,
  },
  Disruptions: { marginBottom: l },
  TicketsContainer: { marginBottom: xs },
  TicketWrapper: { marginBottom: m, overflow: 'hidden' },
  TicketTopCircle: { ...notch, top: -NOTCH_SIZE / 2 },
  TicketBottomCircle: { ...notch, bottom: -NOTCH_SIZE / 2 },
  TicketTitle: { marginBottom: m },
  TicketInfo: { marginTop: -s, marginBottom: m },
  TicketDateTime: { flexDirection: 'row', alignItems: 'center', marginBottom: xxs },
  DateArrow: { marginHorizontal: xs },
  TicketLogoContainer: { marginBottom: xs },
  TicketLogo: { width: 96, height: 36, resizeMode: 'cover' },
  TicketJourneyText: { marginLeft: xs },
  TicketButtonContainer: { marginBottom: m },
  TicketTopRight: {
    position: 'absolute',
    top: l,
    right: m,
    flexDirection: 'row',
    alignItems: 'center',
  },
  AddToCalendar: { marginTop: m },
  FreeTransferTouchable: { alignItems: 'center', marginBottom: l },
  IconContainer: { paddingLeft: xs },
  CalendarActionSheetContainer: { paddingTop: xs, paddingHorizontal: m, paddingBottom: l },
  CalendarActionSheetText: { marginBottom: m },
  CalendarActionSheetButton: { marginVertical: xs },
  CalendarActionSheetPictogram: { alignSelf: 'center', marginTop: xs, marginBottom: m },
  SubsetBookingContainer: { marginBottom: m },
});

/** What the booking details share with their tickets and their calendar sheet. */
export const bookingDetailsStyles = {
  ...fixed,
  DownloadCTA: ({ marginTop = false } = {}): ViewStyle => ({ marginTop: marginTop ? m : 0 }),
  TicketCard: ({ isFaded = false } = {}): ViewStyle => ({
    padding: m,
    paddingBottom: l,
    borderWidth: 1,
    borderRadius: xs,
    borderColor: CloudGrey,
    backgroundColor: isFaded ? MistGrey : White,
  }),
};
