import { useCallback, useEffect, useReducer, useRef } from 'react';

import { useDidAppear } from '@/core/navigation/visibility';
import { useAppState } from '@/core/services/useAppState';
import { dispatch } from '@/core/store/access';
import { getMinute } from '@/data/bookings/selectors';
import { moveUpcomingToPast } from '@/data/bookings/slice';
import type { BookingRow } from '@/data/bookings/state';
import { fetchBookingDetails, loadMissingBookings } from '@/data/bookings/thunks';
import { untilPainted } from '@/platform/quietMoment';

/**
 * Keeps the trip on the home tab up to date: at the start, when the traveller returns to the tab,
 * and when the app returns to the foreground. The next trip may also be one that couldn't be loaded
 * yet. The tab is then redrawn if the minute has changed, since what it shows depends on the time
 * even offline.
 */
export function useTripRefresh(latestBooking: BookingRow | null): void {
  const [, drawMinute] = useReducer((_: number, minute: number) => minute, getMinute());
  const shown = useRef(latestBooking);
  useEffect(() => {
    shown.current = latestBooking;
  });

  /** These events often happen together, and one request is enough for all of them. */
  const asked = useRef<string>(undefined);
  const fetchLatestBookingDetails = useCallback(async () => {
    const booking = shown.current;
    const isAsked = asked.current === booking?.pnr;
    asked.current = booking?.pnr;
    drawMinute(getMinute());
    dispatch(moveUpcomingToPast());
    // The requests would hold up what the traveller has just opened.
    await untilPainted();
    dispatch(loadMissingBookings());
    if (!booking || isAsked) return;

    const { pnr, lastName } = booking;
    await dispatch(fetchBookingDetails({ pnr, lastName }));
    if (asked.current === pnr) asked.current = undefined;
  }, []);

  const appState = useAppState();
  useEffect(() => {
    if (appState === 'active') void fetchLatestBookingDetails();
  }, [appState, fetchLatestBookingDetails]);
  useDidAppear(() => void fetchLatestBookingDetails());
}
