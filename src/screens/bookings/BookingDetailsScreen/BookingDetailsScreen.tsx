/*
 * Lays out one loaded booking below its hero picture, from the passenger banner down to the
 * calendar link. The wrapper at the bottom finds the booking by `pnr` and passes it on once it can
 * be shown, so the component itself never meets a missing one. `getShownSections` then turns the
 * booking into flags, and the page reads those for its optional sections. Messages from web pages
 * come back through `handleWebviewPostMessage`, shared by the seat and dashboard pages, the
 * disruptions widget and the ticket cards. During a refetch the old content stays mounted under a
 * loading overlay.
 */
import { StyleSheet, View } from 'react-native';

import { BOOKING_DETAILS_SCREEN, useBookingDetailsTrackScreenView } from '@/analytics';
import neutralScene from '@/assets/bookingDetails/anyUkDestination.jpg';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import HeroImageWithNavBar from '@/components/shared/HeroImageWithNavBar';
import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import { JourneyLegs } from '@/components/shared/JourneyLegs';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { ManageBookingMenuScreen, TicketsScreen } from '@/core/navigation/names';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import {
  atLeastOnePassengerHasRequiredInformation,
  getActiveLegsExcludingCancelled,
  getAllLegs,
  getTicketHolders,
} from '@/data/bookings/rules';
import { SearchType } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { AddToCalendar } from '@/screens/bookings/components/AddToCalendar';
import { DisruptionsWidget } from '@/screens/bookings/components/DisruptionsWidget/DisruptionsWidget';
import { PassengerInformationBanner } from '@/screens/bookings/components/PassengerInformationBanner/PassengerInformationBanner';
import { TravelInfoWidget } from '@/screens/bookings/components/TravelInfo/TravelInfoWidget';
import { useBookingPages } from '@/screens/bookings/hooks';
import { Hotels } from '@/screens/bookings/hotels';
import { formatBookingDetails } from '@/screens/bookings/rules/bookingCard';
import { getDestinationHeroImage } from '@/screens/bookings/rules/getDestinationHeroImage';

import { DownloadTickets } from './components/DownloadTickets';
import { FreeTransferLink } from './components/FreeTransferLink';
import { LoadingPage } from './components/LoadingPage';
import { SubsetNotice } from './components/SubsetNotice';
import { renderTickets } from './components/Tickets';
import { getShownSections } from './rules/getShownSections';
import type { LoadedBooking } from './rules/loadedBooking';
import { useBookingRefresh } from './useBookingRefresh';
import { WithBookingErrorBoundary } from './WithBookingErrorBoundary';

/**
 * The route supplies everything except `booking`, which `WithBookingErrorBoundary` adds, so a
 * screen that navigates here doesn't pass it.
 */
type Props = ScreenComponentProps<'BookingDetailsScreen'> & { booking: LoadedBooking };

/**
 * Keeps no copy of the booking: the card, the active legs and the section flags are derived again
 * on each render, so a refreshed booking needs no further step to show up.
 */
