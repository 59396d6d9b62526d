import { useCallback, useRef, useState } from 'react';

import { logError } from '@/core/services/logError';
import { useAccountChanged } from '@/core/services/useAccountChanged';
import { getState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getSortedBookingsArray } from '@/data/bookings/selectors';
import { BookingsLoadStatus, listOf, SearchType, SortType } from '@/data/bookings/state';
import type { BookingRow } from '@/data/bookings/state';
import { fetchAccountBookings, fetchPaginatedBookingsDetails } from '@/data/bookings/thunks';

/** How many bookings are listed, loaded and added at a time. */
const PAGE_SIZE = 10;

/** Created once per list, since the store sorts again for every new object. */
const sorted = {
  [SearchType.UPCOMING_BOOKINGS]: {
    searchType: SearchType.UPCOMING_BOOKINGS,
    sortType: SortType.ASC,
  },
  [SearchType.PAST_BOOKINGS]: { searchType: SearchType.PAST_BOOKINGS, sortType: SortType.DESC },
};

type Missing = 'nothing' | 'some' | 'everything';

/** A booking that the service no longer opens isn't missing, as long as there are others. */
function findMissing(rows: BookingRow[], hasFailed: boolean): Missing {
  const loaded = rows.filter(({ details }) => details);
  if (loaded.length === 0) return 'everything';
  return hasFailed && loaded.length < rows.length ? 'some' : 'nothing';
}

export type PaginatedBookings = {
  page: number;
  /** The visible bookings. Includes those without details, although they aren't drawn. */
  bookings: BookingRow[];
  loadFirstPage: () => Promise<void>;
  loadMore: () => Promise<void>;
  hasNextPage: boolean;
  isLoading: boolean;
  hasBookingsErrored: boolean;
  /** Why the account couldn't be listed. Another one after each attempt, however fast it fails. */
  listingError: unknown;
  /** Whether there are no bookings. False if the account couldn't be listed. */
  isEmpty: boolean;
  /** What couldn't be loaded. */
  missing: Missing;
  /** The account's total number of bookings, according to the service. */
  totalItems: number;
};

/**
 * A list from the store, ten bookings at a time. Stored bookings are shown at once, even offline.
 */
export function usePaginatedBookings(searchType: SearchType): PaginatedBookings {
  const dispatch = useAppDispatch();
  const [page, setPage] = useState(1);
  const [totalItems, setTotalItems] = useState(0);
  const [isListing, setIsListing] = useState(false);
  const [listingError, setListingError] = useState<unknown>();
  const hasListingFailed = listingError !== undefined;

  /** Counts sign-ins and sign-outs, so that responses for a previous customer are ignored. */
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

  /** Guests have no account to list, only stored bookings. */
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

  /** Lists a page of the account, then loads its bookings' details even if listing failed. */
  const loadPage = useCallback(
    async (wanted: number) => {
      const asked = generation.current;
      setIsListing(true);
      const [listing] = await Promise.allSettled([listAccount(wanted)]);
      if (generation.current !== asked) return;

      // Kept here, since the request for details resets the store's own error flag.
      setListingError(listing.status === 'rejected' ? listing.reason : undefined);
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
  const isLoading = isListing || status === BookingsLoadStatus.LOADING;
  const hasBookingsErrored =
    !isListing && (hasListingFailed || status === BookingsLoadStatus.ERROR);
  const isEmpty = rows.length === 0 && !hasListingFailed;
  return {
    page,
    bookings: rows.slice(0, shown),
    loadFirstPage,
    loadMore,
    hasNextPage: Math.max(rows.length, totalItems) > shown,
    isLoading,
    hasBookingsErrored,
    listingError,
    isEmpty,
    missing: isLoading || isEmpty ? 'nothing' : findMissing(rows, hasBookingsErrored),
    totalItems,
  };
}
