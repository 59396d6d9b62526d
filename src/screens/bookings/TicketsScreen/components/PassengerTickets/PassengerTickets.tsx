import { StyleSheet, View } from 'react-native';

import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { Booking } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { lacksInformation } from '../../rules/ticketPages';
import type { TicketPage } from '../../rules/ticketPages';
import { InformationRequired } from '../InformationRequired';
import { PrintTicket } from '../PrintTicket';

type PassengerTicketsProps = {
  page: TicketPage;
  pnr: string;
  booking: Booking;
  isABS: boolean;
  /** Whether a missing ticket may still arrive. */
  isFetching: boolean;
};

/**
 * One passenger's page. If something is missing, the message is shown here, so that the others can
 * still use their tickets.
 */
export function PassengerTickets({ page, pnr, isFetching, ...ticket }: PassengerTicketsProps) {
  const { tickets, next } = page;
  if (lacksInformation(page)) {
    return (
      <View testID="ticket-container-api" style={styles.page}>
        <InformationRequired pnr={pnr} bookingDetails={ticket.booking} />
      </View>
    );
  }
  if (tickets.length === 0) {
    return (
      <View testID="ticket-container-none" style={styles.page}>
        {isFetching ? <CorvantaLoader /> : <NoTicket />}
      </View>
    );
  }
  return (
    <View testID="ticket-container" style={styles.page}>
      <PrintTicket {...ticket} tickets={tickets} defaultTab={next} />
    </View>
  );
}

const NoTicket = () => (
  <View style={styles.noTicket}>
    <Pictogram icon="ticketDark" size={64} />
    <CorvantaText variant="BodyLBold" textAlign="center">
      {i18n.t('common.noMobileTickets')}
    </CorvantaText>
    <CorvantaText textAlign="center">{i18n.t('common.downloadTickets')}</CorvantaText>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: spaceTokens.xs,
    backgroundColor: Colours.Greyscale.White,
  },
  /** Placed at the top, so that it is visible without scrolling on the smallest phone too. */
  noTicket: {
    alignItems: 'center',
    gap: spaceTokens.m,
    paddingTop: spaceTokens.xxxl,
    paddingHorizontal: spaceTokens.l,
  },
});
