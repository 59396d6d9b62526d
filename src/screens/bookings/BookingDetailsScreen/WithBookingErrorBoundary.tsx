import { useEffect, useEffectEvent } from 'react';
import type { ComponentType } from 'react';

import { pop, push } from '@/core/navigation/navigator';
import { SENTRY_BOOKING_SCREEN } from '@/core/services/logError';
import { useAppSelector } from '@/core/store/hooks';
import { getBookingByPNR } from '@/data/bookings/selectors';
import type { StoredBooking } from '@/data/bookings/state';
import { BookingCrashBoundary } from '@/screens/bookings/components/BookingCrashBoundary';
import { CorvantaError } from '@/screens/bookings/components/CorvantaError';
import { getBookingPage } from '@/screens/bookings/rules/bookingPages';

import { LoadingPage } from './components/LoadingPage';
import { canBeShown } from './rules/loadedBooking';
import type { LoadedBooking } from './rules/loadedBooking';

type OpenedProps = { componentId: string; pnr: string };

/** Gives a screen its booking, and stands in for the screen while there is none to show. */
export const WithBookingErrorBoundary = <Props extends OpenedProps>(
  Screen: ComponentType<Props & { booking: LoadedBooking }>,
) =>
  function BookingErrorBoundary(props: Props) {
    const { componentId, pnr } = props;
    const booking = useAppSelector(state => getBookingByPNR(state, pnr));
    useManageBookingPageInstead(booking, props);

    const goBack = () => void pop(componentId);
    const error = <CorvantaError pictogram="ticketDark" onPress={goBack} />;
    if (!booking) return error;
    if (!canBeShown(booking)) return <LoadingPage onBack={goBack} />;
    return (
      <BookingCrashBoundary context={SENTRY_BOOKING_SCREEN} pnr={pnr} fallback={error}>
        <Screen {...props} booking={booking} />
      </BookingCrashBoundary>
    );
  };

/**
 * What can't be shown here, the operator's page can. Only a booking that is like this at the opening is
 * handed over: later the traveller may already be reading.
 */
function useManageBookingPageInstead(
  booking: StoredBooking | undefined,
  { componentId, pnr }: OpenedProps,
) {
  const locale = useAppSelector(state => state.locale.locale);

  const handOver = useEffectEvent(() => {
    if (!booking || canBeShown(booking)) return;
    const { lastName } = booking;
    // In this order: once the screen is gone, nothing tells which stack it stood on.
    void push(componentId, getBookingPage('dashboard', { pnr, lastName, locale }));
    void pop(componentId);
  });
  useEffect(() => handOver(), []);
}
