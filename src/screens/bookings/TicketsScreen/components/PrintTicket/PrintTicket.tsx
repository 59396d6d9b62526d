import { memo, useState } from 'react';
import { View } from 'react-native';
import type { LayoutChangeEvent } from 'react-native';

import { TabView } from '@/components/shared/TabView';
import { useAppSelector } from '@/core/store/hooks';
import type { Booking, Ticket } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { getLegFromTicketNumber } from '../../rules/ticketOfLeg';
import { PrintTicketLegContent } from './PrintTicketLegContent';

type PrintTicketProps = {
  booking: Booking;
  /** The position of the ticket to show first. */
  defaultTab: number;
  tickets: Ticket[];
  isABS: boolean;
};

const ONE_WAY = [{ key: 'oneway', title: 'printTicket.oneway' }] as const;
const THERE_AND_BACK = [
  { key: 'outbound', title: 'printTicket.outbound' },
  { key: 'return', title: 'printTicket.return' },
] as const;

const TAB_BAR_HEIGHT = 48;

/** One passenger's tickets, with a tab for each direction. */
function TicketTabs({ booking, defaultTab, tickets, isABS }: PrintTicketProps) {
  // Redraws the texts when the market changes, which `memo` would prevent.
  useAppSelector(state => state.locale.locale);
  const [height, setHeight] = useState(0);
  const makeRoom = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setHeight(highest => Math.max(highest, layout.height));

  const tabs = tickets.length > 1 ? THERE_AND_BACK : ONE_WAY;
  const routes = tabs.flatMap(({ key, title }, index) => {
    const ticket = tickets[index];
    if (!ticket) return [];
    const leg = getLegFromTicketNumber(booking, ticket, isABS);
    const component = (
      <View onLayout={makeRoom}>
        {leg && (
          <PrintTicketLegContent pnr={booking.reference} ticket={ticket} leg={leg} isABS={isABS} />
        )}
      </View>
    );
    return { key, title: i18n.t(title), component };
  });

  return (
    <TabView
      // Another ticket may be needed by now. A used one may be missing from the next response, which
      // removes its tab.
      key={`${defaultTab} of ${routes.length}`}
      routes={routes}
      initialIndex={Math.min(defaultTab, routes.length - 1)}
      variant="light"
      // On phones the height of a tab view has to be set.
      style={{ minHeight: TAB_BAR_HEIGHT + height }}
    />
  );
}

/** Scrolling makes new lists of the same tickets, which needn't be drawn again. */
const isUnchanged = (shown: PrintTicketProps, next: PrintTicketProps) =>
  shown.booking === next.booking &&
  shown.defaultTab === next.defaultTab &&
  shown.tickets.length === next.tickets.length &&
  shown.tickets.every((ticket, index) => ticket === next.tickets[index]);

export const PrintTicket = memo(TicketTabs, isUnchanged);
