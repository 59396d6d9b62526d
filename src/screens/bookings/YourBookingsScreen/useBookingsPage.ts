import { useContext, useEffect, useEffectEvent, useRef } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { isCovered } from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';
import { useDidAppear } from '@/core/navigation/visibility';
import { onReturn } from '@/core/services/onReturn';
import type { SearchType } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { usePaginatedBookings } from './usePaginatedBookings';

export type BookingsPageProps = {
  /** Whether the page is selected. Set by the tab view. */
  activeTab?: boolean;
};

/** Draws the stored bookings first, which the requests would delay. */
const afterPaint = (work: () => unknown) => requestAnimationFrame(() => setTimeout(work));

/** The list of a page. Reloaded each time the page appears, with a message if that fails. */
export function useBookingsPage(searchType: SearchType, { activeTab = false }: BookingsPageProps) {
  const { setFeedbackState } = useFeedbackState();
  const list = usePaginatedBookings(searchType);
  const { bookings, hasBookingsErrored, listingError, loadFirstPage } = list;

  /** Whether "Load more" was pressed during this visit, so that the footer is on the screen. */
  const isAtFooter = useRef(false);
  const loadMore = () => {
    isAtFooter.current = true;
    return list.loadMore();
  };

  useDidAppear(() => {
    isAtFooter.current = false;
    afterPaint(loadFirstPage);
  });

  useEffect(() => {
    isAtFooter.current = false;
    if (activeTab) afterPaint(loadFirstPage);
  }, [activeTab, loadFirstPage]);

  // Subscribed only once, since phones also call a new listener at once.
  const listAgain = useEffectEvent(() => {
    if (listingError !== undefined) void loadFirstPage();
  });
  useEffect(() => onReturn(() => listAgain()), []);

  const componentId = useContext(NavigationContext);
  // An effect event, since `setFeedbackState` changes with the customer, who needn't hear of old failures.
  const tellOfFailure = useEffectEvent(() => {
    // Whoever comes back to the list finds it loading again, and hears how that ends.
    if (isCovered(componentId)) return;
    // Without bookings the page itself says it.
    if (!bookings.some(({ details }) => details)) return;
    // So does the footer, if cards are missing above it.
    if (isAtFooter.current && list.missing === 'some') return;
    setFeedbackState({
      isError: true,
      isOnlyForScreen: true,
      message: i18n.t('common.feedback.failedUpdate'),
    });
  });
  useEffect(() => {
    if (hasBookingsErrored) tellOfFailure();
  }, [hasBookingsErrored, listingError]);

  return { ...list, loadMore };
}
