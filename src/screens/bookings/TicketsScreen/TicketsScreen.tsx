/*
 * Draws the tickets of one booking as pages side by side, one for each passenger. `Tickets` starts
 * the fetch, fixes the moment of opening and reads the booking from the store, then hands over to
 * `StoredTickets`, which sits inside the error boundary. There `readTickets` turns the stored
 * booking into a loading, failed, empty or ready state. The horizontal offset kept in
 * `StoredTickets` picks the shown page, and that page decides both the passenger in the top bar
 * and the cancelled trains in `Notices`.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { Image, ScrollView, useWindowDimensions, View } from 'react-native';

import { TICKETS_SCREEN, useBookingDetailsTrackScreenView } from '@/analytics';
import alturaStars from '@/assets/ticketBackgrounds/alturaStars.png';
import { CorvantaError } from '@/components/shared/CorvantaError';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { Notification } from '@/components/shared/Notification';
import { PaginatedScrollView } from '@/components/shared/PaginatedScrollView';
import { useSpokenNews } from '@/components/shared/useSpokenNews';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { getBookingByPNR } from '@/data/bookings/selectors';
import type { Leg } from '@/data/bookings/state';
import { isHighestTier } from '@/data/customer/tiers';
import { i18n } from '@/localisation';
import {
  describeDisruptedTrain,
  DisruptedTrain,
} from '@/screens/bookings/components/DisruptionsWidget';
import { useCloseOnRemoval } from '@/screens/bookings/hooks';

import { NoTickets } from './components/NoTickets';
import { PassengerTickets } from './components/PassengerTickets';
import { readTickets } from './rules/ticketLoad';
import type { Opened, TicketPage } from './rules/ticketPages';
import { styles as S } from './TicketsScreen.styles';
import { usePassengerInTopBar } from './usePassengerInTopBar';
import { useTicketFetch } from './useTicketFetch';
import { useTierLook } from './useTierLook';
import { BarcodePlaced, useWholeBarcode } from './useWholeBarcode';
import { WithTicketsErrorBoundary } from './WithTicketsErrorBoundary';

/**
 * The share of the window's width that a page takes if there are several, so that the next one is
 * visible.
 */
const PAGE_SHARE = 0.9;

/** The offset can go beyond both ends while the list bounces. */
const getShownPage = (pages: TicketPage[], offset: number, pageWidth: number) =>
  pages[Math.min(Math.max(Math.round(offset / pageWidth), 0), pages.length - 1)];

/**
 * The hook supplies the scroll props, the ref of the content and a callback. The callback goes
 * down by context, so that components deep inside the pages can reach it without
 * `PassengerTickets` having to pass it on.
 */
function TicketHolder({ children }: { children: ReactNode }) {
  const { scrolling, content, onBarcodePlaced } = useWholeBarcode();
  return (
    <ScrollView {...scrolling} testID="ticket-holder" style={S.screen}>
      <View ref={content} style={S.holder}>
        <BarcodePlaced value={onBarcodePlaced}>{children}</BarcodePlaced>
      </View>
    </ScrollView>
  );
}

/**
 * Both are optional because the caller reads them from a booking and a page that may be undefined.
 * The defaults then give no notices.
 */
type NoticesProps = { isOutdated?: boolean; cancelled?: Leg[] };

/** What has changed since the traveller booked or last looked. */
function Notices({ isOutdated = false, cancelled = [] }: NoticesProps) {
  const locale = useAppSelector(state => state.locale.locale);
  const changed = i18n.t('cancel.label.bookingChanged');
  const trains = cancelled.map(leg => describeDisruptedTrain(leg, locale));
  // The general change comes first, followed by the trains in their given order: an outdated
  // booking with two cancelled legs gives three texts. With nothing to tell the list is empty, but
  // the hook still has to run at each render.
  useSpokenNews(isOutdated ? [changed, ...trains] : trains);
  return (
    <ScrollView style={S.notices}>
      {isOutdated && (
        <View style={S.notice}>
          <Notification variant="warning" title={changed} />
        </View>
      )}
      {cancelled.map((leg, index) => (
        <View key={index} role="alert" style={S.notice}>
          <DisruptedTrain leg={leg} />
        </View>
      ))}
    </ScrollView>
  );
}

type StoredTicketsProps = Opened & {
  /** New tickets are being loaded. */
  isFetching: boolean;
};

/**
 * The wrapper puts the boundary above this component, so an error thrown while it reads the
 * tickets or draws them shows `NoTickets` instead.
 */
