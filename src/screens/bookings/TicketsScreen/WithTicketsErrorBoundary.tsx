import type { ComponentType } from 'react';

import { useNavigation } from '@/core/navigation/useNavigation';
import { SENTRY_TICKETS_SCREEN } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { removeTicketsFromBooking } from '@/data/bookings/slice';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { i18n } from '@/localisation';
import { BookingCrashBoundary } from '@/screens/bookings/components/BookingCrashBoundary';
import { CorvantaError } from '@/screens/bookings/components/CorvantaError';

type OpenedProps = { pnr: string };

/** Stands in for tickets that can't be drawn, and gets the booking anew for the next opening. */
export const WithTicketsErrorBoundary = <Props extends OpenedProps>(
  Tickets: ComponentType<Props>,
) =>
  function TicketsErrorBoundary(props: Props) {
    const { pop } = useNavigation();
    const { pnr } = props;
    return (
      <BookingCrashBoundary
        context={SENTRY_TICKETS_SCREEN}
        pnr={pnr}
        onCrash={() => void beginAnew(pnr)}
        fallback={
          <CorvantaError
            pictogram="ticketDark"
            title={i18n.t('common.somethingWentWrong')}
            body={i18n.t('common.downloadTickets')}
            ctaLabel={i18n.t('common.cta.tryAgain')}
            onPress={() => void pop()}
          />
        }
      >
        <Tickets {...props} />
      </BookingCrashBoundary>
    );
  };

/** Without a network the stored tickets may still open a gate, so they go only once there is an answer. */
async function beginAnew(pnr: string): Promise<void> {
  const booking = getBookingByPNR(getState(), pnr);
  if (!booking) return;
  const answer = await dispatch(fetchBookingDetails({ pnr, lastName: booking.lastName }));
  if (fetchBookingDetails.fulfilled.match(answer) && answer.payload.details) {
    dispatch(removeTicketsFromBooking({ pnr }));
  }
}
