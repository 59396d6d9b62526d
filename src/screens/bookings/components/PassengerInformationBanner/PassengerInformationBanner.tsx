/*
 * Decides which of two banners a booking gets: the incomplete one as soon as a single valid
 * passenger lacks information, otherwise the complete one. Passengers are filtered and sorted
 * here, so the banners receive a list that is ready to draw. Both get the same `open` callback,
 * which shows the form and tells it where to continue afterwards.
 */
import { BookingDetailsScreen, TicketsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { showAdvancePassengerInformationModal } from '@/core/screens/modals';
import {
  getValidPassengers,
  hasMissingPassengerInformation,
  isSubsetBooking,
  sortPassengersByWhoHasMissingInformation,
} from '@/data/bookings/rules';
import { SearchType } from '@/data/bookings/state';
import type { StoredBooking } from '@/data/bookings/state';

import { PassengerInformationBannerComplete } from './PassengerInformationBannerComplete';
import { PassengerInformationBannerIncomplete } from './PassengerInformationBannerIncomplete';

export type PassengerInformationBannerProps = {
  booking: Pick<StoredBooking, 'details'>;
  /** Whether it is part of the dashboard's trip card, not of the booking details. */
  displayingInDashboard?: boolean;
  /**
   * Has an effect only on the dashboard and while information is missing: the banner is then set
   * in from the card's edges instead of running across it.
   */
  addBorder?: boolean;
};

/** Shows whose information is still missing for a ticket, and opens the form for it. */
export function PassengerInformationBanner({
  booking,
  displayingInDashboard = false,
  addBorder = false,
}: PassengerInformationBannerProps) {
  const { push } = useNavigation();
  const { details } = booking;
  const passengers = sortPassengersByWhoHasMissingInformation(getValidPassengers(details));
  // Without the check for an empty list, `some` below would be false and the banner would claim
  // that everything is complete.
  if (!details?.reference || passengers.length === 0) return null;

  const pnr = details.reference;
  const isSubset = isSubsetBooking(booking);
  const passProps = { pnr, searchType: SearchType.UPCOMING_BOOKINGS };

  // The form receives this as onCtaClick. A booking that isn't a subset goes on to the tickets
  // from either place. A subset goes to its booking details from the dashboard; on the booking
  // details it is already there, so nothing is pushed.
  const goOn = () => {
    if (!isSubset) void push({ name: TicketsScreen, passProps });
    else if (displayingInDashboard) void push({ name: BookingDetailsScreen, passProps });
  };
  const open = () =>
    void showAdvancePassengerInformationModal(
      { pnr, onCtaClick: goOn, useViewBookingCta: isSubset },
      details,
    );

  // With one of three passengers missing information, the incomplete banner still receives all
  // three, because it shows the count and lists everyone.
  return passengers.some(hasMissingPassengerInformation) ? (
    <PassengerInformationBannerIncomplete
      passengers={passengers}
      onOpen={open}
      displayingInDashboard={displayingInDashboard}
      addBorder={addBorder}
    />
  ) : (
    <PassengerInformationBannerComplete onOpen={open} />
  );
}
