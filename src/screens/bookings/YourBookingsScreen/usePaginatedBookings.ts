import { useCallback, useRef, useState } from 'react';

import { logError } from '@/core/services/logError';
import { useAccountChanged } from '@/core/services/useAccountChanged';
import { getState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getSortedBookingsArray } from '@/data/bookings/selectors';
import { BookingsLoadStatus, listOf, SearchType, SortType } from '@/data/bookings/state';
import type { BookingRow } from '@/data/bookings/state';
import { fetchAccountBookings, fetchPaginatedBookingsDetails } from '@/data/bookings/thunks';

/** Of the account's pages, of the details that are loaded together, and of what a press adds. */
const PAGE_SIZE = 10;

/** One record for each list, since the store sorts anew for every record that it hasn't seen. */
const sorted = {
  [SearchType.UPCOMING_BOOKINGS]: {
    searchType: SearchType.UPCOMING_BOOKINGS,
    sortType: SortType.ASC,
  },
  [SearchType.PAST_BOOKINGS]: { searchType: SearchType.PAST_BOOKINGS, sortType: SortType.DESC },
};

export type PaginatedBookings = {
  page: number;
  /** The shown ones. A booking without details counts among them, though nothing is drawn for it. */
  bookings: BookingRow[];
  loadFirstPage: () => Promise<void>;
  loadMore: () => Promise<void>;
  hasNextPage: boolean;
  isLoading: boolean;
  hasBookingsErrored: boolean;
  /** How many bookings the account holds, as far as the service said. */
  totalItems: number;
};

/** One list of the store, ten bookings at a time. What is stored shows at once, also offline. */
export function usePaginatedBookings(searchType: SearchType): PaginatedBookings {
  const dispatch = useAppDispatch();
  const [page, setPage] = useState(1);
  const [totalItems, setTotalItems] = useState(0);
  const [isListing, setIsListing] = useState(false);
  const [hasListingFailed, setHasListingFailed] = useState(false);

  /** Counts the sign-ins and sign-outs: what was asked for an earlier customer changes nothing. */
  const generation = useRef(0);

  const status = useAppSelector(({ bookingsVireo }) => listOf(bookingsVireo, searchType).status);
  const rows = useAppSelector(({ bookingsVireo }) =>
    getSortedBookingsArray(bookingsVireo, sorted[searchType]),
  );

  const loadDetails = useCallback(
    (wanted: number) =>
      void dispatch(fetchPaginatedBookingsDetails({ searchType, page: wanted, limit: PAGE_SIZE })),
    [dispatch, searchType],
  );

  /** Guests have no account to list, only the bookings that are stored. */
  const listAccount = useCallback(
    async (wanted: number) => {
      if (!getState().user.account) return;
      const asked = generation.current;
      const request = fetchAccountBookings({ searchType, page: wanted, limit: PAGE_SIZE });
      const listed = await dispatch(request).unwrap();
      if (generation.current === asked) setTotalItems(listed.totalItems);
    },
    [dispatch, searchType],
  );

  /** Lists a page of the account, then loads what the bookings of that page hold, come what may. */
  const loadPage = useCallback(
    async (wanted: number) => {
      const asked = generation.current;
      setIsListing(true);
      setHasListingFailed(false);
      const [listing] = await Promise.allSettled([listAccount(wanted)]);
      if (generation.current !== asked) return;

      // The request for details clears the store's own mark of a failure before anybody sees it.
      setHasListingFailed(listing.status === 'rejected');
      loadDetails(wanted);
      setIsListing(false);
      if (listing.status === 'rejected') throw listing.reason;
    },
    [listAccount, loadDetails],
  );

  const loadFirstPage = useCallback(async () => {
    try {
      await loadPage(1);
    } catch (error) {
      logError('Failed to load first page with loadPagedBookings', error);
    }
  }, [loadPage]);

  const loadMore = async () => {
    const asked = generation.current;
    try {
      if (totalItems > page * PAGE_SIZE) await loadPage(page + 1);
      else loadDetails(page + 1);
      if (generation.current === asked) setPage(page + 1);
    } catch (error) {
      logError('Failde to increment a page', error);
    }
  };

  useAccountChanged(
    useCallback(() => {
      generation.current += 1;
      setTotalItems(0);
      setPage(1);
      void loadFirstPage();
    }, [loadFirstPage]),
  );

  const shown = page * PAGE_SIZE;
  return {
    page,
    bookings: rows.slice(0, shown),
    loadFirstPage,
    loadMore,
    hasNextPage: Math.max(rows.length, totalItems) > shown,
    isLoading: isListing || status === BookingsLoadStatus.LOADING,
    hasBookingsErrored: !isListing && (hasListingFailed || status === BookingsLoadStatus.ERROR),
    totalItems,
  };
}