const StoredTickets = WithTicketsErrorBoundary(function StoredTickets({
  isFetching,
  ...opened
}: StoredTicketsProps) {
  const { pop } = useNavigation();
  const { pnr, isABS = false } = opened;
  const booking = useAppSelector(state => getBookingByPNR(state, pnr));
  const tickets = readTickets(booking, opened, isFetching);
  // Empty unless the tickets are ready, so that the hooks below can run in every state, before the
  // early returns.
  const pages = tickets.state === 'ready' ? tickets.pages : [];
  const hasMany = pages.length > 1;

  const { width } = useWindowDimensions();
  // If the order of the passengers changes, or what is said above their tickets, the list begins anew.
  const order = pages.map(({ passenger, cancelled }) => [passenger.id, cancelled.length]).join();
  // The offset is kept together with the order it belongs to. Passengers a and b, the second with
  // one cancelled leg, give the order "a,0,b,1".
  const [scrolled, setScrolled] = useState({ order, offset: 0 });
  // Setting state while rendering makes React render again at once, before the children are drawn
  // with the old offset. The comparison prevents an endless loop. The same `order` is the key of
  // `TicketHolder`, so the list is mounted anew just when the offset returns to 0.
  if (scrolled.order !== order) setScrolled({ order, offset: 0 });
  const look = useTierLook();
  const { tier, backgroundColor, color, Badge } = look;
  // In a window 400 wide a page takes 360, so an offset of 500 gives 1.39, rounded to the second
  // page. A bounce to -30 stays at the first. Without pages the index becomes -1 and `shown` is
  // undefined. A single page is wider than this share, but the index is limited to 0 anyway.
  const shown = getShownPage(pages, scrolled.offset, width * PAGE_SHARE);
  usePassengerInTopBar(shown?.passenger, look);

  // These returns must stay below all the hooks. They also narrow the type, so that
  // `tickets.details` can be used further down.
  if (tickets.state === 'loading') {
    return <CorvantaLoader backgroundColor={backgroundColor} color={color} />;
  }
  if (tickets.state === 'failed') return <NoTickets />;
  if (tickets.state === 'none') {
    // A missing reason is passed on as it is instead of being translated.
    const title = tickets.reason && i18n.t(tickets.reason);
    return <CorvantaError pictogram="ticketDark" title={title} onPress={() => void pop()} />;
  }
  return (
    <View style={[S.screen, { backgroundColor }]}>
      <Notices isOutdated={booking?.isOutdated} cancelled={shown?.cancelled} />
      <TicketHolder key={order}>
        {isHighestTier(tier) && <Image source={alturaStars} style={S.imageBackground} />}
        <PaginatedScrollView
          testID="paginated-scrollview"
          data={pages}
          variant={color}
          showPagniation={hasMany}
          onScroll={to => setScrolled({ order, offset: to })}
        >
          {pages.map(page => (
            <View
              key={page.passenger.id}
              style={[S.ticketContainer, { width: hasMany ? width * PAGE_SHARE : width }]}
            >
              <PassengerTickets
                page={page}
                pnr={pnr}
                booking={tickets.details}
                isABS={isABS}
                isFetching={isFetching}
              />
            </View>
          ))}
        </PaginatedScrollView>
        {Badge && (
          <View style={S.badge}>
            <Badge />
          </View>
        )}
      </TicketHolder>
    </View>
  );
});

/** Loads outside the error boundary, so that new tickets can replace those that can't be shown. */
function Tickets(props: ScreenComponentProps<'TicketsScreen'>) {
  const isFetching = useTicketFetch(props);
  // The initialiser runs at the first render only, so later renders, such as those after a fetch,
  // keep judging the tickets by the same moment.
  const [openedAt] = useState(() => new Date());
  const booking = useAppSelector(state => getBookingByPNR(state, props.pnr));
  useBookingDetailsTrackScreenView(TICKETS_SCREEN, booking);
  // While this is true `StoredTickets` isn't mounted, so its scroll offset is lost too.
  const isClosing = useCloseOnRemoval(booking);
  return isClosing ? null : (
    <StoredTickets {...props} openedAt={openedAt} isFetching={isFetching} />
  );
}

export const TicketsScreen: ScreenComponent<'TicketsScreen'> = WithFeedback(Tickets);

// A function, so that the title is translated when the options are asked for and not when the
// module loads.
TicketsScreen.options = () => ({
  statusBar: { visible: true, drawBehind: false, style: 'dark' },
  topBar: { title: { text: i18n.t('ticketsScreen.title.passenger') } },
});
