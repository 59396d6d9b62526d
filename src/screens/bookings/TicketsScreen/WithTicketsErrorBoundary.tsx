import type { ComponentType } from 'react';

import { SENTRY_TICKETS_SCREEN } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { bookingChanged } from '@/data/bookings/slice';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { BookingCrashBoundary } from '@/screens/bookings/components/BookingCrashBoundary';

import { NoTickets } from './components/NoTickets';

/** Stands in for tickets that can't be drawn, and gets them anew for the next opening. */
export const WithTicketsErrorBoundary = <Props extends { pnr: string }>(
  Tickets: ComponentType<Props>,
) =>
  function TicketsErrorBoundary(props: Props) {
    const { pnr } = props;
    return (
      <BookingCrashBoundary
        context={SENTRY_TICKETS_SCREEN}
        pnr={pnr}
        onCrash={() => beginAnew(pnr)}
        fallback={<NoTickets />}
      >
        <Tickets {...props} />
      </BookingCrashBoundary>
    );
  };

/** Without a network the stored tickets may still open a gate, so they go only once there is an answer. */
function beginAnew(pnr: string): void {
  const booking = getBookingByPNR(getState(), pnr);
  if (!booking) return;
  dispatch(bookingChanged({ pnr }));
  void dispatch(fetchBookingDetails({ pnr, lastName: booking.lastName }));
}
