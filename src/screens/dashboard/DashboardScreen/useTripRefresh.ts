import { useCallback, useEffect, useReducer, useRef } from 'react';

import { useDidAppear } from '@/core/navigation/visibility';
import { useAppState } from '@/core/services/useAppState';
import { dispatch } from '@/core/store/access';
import { moveUpcomingToPast } from '@/data/bookings/slice';
import type { BookingRow } from '@/data/bookings/state';
import { fetchBookingDetails } from '@/data/bookings/thunks';

/**
 * Keeps the trip that the home tab follows up to date: at the start, whenever the traveller comes back
 * to the tab, and when the app returns to the foreground. Each time the tab is also drawn anew, since
 * the trip goes on without a network.
 */
export function useTripRefresh(latestBooking: BookingRow | null): void {
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const shown = useRef(latestBooking);
  useEffect(() => {
    shown.current = latestBooking;
  });

  /** The three occasions often come together, and one question is enough for them. */
  const asked = useRef<string>(undefined);
  const fetchLatestBookingDetails = useCallback(async () => {
    const booking = shown.current;
    drawAnew();
    dispatch(moveUpcomingToPast());
    if (!booking || asked.current === booking.pnr) return;

    const { pnr, lastName } = booking;
    asked.current = pnr;
    await dispatch(fetchBookingDetails({ pnr, lastName }));
    if (asked.current === pnr) asked.current = undefined;
  }, []);

  const appState = useAppState();
  useEffect(() => {
    if (appState === 'active') void fetchLatestBookingDetails();
  }, [appState, fetchLatestBookingDetails]);
  useDidAppear(() => void fetchLatestBookingDetails());
}
