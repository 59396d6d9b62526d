/*
 * Runs the paginated list hook against a simulated phone and server. Bookings reach the store
 * either through an account sign-in or by hand, as for a guest. Each test renders the hook with
 * `showList` and steps it with `load`, which returns once the hook is idle. Faults set on the
 * server drop or hold the account listing, to show what the hook does with a late or failed
 * response.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { addManualBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import { signOut } from '@/data/customer/logoutUser';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { manyBookings } from '../../../../simulator/samples/manyBookings';
import { aPhone } from '../../../../tests/aPhone';
import { usePaginatedBookings } from './usePaginatedBookings';

const phone = aPhone();

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={phone.store}>{children}</Provider>
);

/**
 * The hook lists an account only if `user.account` is in the store, so this has to be awaited
 * before the first load.
 */
async function signIn({ email }: { email: string }) {
  await logIn({ email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
}

const addByHand = (count: number) =>
  manyBookings('HND', count, 1, sampleCustomers.tier2).forEach(details =>
    phone.store.dispatch(
      addManualBooking({ pnr: details.reference, lastName: 'Verhaege', details }),
    ),
  );

/** Counts failures like the screen, which shows a toast for each. */
function showList() {
  const onFailure = jest.fn();
  const { result } = renderHook(
    () => {
      const list = usePaginatedBookings(SearchType.UPCOMING_BOOKINGS);
      // Runs again only when the flag changes. Two failures in a row still count twice, because
      // `hasBookingsErrored` is false while the hook is listing.
      useEffect(() => {
        if (list.hasBookingsErrored) onFailure();
      }, [list.hasBookingsErrored]);
      return list;
    },
    { wrapper },
  );
  return { list: result, onFailure };
}

type List = ReturnType<typeof showList>['list'];

/** Lets the hook render while it waits. */
async function load(list: List, what: 'loadFirstPage' | 'loadMore') {
  // Started inside `act` but not awaited there, so that the loading state is rendered first.
  let loading = Promise.resolve();
  act(() => {
    loading = list.current[what]();
  });
  // The hook doesn't await the request for details, so its promise can settle before they arrive.
  // `isLoading` covers both.
  await waitFor(() => expect(list.current.isLoading).toBe(false));
  // `loadMore` sets the new page after its last await, and `act` applies that before the test goes
  // on.
  await act(() => loading);
}

test('an account loads ten bookings at a time, until all are there', async () => {
  await signIn(sampleCustomers.tier1);
  const { list } = showList();

  await load(list, 'loadFirstPage');
  expect(list.current.hasNextPage).toBe(true);
  expect(list.current.bookings).toHaveLength(10);

  await load(list, 'loadMore');
  // Page 2 shows up to 20 rows, so the account must have between 11 and 20 bookings.
  expect(list.current.hasNextPage).toBe(false);
  expect(list.current.bookings.length).toBeGreaterThan(10);
  expect(list.current.bookings.every(({ details }) => details)).toBe(true);
});

test('a guest sees the stored bookings at once, and only their details are requested', async () => {
  addByHand(12);
  const { list } = showList();
  // Without an account the total stays 0, so the next page follows from the 12 stored rows alone:
  // 12 > 10.
  expect(list.current).toMatchObject({ hasNextPage: true, totalItems: 0 });
  expect(list.current.bookings).toHaveLength(10);

  await load(list, 'loadMore');
  expect(list.current.hasNextPage).toBe(false);
  expect(list.current.bookings).toHaveLength(12);
  // Page 2 holds bookings 11 and 12, hence two requests. An account listing would appear here too.
  expect(await phone.server.getRequests()).toEqual(['bookingLogin', 'bookingLogin']);
});

test('each failed load is reported once, even if the details arrive', async () => {
  await signIn(sampleCustomers.tier1);
  const { list, onFailure } = showList();
  await phone.server.change({
    faults: [{ service: 'identity', operation: 'identityBookings', kind: 'drop' }],
  });

  await load(list, 'loadFirstPage');
  expect(onFailure).toHaveBeenCalledTimes(1);
  await load(list, 'loadFirstPage');
  expect(onFailure).toHaveBeenCalledTimes(2);

  await phone.server.change({ faults: [] });
  await load(list, 'loadFirstPage');
  expect(list.current.hasBookingsErrored).toBe(false);
  expect(onFailure).toHaveBeenCalledTimes(2);
});

test('a response after the sign-out changes nothing', async () => {
  await signIn(sampleCustomers.tier1);
  const { list, onFailure } = showList();
  await load(list, 'loadFirstPage');
  await phone.server.change({
    faults: [{ service: 'identity', operation: 'identityBookings', kind: 'hold' }],
  });

  // `load` can't be used here, since it waits for an idle hook while the response is held.
  let loadingMore = Promise.resolve();
  act(() => {
    loadingMore = list.current.loadMore();
  });
  // The request has to be under way before the sign-out, or there would be no late response to
  // ignore.
  await phone.server.waitForHeld();
  await act(() => phone.store.dispatch(signOut()));
  await phone.server.letGo();
  await act(() => loadingMore);

  await waitFor(() => expect(list.current.isLoading).toBe(false));
  // A total of 0 shows that the late listing was dropped, and page 1 that `loadMore` didn't
  // advance.
  expect(list.current).toMatchObject({ page: 1, totalItems: 0, bookings: [], hasNextPage: false });
  expect(onFailure).not.toHaveBeenCalled();
});
