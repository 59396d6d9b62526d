import { useEffect } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { useDidAppear } from '@/core/navigation/visibility';
import type { SearchType } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { usePaginatedBookings } from './usePaginatedBookings';

export type BookingsPageProps = {
  /** The page that the traveller has chosen; the tab view tells it. */
  activeTab?: boolean;
};

/** What is stored is painted first: the requests would hold it up. */
const afterPaint = (work: () => unknown) => requestAnimationFrame(() => setTimeout(work));

/** The list behind one page: loaded each time the traveller comes to it, with a word when that fails. */
export function useBookingsPage(searchType: SearchType, { activeTab = false }: BookingsPageProps) {
  const { setFeedback } = useFeedbackState();
  const list = usePaginatedBookings(searchType);
  const { hasBookingsErrored, loadFirstPage } = list;

  useDidAppear(() => afterPaint(loadFirstPage));

  useEffect(() => {
    if (activeTab) afterPaint(loadFirstPage);
  }, [activeTab, loadFirstPage]);

  useEffect(() => {
    if (!hasBookingsErrored) return;
    setFeedback({ isError: true, message: i18n.t('common.feedback.failedUpdate') });
  }, [hasBookingsErrored, setFeedback]);

  return list;
}
