import { useEffect, useEffectEvent, useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { getState } from '@/core/store/access';
import { useAppDispatch } from '@/core/store/hooks';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { i18n } from '@/localisation';

import { readTickets } from './rules/ticketLoad';
import type { Opened } from './rules/ticketPages';

/**
 * Loads the tickets each time the screen opens, with their booking, since both may have changed.
 * Returns whether it is still loading.
 */
export function useTicketFetch(opened: Opened): boolean {
  const { pnr } = opened;
  const { setFeedbackState } = useFeedbackState();
  const dispatch = useAppDispatch();
  const [isFetching, setIsFetching] = useState(true);

  const fetchAtOpening = useEffectEvent(async () => {
    const findStored = () => getBookingByPNR(getState(), pnr);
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
  });
  useEffect(() => void fetchAtOpening().then(() => setIsFetching(false)), [pnr]);

  return isFetching;
}
