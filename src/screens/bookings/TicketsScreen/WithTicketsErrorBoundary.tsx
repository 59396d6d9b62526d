import type { ComponentType } from 'react';

import { SENTRY_TICKETS_SCREEN } from '@/core/services/logError';
import { BookingCrashBoundary } from '@/screens/bookings/components/BookingCrashBoundary';

import { NoTickets } from './components/NoTickets';

/** Shown if the tickets can't be drawn. New ones are loaded at each opening. */
export const WithTicketsErrorBoundary = <Props extends { pnr: string }>(
  Tickets: ComponentType<Props>,
) =>
  function TicketsErrorBoundary(props: Props) {
    const { pnr } = props;
    return (
      <BookingCrashBoundary context={SENTRY_TICKETS_SCREEN} pnr={pnr} fallback={<NoTickets />}>
        <Tickets {...props} />
      </BookingCrashBoundary>
    );
  };
