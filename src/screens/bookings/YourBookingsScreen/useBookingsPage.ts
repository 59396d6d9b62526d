import { useCallback, useContext, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { isCovered } from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';
import { useDidAppear } from '@/core/navigation/visibility';
import { onReturnToApp } from '@/core/services/onReturn';
import type { SearchType } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { foreground } from '@/platform/foreground';
import { network } from '@/platform/network';

import { usePaginatedBookings } from './usePaginatedBookings';

export type BookingsPageProps = {
  /** Whether the page is selected. Set by the tab view. */
  activeTab?: boolean;
};

/** Draws the stored bookings first, which the requests would delay. */
const afterPaint = (work: () => unknown) => requestAnimationFrame(() => setTimeout(work));

/**
 * The list of a page. Reloaded each time the page appears or the traveller returns to the app. She is
 * only told of a failure if she is waiting for the list.
 */
export function useBookingsPage(searchType: SearchType, { activeTab = false }: BookingsPageProps) {
  const { setFeedbackState } = useFeedbackState();
  const list = usePaginatedBookings(searchType);
  const { bookings, hasBookingsErrored, isLoading, listingError, loadFirstPage: refresh } = list;

  /** Whether the traveller has opened the list or pressed a button, and it is still loading. */
  const isAwaited = useRef(false);
  const loadFirstPage = useCallback(() => {
    isAwaited.current = true;
    return refresh();
  }, [refresh]);

  /** Whether "Load more" was pressed during this visit, so that the footer is on the screen. */
  const isAtFooter = useRef(false);
  const loadMore = () => {
    isAwaited.current = true;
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

  const componentId = useContext(NavigationContext);
  const retry = useEffectEvent(() => {
    if (listingError !== undefined) void refresh();
  });
  const comeBack = useEffectEvent(() => {
    // What was asked before may still fail, after the new answer.
    isAwaited.current = false;
    // On a bad network, an empty list would turn into a failure that nobody has asked about.
    const isKnownEmpty = list.isEmpty && !isLoading;
    if (activeTab && !isKnownEmpty && !isCovered(componentId)) void refresh();
    else retry();
  });
  // Subscribed only once, since phones also call a new listener at once.
  useEffect(() => network.onChange(() => retry()), []);
  useEffect(() => onReturnToApp(() => comeBack()), []);

  // An effect event, since `setFeedbackState` changes with the customer, who needn't hear of old failures.
  const tellOfFailure = useEffectEvent(() => {
    // Whoever comes back to the list finds it loading again, and hears how that ends.
    if (!isAwaited.current || isCovered(componentId) || foreground.isLeft()) return;
    isAwaited.current = false;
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
  // A layout effect, since the next load may begin before other effects run.
  useLayoutEffect(() => {
    if (hasBookingsErrored) tellOfFailure();
    if (!isLoading) isAwaited.current = false;
  }, [hasBookingsErrored, isLoading, listingError]);

  return { ...list, loadFirstPage, loadMore };
}
