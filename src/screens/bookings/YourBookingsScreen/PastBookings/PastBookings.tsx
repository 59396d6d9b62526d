/*
 * Draws the past bookings in one of several views, chosen from what useBookingsPage returns and
 * from whether an account is stored. An empty list is handled first, then a list of which
 * everything is missing, and only then are the cards drawn. Pressing a card pushes the details
 * screen with the PNR, and the retry button asks the hook for the first page again.
 */
import { FlatList, ScrollView, View } from 'react-native';

import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { LoadFailure } from '@/components/shared/LoadFailure';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours } from '@/components/shared/tokens';
import { BookingDetailsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { hasLegs } from '@/data/bookings/rules';
import { SearchType } from '@/data/bookings/state';
import type { BookingRow } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { ListFooter } from '../components/ListFooter';
import { PastBooking } from '../components/PastBooking';
import { listStyles } from '../listStyles';
import { useBookingsPage } from '../useBookingsPage';
import type { BookingsPageProps } from '../useBookingsPage';
import { NoPastBookings } from './NoPastBookings';

/** Enough cards to fill a tall phone. The others are drawn afterwards. */
const FIRST_SCREENFUL = 7;

function PastBookingsTab(page: BookingsPageProps) {
  const { push } = useNavigation();
  const list = useBookingsPage(SearchType.PAST_BOOKINGS, page);
  const isLoggedIn = useAppSelector(state => Boolean(state.user.account));

  // Checked before the failure below, so an empty list never reaches the retry view.
  if (list.isEmpty) {
    // A guest has nothing to load, and a loader would replace the buttons at each return.
    if (!isLoggedIn) return <NoPastBookings />;
    // An empty list that is still loading says nothing about the account yet, so the message has
    // to wait for the end of the load.
    return list.isLoading ? <CorvantaLoader /> : <NothingInAccount />;
  }
  if (list.missing === 'everything') {
    return (
      <ScrollView contentContainerStyle={listStyles.failure}>
        <LoadFailure onRetry={() => void list.loadFirstPage()} />
      </ScrollView>
    );
  }
  // Passes on the PNR and the kind of search, not the booking itself.
  const open = ({ pnr }: BookingRow) =>
    void push({
      name: BookingDetailsScreen,
      passProps: { pnr, searchType: SearchType.PAST_BOOKINGS },
    });
  // A row without legs stays in the data but draws nothing, so three rows of which one has no legs
  // give two cards.
  return (
    <FlatList
      data={list.bookings}
      keyExtractor={({ pnr }) => pnr}
      initialNumToRender={FIRST_SCREENFUL}
      renderItem={({ item }) =>
        hasLegs(item.details) ? <PastBooking booking={item} onPress={() => open(item)} /> : null
      }
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={listStyles.list}
      ListFooterComponent={<ListFooter {...list} />}
    />
  );
}

/**
 * Defined below its use, which works because it is read only when the tab is drawn, after the
 * whole module has run.
 */
const NothingInAccount = () => (
  <View testID="noPastBookings-loggedIn" style={listStyles.emptyState}>
    <Pictogram icon="ticketDark" size={64} />
    <CorvantaText variant="FunctionalHeadingXS" textAlign="center">
      {i18n.t('yourBookings.past.noPastBookings')}
    </CorvantaText>
  </View>
);

export const PastBookings = WithFeedback(PastBookingsTab, {
  background: Colours.Greyscale.White,
});