function BookingDetails({ booking, pnr, searchType, disruptionType }: Props) {
  const { details, lastName } = booking;
  const { push, pop } = useNavigation();
  const locale = useAppSelector(state => state.locale.locale);
  // Has to come before `useBookingPages`, which needs its message handler. A change made on a web
  // page is thereby reported to the same hook that sets `isRefetching`.
  const { isRefetching, handleWebviewPostMessage } = useBookingRefresh({ pnr, lastName });
  const { openBookingPage } = useBookingPages({
    pnr,
    lastName,
    handlePostMessage: handleWebviewPostMessage,
  });
  useBookingDetailsTrackScreenView(BOOKING_DETAILS_SCREEN, booking);

  // Can be null. The hero then falls back to the neutral picture and an empty city, and nobody
  // counts as ready below.
  const card = formatBookingDetails({ pnr, details }, locale);
  // Can be missing, in which case seats have no handler and the travel widget gets no legs.
  const active = getActiveLegsExcludingCancelled(booking);
  const isPast = searchType === SearchType.PAST_BOOKINGS;
  // `isAnyoneReady` needs a formatted card as well as one ticket holder with the required
  // information. Without a card it is false before the passengers are looked at.
  const shows = getShownSections(booking, {
    isPast,
    isAnyoneReady:
      card !== null && atLeastOnePassengerHasRequiredInformation(getTicketHolders(details)),
  });

  const goBack = () => void pop();
  // Left undefined instead of being a handler that does nothing, because `DownloadTickets` drops
  // its seat button when there is no handler. The button therefore needs both `shows.seats` and an
  // active group.
  const handleViewOrChangeSeats = active
    ? () => openBookingPage('seats', { direction: active.direction })
    : undefined;
  // Names no leg or direction, unlike the handler on a ticket card, which passes on its own train.
  const handleViewTickets = () =>
    void push({ name: TicketsScreen, passProps: { pnr, searchType } });
  const handleManageBookingPress = () =>
    void push({ name: ManageBookingMenuScreen, passProps: { pnr, lastName, searchType } });

  // Two flags do double duty: `subsetNotice` also adds times and names to the ticket cards, and
  // `freeTransfer` also gives local trains their cards, so changing either rule changes the cards
  // too. The loading overlay is the last sibling so that it is painted over the page, and it
  // brings its own way back.
  return (
    <>
      <HeroImageWithNavBar
        heroImage={getDestinationHeroImage(card?.destinationCode, locale) ?? neutralScene}
        city={card?.destinationShortName ?? ''}
        reference={pnr}
        title={i18n.t('common.yourBooking')}
        onPress={goBack}
      >
        <View style={S.container}>
          {shows.passengerInformation && (
            <View style={styles.banner}>
              <PassengerInformationBanner booking={booking} />
            </View>
          )}
          <View style={S.content}>
            {shows.subsetNotice && <SubsetNotice isPast={isPast} />}
            {shows.download && (
              <DownloadTickets
                isAlmostReady={shows.almostReady}
                handleViewTickets={handleViewTickets}
                handleViewOrChangeSeats={shows.seats ? handleViewOrChangeSeats : undefined}
              />
            )}
            {shows.travelInformation && (
              <View style={S.disruptions}>
                <TravelInfoWidget legs={active?.legs} />
              </View>
            )}
            {shows.disruptions && (
              <View style={S.disruptions}>
                <DisruptionsWidget
                  booking={details}
                  surname={lastName}
                  openType={disruptionType}
                  onPress={() => openBookingPage('dashboard')}
                  handleDisruptionOptionUpdated={handleWebviewPostMessage}
                />
              </View>
            )}
            {shows.ticketCards && (
              <View style={S.ticketsContainer}>
                {renderTickets({
                  legs: getAllLegs(booking) ?? [],
                  bookingDetails: details,
                  reference: details.reference,
                  lastName,
                  searchType,
                  handleWebviewPostMessage,
                  showTicketInfo: shows.subsetNotice,
                  isABS: shows.freeTransfer,
                })}
              </View>
            )}
            {shows.journey && <JourneyLegs journey={details} pnr={pnr} past={isPast} />}
            {shows.freeTransfer && <FreeTransferLink />}
            <Hotels hotels={details.hotels ?? []} />
            <Button
              text={i18n.t('yourBookings.label.manageThisBooking')}
              variant={ButtonTypes.SECONDARY}
              testId="manageBooking"
              onPressHandler={handleManageBookingPress}
            />
            {shows.calendar && <AddToCalendar booking={booking} locale={locale} />}
          </View>
        </View>
      </HeroImageWithNavBar>
      {isRefetching && <LoadingPage overlay onBack={goBack} />}
    </>
  );
}

/**
 * The boundary is what supplies `booking`, so the bare component can't serve as a route. The
 * feedback wrapper is outermost and so also surrounds the loading and error pages that the
 * boundary returns.
 */
export const BookingDetailsScreen: ScreenComponent<'BookingDetailsScreen'> = WithFeedback(
  WithBookingErrorBoundary(BookingDetails),
  { background: Colours.Greyscale.White },
);

/** The screen draws its own top bar over the picture. */
BookingDetailsScreen.options = () => ({
  topBar: { visible: false },
  statusBar: { drawBehind: true },
});

/**
 * The banner sits outside `S.content`, so it brings its own side padding.
 */
const styles = StyleSheet.create({ banner: { paddingHorizontal: spaceTokens.m } });
