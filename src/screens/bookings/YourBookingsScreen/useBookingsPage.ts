import { useEffect } from 'react';

import type { WithFeedbackProps } from '@/components/shared/FeedbackMessage';
import { useDidAppear } from '@/core/navigation/navigator';
import type { SearchType } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { usePaginatedBookings } from './usePaginatedBookings';

export type BookingsPageProps = WithFeedbackProps & {
  /** The page that the traveller has chosen; the tab view tells it. */
  activeTab?: boolean;
};

/** What is stored is painted first: the requests would hold it up. */
const afterPaint = (work: () => unknown) => requestAnimationFrame(() => setTimeout(work));

/** The list behind one page: loaded each time the traveller comes to it, with a word when that fails. */
export function useBookingsPage(
  searchType: SearchType,
  { activeTab = false, setFeedbackState }: BookingsPageProps,
) {
  const list = usePaginatedBookings(searchType);
  const { hasBookingsErrored, loadFirstPage } = list;

  useDidAppear(() => afterPaint(loadFirstPage));

  useEffect(() => {
    if (activeTab) afterPaint(loadFirstPage);
  }, [activeTab, loadFirstPage]);

  useEffect(() => {
    if (!hasBookingsErrored) return;
    setFeedbackState({ isError: true, message: i18n.t('common.feedback.failedUpdate') });
  }, [hasBookingsErrored, setFeedbackState]);

  return list;
}
