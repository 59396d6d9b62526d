import { useState } from 'react';
import { Image, ScrollView, useWindowDimensions, View } from 'react-native';

import { TICKETS_SCREEN, useBookingDetailsTrackScreenView } from '@/analytics';
import alturaStars from '@/assets/ticketBackgrounds/alturaStars.png';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { PaginatedScrollView } from '@/components/shared/PaginatedScrollView';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { hasMissingPassengerInformation } from '@/data/bookings/rules';
import { getBookingByPNR } from '@/data/bookings/selectors';
import type { Booking } from '@/data/bookings/state';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';
import { CorvantaError } from '@/screens/bookings/components/CorvantaError';

import { InformationRequired } from './components/InformationRequired';
import { PrintTicket } from './components/PrintTicket';
import type { TicketPage } from './rules/ticketPages';
import { styles as S } from './TicketsScreen.styles';
import { usePassengerInTopBar } from './usePassengerInTopBar';
import { useTickets } from './useTickets';
import { useTierLook } from './useTierLook';
import { WithTicketsErrorBoundary } from './WithTicketsErrorBoundary';

/** The part of the window that one of several pages takes, so that the next one shows beside it. */
const PAGE_SHARE = 0.9;

/** The list gives way a little beyond both of its ends. */
const getShownPage = (pages: TicketPage[], offset: number, pageWidth: number) =>
  pages[Math.min(Math.max(Math.round(offset / pageWidth), 0), pages.length - 1)];

function Tickets(opened: ScreenComponentProps<'TicketsScreen'>) {
  const { pop } = useNavigation();
  const { pnr, isABS = false } = opened;
  const tickets = useTickets(opened);
  const pages = tickets.state === 'ready' ? tickets.pages : [];
  const hasMany = pages.length > 1;

  const { width } = useWindowDimensions();
  const [offset, setOffset] = useState(0);
  const look = useTierLook();
  const { tier, backgroundColor, color, Badge } = look;
  const shown = getShownPage(pages, offset, width * PAGE_SHARE);
  usePassengerInTopBar(shown?.passenger, look);

  const booking = useAppSelector(state => getBookingByPNR(state, pnr));
  useBookingDetailsTrackScreenView(TICKETS_SCREEN, booking);

  if (tickets.state === 'loading')
    return <CorvantaLoader backgroundColor={backgroundColor} color={color} />;
  if (tickets.state === 'none') {
    return <CorvantaError pictogram="ticketDark" onPress={() => void pop()} />;
  }
  return (
    <ScrollView
      testID="ticket-holder"
      style={[S.screen, { backgroundColor }]}
      contentContainerStyle={S.Holder}
    >
      {tier === LoyaltyTierCode.TIER5 && <Image source={alturaStars} style={S.ImageBackground} />}
      <PaginatedScrollView
        testID="paginated-scrollview"
        data={pages}
        variant={color}
        showPagniation={hasMany}
        onScroll={setOffset}
      >
        {pages.map(page => (
          <View
            key={page.passenger.id}
            style={[S.TicketContainer, { width: hasMany ? width * PAGE_SHARE : width }]}
          >
            <PassengerTickets
              page={page}
              pnr={pnr}
              booking={tickets.details}
              defaultTab={tickets.opensOnReturn ? 1 : 0}
              isABS={isABS}
            />
          </View>
        ))}
      </PaginatedScrollView>
      {Badge && (
        <View style={S.badge}>
          <Badge />
        </View>
      )}
    </ScrollView>
  );
}

type PassengerTicketsProps = {
  page: TicketPage;
  pnr: string;
  booking: Booking;
  defaultTab: 0 | 1;
  isABS: boolean;
};

function PassengerTickets({ page, pnr, ...ticket }: PassengerTicketsProps) {
  const { passenger, tickets } = page;
  if (hasMissingPassengerInformation(passenger)) {
    return (
      <View testID="ticket-container-api" style={S.TicketInner}>
        <InformationRequired pnr={pnr} bookingDetails={ticket.booking} />
      </View>
    );
  }
  // The booking has changed since its tickets were stored. The boundary gets both anew.
  if (tickets.length === 0) throw new Error('No tickets found, not missing API');
  return (
    <View testID="ticket-container" style={S.TicketInner}>
      <PrintTicket {...ticket} tickets={tickets} />
    </View>
  );
}

export const TicketsScreen: ScreenComponent<'TicketsScreen'> = WithTicketsErrorBoundary(
  WithFeedback(Tickets),
);

TicketsScreen.options = () => ({
  statusBar: { visible: true, drawBehind: false, style: 'dark' },
  topBar: { noBorder: true, title: { text: i18n.t('ticketsScreen.title.passenger') } },
});
