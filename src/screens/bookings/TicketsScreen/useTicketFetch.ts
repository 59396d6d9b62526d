import { useEffect, useEffectEvent, useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { getState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { isRunning, legsOf } from '@/data/bookings/rules';
import { getBookingByPNR } from '@/data/bookings/selectors';
import type { StoredBooking } from '@/data/bookings/state';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { i18n } from '@/localisation';

import { readTickets } from './rules/ticketLoad';
import type { Opened } from './rules/ticketPages';

/** They are outdated, or went with a cancelled train in whose place there is another now. */
const lacksTickets = (booking: StoredBooking | undefined): boolean =>
  Boolean(booking?.isOutdated) ||
  (!booking?.details?.tickets && legsOf(booking?.details).some(isRunning));

/**
 * Loads the tickets each time the screen opens, with their booking, since both may have changed. Also
 * once for each change that is noticed while it is open. Returns whether it is still loading.
 */
export function useTicketFetch(opened: Opened): boolean {
  const { pnr } = opened;
  const { setFeedbackState } = useFeedbackState();
  const dispatch = useAppDispatch();
  const isLacking = useAppSelector(state => lacksTickets(getBookingByPNR(state, pnr)));
  // Counted while drawing, so that the screen never says in between that there are no tickets.
  const [changes, setChanges] = useState({ isLacking, count: 0 });
  if (changes.isLacking !== isLacking) {
    setChanges({ isLacking, count: changes.count + Number(isLacking) });
  }
  /** The newest change whose tickets have been asked for. The first is the opening. */
  const [loaded, setLoaded] = useState(-1);
  const isFetching = loaded < changes.count;

  const findStored = () => getBookingByPNR(getState(), pnr);
  const fetchTickets = async () => {
    const { lastName } = findStored() ?? {};
    const request = lastName && fetchBookingDetails({ pnr, lastName, withTickets: true });
    const { tickets } = request ? await dispatch(request).unwrap() : {};
    const stored = findStored();
    // A message would cover the barcode that the traveller wants to scan.
    if (tickets || stored?.details?.tickets) return;
    // Without a page for any passenger, the screen itself says it.
    if (readTickets(stored, opened, false).state !== 'ready') return;
    setFeedbackState({
      isError: true,
      isOnlyForScreen: true,
      message: i18n.t('error.label.general'),
    });
  };
  const load = useEffectEvent(async () => {
    if (changes.count === 0 || lacksTickets(findStored())) await fetchTickets();
    return changes.count;
  });
  // One after the other: a load that notices the change itself may also bring the new tickets.
  useEffect(() => {
    if (isFetching) void load().then(setLoaded);
  }, [isFetching, loaded]);

  return isFetching;
}
