import { useEffect, useEffectEvent } from 'react';
import type { ComponentType } from 'react';

import { CorvantaError } from '@/components/shared/CorvantaError';
import { useNavigation } from '@/core/navigation/useNavigation';
import { SENTRY_BOOKING_SCREEN } from '@/core/services/logError';
import { useAppSelector } from '@/core/store/hooks';
import { getBookingByPNR } from '@/data/bookings/selectors';
import type { StoredBooking } from '@/data/bookings/state';
import { BookingCrashBoundary } from '@/screens/bookings/components/BookingCrashBoundary';
import { useCloseOnRemoval } from '@/screens/bookings/hooks';
import { getBookingPage } from '@/screens/bookings/rules/bookingPages';

import { LoadingPage } from './components/LoadingPage';
import { canBeShown } from './rules/loadedBooking';
import type { LoadedBooking } from './rules/loadedBooking';

type OpenedProps = { pnr: string };

/** Passes a screen its booking, or shows why there is none. */
export const WithBookingErrorBoundary = <Props extends OpenedProps>(
  Screen: ComponentType<Props & { booking: LoadedBooking }>,
) =>
  function BookingErrorBoundary(props: Props) {
    const { pop } = useNavigation();
    const { pnr } = props;
    const booking = useAppSelector(state => getBookingByPNR(state, pnr));
    useManageBookingPageInstead(booking, pnr);
    const isClosing = useCloseOnRemoval(booking);

    const goBack = () => void pop();
    const error = <NoBooking onBack={goBack} />;
    if (isClosing) return null;
    if (!booking) return error;
    if (!canBeShown(booking)) return <LoadingPage onBack={goBack} />;
    return (
      <BookingCrashBoundary context={SENTRY_BOOKING_SCREEN} pnr={pnr} fallback={error}>
        <Screen {...props} booking={booking} />
      </BookingCrashBoundary>
    );
  };

/** A white page, without the picture that is otherwise behind the phone's clock. */
function NoBooking({ onBack }: { onBack: () => void }) {
  const { mergeOptions } = useNavigation();
  useEffect(() => {
    mergeOptions({ statusBar: { style: 'dark' } });
    return () => mergeOptions({ statusBar: { style: 'light' } });
  }, [mergeOptions]);
  return <CorvantaError pictogram="ticketDark" onPress={onBack} />;
}

/**
 * Opens the operator's page for bookings that can't be shown here. Only checked when the screen
 * opens: later the traveller may already be reading.
 */
function useManageBookingPageInstead(booking: StoredBooking | undefined, pnr: string) {
  const { push, pop } = useNavigation();
  const locale = useAppSelector(state => state.locale.locale);

  const handOver = useEffectEvent(() => {
    if (!booking || canBeShown(booking)) return;
    const { lastName } = booking;
    // Push first: after the pop, the screen's id no longer identifies its stack.
    void push(getBookingPage('dashboard', { pnr, lastName, locale }));
    void pop();
  });
  useEffect(() => handOver(), []);
}
