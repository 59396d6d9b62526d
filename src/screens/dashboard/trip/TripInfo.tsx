/*
 * Builds the white trip card: a header with the heading, the date and two stops, then a footer
 * with either the seats or the download button, then a banner unless all passengers have the
 * required information. Which of the lower parts appear is worked out from the booking's
 * passengers and tickets before anything is drawn. The header and the free area of the footer open
 * the booking, while the button inside the footer takes its own presses.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Pair, useIsTextLarge } from '@/components/shared/Pair';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { BookingDetailsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { ONBOARD } from '@/data/bookings/constants';
import type { TravelStateCode } from '@/data/bookings/constants';
import {
  allPassengersHaveRequiredInformation,
  atLeastOnePassengerHasRequiredInformation,
  getTicketHolders,
  hasCurrentTickets,
  isTicketWithheld,
} from '@/data/bookings/rules';
import type { LegGroup } from '@/data/bookings/rules';
import { SearchType } from '@/data/bookings/state';
import type { BookingRow } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { PassengerInformationBanner } from '@/screens/bookings/components/PassengerInformationBanner';
import type { getOriginDestinationMessageProps } from '@/screens/bookings/rules/originDestinationMessage';

import { CoachSeatsTravelClass } from './CoachSeatsTravelClass';
import { DownloadTickets } from './TicketActions';

type TripInfoProps = {
  booking: BookingRow;
  /**
   * Taken from the function that makes the labels, so a change to its result is checked here
   * without a second type to keep in step.
   */
  tripProps: ReturnType<typeof getOriginDestinationMessageProps>;
  activeLegs: LegGroup;
  travelClassColour: string;
  travelState: TravelStateCode;
};

/** The next train: date, stations and tickets, the most important first. */
export function TripInfo({
  booking,
  tripProps,
  activeLegs,
  travelClassColour,
  travelState,
}: TripInfoProps) {
  const { push } = useNavigation();
  const { pnr, details } = booking;
  const passengers = getTicketHolders(details);
  // The first leg is only a fallback for station names that tripProps lacks. It is undefined when
  // there are no legs, hence the optional access below.
  const [leg] = activeLegs.legs;
  // The booking must have a ticket, and at least one holder's ticket must not be withheld. With
  // two passengers and one ticket withheld this is still true. With no passengers it is false,
  // because some gives false for an empty list.
  const hasUsableTicket =
    Boolean(details?.tickets?.length) && passengers.some(passenger => !isTicketWithheld(passenger));
  // Either condition is enough for the footer. The banner is decided separately, so both can show:
  // if one of two passengers has the required information, the footer appears for that one and the
  // banner for the other. The banner gets its own border only when the footer is absent.
  const isSomeoneReady = atLeastOnePassengerHasRequiredInformation(passengers) || hasUsableTicket;
  // Each state other than ONBOARD gets the heading for the next trip.
  const heading = i18n.t(travelState === ONBOARD ? 'tripInfo.enRoute' : 'tripInfo.yourNextTrip');

  const openBooking = () =>
    void push({
      name: BookingDetailsScreen,
      passProps: { pnr, searchType: SearchType.UPCOMING_BOOKINGS },
    });

  return (
    <View style={styles.card}>
      <Touchable
        testID="trip-info-header"
        pressedOpacity={CARD_PRESSED_OPACITY}
        onPress={openBooking}
        style={styles.section}
      >
        <View style={styles.line}>
          <CorvantaText
            testID="travelState"
            variant="BodyXLBold"
            colour={travelClassColour}
            style={styles.shrinking}
          >
            {heading}
          </CorvantaText>
          <CorvantaText
            variant="BodyM"
            colour={Colours.Greyscale.SteelGrey}
            style={styles.unbroken}
          >
            {tripProps.dateLabel}
          </CorvantaText>
        </View>
        <Pair
          arrow={<Icon icon="singleJourney" width={24} color={Colours.Greyscale.Charcoal} />}
          style={styles.stops}
        >
          <Stop
            time={tripProps.departureTime}
            station={tripProps.originLabel ?? leg?.origin?.name}
          />
          <Stop
            time={tripProps.arrivalTime}
            station={tripProps.destinationLabel ?? leg?.destination?.name}
            isLast
          />
        </Pair>
      </Touchable>

      {isSomeoneReady && (
        // The button is reached separately. Otherwise keyboards and screen readers open the
        // booking.
        <Pressable
          testID="trip-info-footer"
          accessible={false}
          focusable={false}
          onPress={openBooking}
          style={[styles.section, styles.footer]}
        >
          {hasCurrentTickets(booking) ? (
            <CoachSeatsTravelClass {...{ pnr, activeLegs, travelClassColour, travelState }} />
          ) : (
            <DownloadTickets pnr={pnr} />
          )}
        </Pressable>
      )}
      {!allPassengersHaveRequiredInformation(passengers) && (
        <PassengerInformationBanner
          booking={booking}
          displayingInDashboard
          addBorder={!isSomeoneReady}
        />
      )}
    </View>
  );
}

/**
 * Times and stations may be null or undefined, since both the labels and the leg's names can be
 * missing. No substitute text is shown for them.
 */
type StopProps = { time?: string | null; station?: string | null; isLast?: boolean };

function Stop({ time, station, isLast = false }: StopProps) {
  const isTextLarge = useIsTextLarge();
  // The second stop is aligned to the right, opposite the first. With large text both are aligned
  // to the left, so isLast has an effect only at normal text sizes.
  const textAlign = isLast && !isTextLarge ? 'right' : 'left';
  return (
    <>
      <CorvantaText variant="FunctionalHeadingL" margin={0} textAlign={textAlign}>
        {time}
      </CorvantaText>
      <CorvantaText variant="BodyLBold" textAlign={textAlign}>
        {station}
      </CorvantaText>
    </>
  );
}

/**
 * The hidden overflow clips the sections to the card's rounded corners. In the header line, the
 * date moves to the next row when it doesn't fit beside the heading. A heading wider than the
 * whole row shrinks and wraps, while the date keeps its full width.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colours.Greyscale.CloudGrey,
    backgroundColor: Colours.Greyscale.White,
  },
  section: { gap: spaceTokens.s, padding: spaceTokens.m },
  footer: { borderTopWidth: 1, borderTopColor: Colours.Greyscale.SilverGrey },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
  },
  shrinking: { flexShrink: 1 },
  unbroken: { flexShrink: 0 },
  stops: { gap: spaceTokens.xs },
});
