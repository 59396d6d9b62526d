/*
 * Checks which open screens close when the customer in the store changes. Each test builds up
 * stacks of screens under ids of its own, dispatches `updateUser` with another customer or null,
 * and then looks at what is still open. Closing follows the dispatch with a delay, so the first
 * check after it waits.
 */
import { act, waitFor } from '@testing-library/react-native';

import { addManualBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import { updateUser } from '@/data/customer/actions';
import { logIn, logout } from '@/data/identity';

import { sampleBookings } from '../../../simulator/samples/bookings';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { aPhone } from '../../../tests/aPhone';
import {
  BookingMagnetScreen,
  DashboardScreen,
  LFFScreen,
  LoginScreen,
  PersonalInformationScreen,
  SavedCardsScreen,
  TicketsScreen,
  YourDetailsScreen,
} from './names';
import { isOpen, mergeOptions, push, showModal } from './navigator';
import { getTabs, TAB_BOOK } from './tabs';

const { tier1, tier2 } = sampleCustomers;
const phone = aPhone();
// The sign-in outlives a test's screens, so it is ended here before the next test starts as a
// guest.
afterEach(logout);

test.each([
  ['after a sign-out', null],
  ['when somebody else signs in', tier2],
])('a customer’s own screens close everywhere %s, but not the shop', async (_, next) => {
  await logIn({ email: tier1.email, password: SAMPLE_PASSWORD });
  phone.store.dispatch(updateUser({ data: tier1 }));
  await phone.show(getTabs());
  await act(async () =>
    mergeOptions(BookingMagnetScreen, { bottomTabs: { currentTabIndex: TAB_BOOK } }),
  );
  // The customer's own screen lies beneath the shop, so it has to be taken out from the middle of
  // the stack. The modal on top consists of such screens alone and has to go as a whole.
  await act(() => push(BookingMagnetScreen, { name: PersonalInformationScreen, id: 'details' }));
  await act(() => push(BookingMagnetScreen, { name: LFFScreen, id: 'shop' }));
  await act(() => showModal({ stack: [{ name: YourDetailsScreen }, { name: SavedCardsScreen }] }));
  expect(isOpen('details')).toBe(true);

  await act(async () => phone.store.dispatch(updateUser({ data: next })));
  await waitFor(() => expect(phone.shown.at(-1)?.componentId).toBe('shop'));
  expect(isOpen('details')).toBe(false);
});

test('a sign-in only closes what guests need, and a sign-out all but a ticket that stays valid', async () => {
  const details = sampleBookings.oneWay();
  const pnr = details.reference;
  phone.store.dispatch(addManualBooking({ pnr, lastName: '', details }));
  await phone.show(getTabs());
  await act(() => push(DashboardScreen, { name: LFFScreen, id: 'purchase' }));
  await act(() => push(DashboardScreen, { name: LoginScreen, id: 'login' }));
  const passProps = { pnr, searchType: SearchType.UPCOMING_BOOKINGS };
  await act(() => push(DashboardScreen, { name: TicketsScreen, id: 'ticket', passProps }));

  await logIn({ email: tier1.email, password: SAMPLE_PASSWORD });
  await act(async () => phone.store.dispatch(updateUser({ data: tier1 })));
  // The login screen closes although the ticket covers it.
  await waitFor(() => expect(isOpen('login')).toBe(false));
  expect(isOpen('purchase')).toBe(true);

  await act(async () => phone.store.dispatch(updateUser({ data: null })));
  // The same kind of screen outlasts the sign-out in the test above, where it was opened from the
  // booking tab and not from the dashboard.
  await waitFor(() => expect(isOpen('purchase')).toBe(false));
  expect(phone.shown.at(-1)?.componentId).toBe('ticket');
});
