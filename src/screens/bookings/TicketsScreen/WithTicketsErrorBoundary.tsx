import type { ComponentType } from 'react';

import { SENTRY_TICKETS_SCREEN } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { bookingChanged } from '@/data/bookings/slice';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { BookingCrashBoundary } from '@/screens/bookings/components/BookingCrashBoundary';

import { NoTickets } from './components/NoTickets';

/** Shown if the tickets can't be drawn. Loads new ones for the next opening. */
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

/** Keeps the stored tickets until there is a response, since they may still open a gate. */
function beginAnew(pnr: string): void {
  const booking = getBookingByPNR(getState(), pnr);
  if (!booking) return;
  dispatch(bookingChanged({ pnr }));
  void dispatch(fetchBookingDetails({ pnr, lastName: booking.lastName }));
}
