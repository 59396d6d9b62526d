import { useCallback, useEffect, useReducer, useRef } from 'react';

import { useDidAppear } from '@/core/navigation/visibility';
import { useAppState } from '@/core/services/useAppState';
import { dispatch } from '@/core/store/access';
import { getMinute } from '@/data/bookings/selectors';
import { moveUpcomingToPast } from '@/data/bookings/slice';
import { loadMissingBookings, refreshTrips } from '@/data/bookings/thunks';
import { untilPainted } from '@/platform/quietMoment';

/**
 * Keeps the trips on the home tab up to date: at the start, when the traveller returns to the tab,
 * and when the app returns to the foreground. The next trip may also be one that couldn't be loaded
 * yet. The tab is redrawn if the minute has changed, since what it shows depends on the time even
 * offline. Returns the refresh for whatever else may be about the trip.
 */
export function useTripRefresh(): () => void {
  const [, drawMinute] = useReducer((_: number, minute: number) => minute, getMinute());

  /** These events often happen together, and one request is enough for all of them. */
  const isAsking = useRef(false);
  const fetchLatestBookingDetails = useCallback(async () => {
    const isAsked = isAsking.current;
    isAsking.current = true;
    drawMinute(getMinute());
    dispatch(moveUpcomingToPast());
    // The requests would hold up what the traveller has just opened.
    await untilPainted();
    dispatch(loadMissingBookings());
    if (isAsked) return;

    await dispatch(refreshTrips());
    isAsking.current = false;
  }, []);

  const appState = useAppState();
  useEffect(() => {
    if (appState === 'active') void fetchLatestBookingDetails();
  }, [appState, fetchLatestBookingDetails]);
  useDidAppear(() => void fetchLatestBookingDetails());
  return () => void fetchLatestBookingDetails();
}
