/*
 * Draws the upcoming bookings from what useBookingsPage returns: an empty page, a failure with a
 * retry button, or the list of cards. All three offer the way to enter a booking reference. Each
 * card formats its own booking and opens the details screen, while the tab itself handles login,
 * the switch to the booking tab and reloads.
 */
import { memo } from 'react';
import { FlatList, ScrollView, View } from 'react-native';

import { ArrowLink } from '@/components/shared/ArrowLink';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { LoadFailure } from '@/components/shared/LoadFailure';
import { Colours } from '@/components/shared/tokens';
import { BookingDetailsScreen, FindBookingScreen } from '@/core/navigation/names';
import { mergeOptions } from '@/core/navigation/navigator';
import { TAB_BOOK } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { LOGIN, navigateToAuthenticationScreen } from '@/core/services/deepLinks';
import { useAppSelector } from '@/core/store/hooks';
import { hasLegs } from '@/data/bookings/rules';
import { SearchType } from '@/data/bookings/state';
import type { BookingRow } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { formatBookingDetails } from '@/screens/bookings/rules/bookingCard';

import { ListFooter } from '../components/ListFooter';
import { UpcomingBooking } from '../components/UpcomingBooking';
import { listStyles } from '../listStyles';
import { useBookingsPage } from '../useBookingsPage';
import type { BookingsPageProps } from '../useBookingsPage';
import { NoUpcomingBookings } from './NoUpcomingBookings';
import { styles } from './UpcomingBookings.styles';

/** Enough cards to fill a tall phone. The others are drawn afterwards. */
const FIRST_SCREENFUL = 4;

/**
 * The componentId is split off for the two calls that need to know the component: opening the
 * login screen and switching the bottom tab. The other props go to useBookingsPage as they are.
 */
function UpcomingBookingsTab({
  componentId,
  ...page
}: BookingsPageProps & { componentId: string }) {
  const { push } = useNavigation();
  const list = useBookingsPage(SearchType.UPCOMING_BOOKINGS, page);
  const isLoggedIn = useAppSelector(state => Boolean(state.user.account));
  const enterReference = () => void push({ name: FindBookingScreen });

  // Unlike the past bookings, an empty list shows no loader here. Loading appears only as the
  // refresh indicator, so the buttons can be used in the meantime.
  if (list.isEmpty) {
    return (
      <NoUpcomingBookings
        isLoggedIn={isLoggedIn}
        onLoginPress={() => navigateToAuthenticationScreen(componentId, LOGIN)}
        onBookingReferencePress={enterReference}
        onBookJourneyPress={() =>
          mergeOptions(componentId, { bottomTabs: { currentTabIndex: TAB_BOOK } })
        }
        isRefreshing={list.isLoading}
        handleRefresh={() => void list.loadFirstPage()}
      />
    );
  }
  // One element for two places: below the retry button, and in the footer of the list.
  const referenceLink = (
    <View style={styles.enterReference}>
      <ArrowLink onPress={enterReference}>{i18n.t('bookingScreenVireo.text.title')}</ArrowLink>
    </View>
  );
  if (list.missing === 'everything') {
    return (
      <ScrollView contentContainerStyle={[listStyles.list, listStyles.failure]}>
        <LoadFailure onRetry={() => void list.loadFirstPage()} />
        {referenceLink}
      </ScrollView>
    );
  }
  // Shown only after the first cards, since it is below them.
  const hasCards = !list.isLoading || list.bookings.some(({ details }) => details);
  // With three rows of which none has details, the link stays away while the list loads. It
  // appears as soon as one row has them, or when loading ends without any. The card gets nothing
  // but its booking, because a further prop that changes with the load would defeat its memo.
  return (
    <FlatList
      data={list.bookings}
      keyExtractor={({ pnr }) => pnr}
      initialNumToRender={FIRST_SCREENFUL}
      renderItem={({ item }) => <BookingCard booking={item} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[listStyles.list, styles.list]}
      ListFooterComponent={
        <>
          <ListFooter {...list} />
          {hasCards && referenceLink}
        </>
      }
    />
  );
}

/**
 * Draws nothing if the booking isn't loaded yet, or lacks what a card needs. Drawn again when its
 * booking changes, but not whenever the list starts or stops loading.
 */
const BookingCard = memo(function BookingCard({ booking }: { booking: BookingRow }) {
  // Both hooks have to stay above the early return, since React needs the same hooks in the same
  // order at each render.
  const { push } = useNavigation();
  const locale = useAppSelector(state => state.locale.locale);
  // Without legs this is false and the formatting is never called. A falsy result of the
  // formatting ends in the same way, with no card.
  const card = hasLegs(booking.details) && formatBookingDetails(booking, locale);
  if (!card) return null;

  const { pnr } = card;
  // The search type tells the details screen which kind of booking it opens. The past tab passes
  // the other one.
  const passProps = { pnr, searchType: SearchType.UPCOMING_BOOKINGS };
  return (
    <UpcomingBooking
      bookingDetails={card}
      locale={locale}
      testID={pnr}
      onPress={() => void push({ name: BookingDetailsScreen, passProps })}
    />
  );
});

/**
 * The wrapper is applied once, when the module loads. Wrapping during a render would make a new
 * component type each time, and React would mount the tab anew.
 */
export const UpcomingBookings = WithFeedback(UpcomingBookingsTab, {
  background: Colours.Greyscale.White,
});
