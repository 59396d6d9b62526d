/*
 * Runs the home tab on a simulated phone and checks what the traveller sees and which requests
 * reach the phone's server. The tests share one phone. Trips and faults are put in place before
 * the screen is shown, because it starts asking as soon as it appears.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { DashboardScreen, FindBookingScreen } from '@/core/navigation/names';
import { getTabs } from '@/core/navigation/tabs';
import { setLocale } from '@/core/store/actions/setLocale';
import { addManualBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import { fetchAccountBookings, fetchPaginatedBookingsDetails } from '@/data/bookings/thunks';
import { updateUser } from '@/data/customer/actions';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';
import { openPushLink } from '@/platform/push/links';
import { untilPainted } from '@/platform/quietMoment';

import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { drawTickets } from '../../../../simulator/samples/tickets';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

test('requests the current trip once, however many events happen at the same time, and again with a pressed notification', async () => {
  const details = aBooking();
  phone.store.dispatch(addManualBooking({ pnr: 'NWTC42', lastName: 'Whitcombe', details }));
  await phone.show({ stack: [{ name: DashboardScreen }] });
  // Counts by operation name, so other requests of the home tab don't disturb the number.
  const countRequests = async () =>
    (await phone.server.getRequests()).filter(name => name === 'bookingLogin').length;
  // The wait proves that a request went out, and the painted frame after it gives a second one,
  // which the refresh would hold back until then, time to show up. Without that pause the exact
  // count of 1 could be read too early.
  await waitFor(async () => expect(await countRequests()).toBeGreaterThan(0));
  await act(untilPainted);
  expect(await countRequests()).toBe(1);

  // The link leads to a screen that has nothing to do with the trip, yet it sets off the refresh,
  // which takes the count from 1 to 2.
  await act(async () => openPushLink('corvanta://dl/navigate/push/TermsAndConditionsScreen'));
  await waitFor(async () => expect(await countRequests()).toBe(2));
});

test('a trip that couldn’t be loaded after the sign-in comes with the next look at the tab', async () => {
  await logIn({ email: sampleCustomers.oneTrip.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  // The fault has to be in place before the two fetches, and it is lifted again before the tab
  // appears, so that the tab's own refresh can load what failed.
  await phone.server.change({ faults: [{ operation: 'bookingLogin', kind: 'drop' }] });
  const upcoming = { searchType: SearchType.UPCOMING_BOOKINGS };
  await phone.store.dispatch(fetchAccountBookings(upcoming));
  await phone.store.dispatch(fetchPaginatedBookingsDetails(upcoming));
  await phone.server.change({ faults: [] });

  await phone.show({ stack: [{ name: DashboardScreen }] });
  expect(await screen.findByText('Your next trip')).toBeTruthy();
});

test('a station and a code that are newer than the app hide neither the name nor the ticket', async () => {
  // The station is meant to be unknown to the app's table, so its name has to come from the
  // booking itself. The cast to never lets a passenger code through that the type doesn't list.
  const details = aBooking({
    reference: 'LCLB31',
    outbound: [aLeg({ to: { uic: '8700099', name: 'Nantes', countryCode: 'FR' } })],
    passengers: [{ detailsCaptured: 'NEW_CODE' as never }],
    tickets: await drawTickets(aBooking()),
  });
  phone.store.dispatch(addManualBooking({ pnr: 'LCLB31', lastName: 'Whitcombe', details }));
  await phone.show({ stack: [{ name: DashboardScreen }] });
  const destination = await screen.findByText('Nantes');
  expect(screen.getByText('View tickets')).toBeTruthy();
  expect(screen.getByText('Add passenger information')).toBeTruthy();
  fireEvent.press(destination);
  expect(await screen.findByText('View your tickets')).toBeTruthy();
});

test('a sign-in closes the screens opened above the home tab', async () => {
  await phone.show(getTabs());
  fireEvent.press(screen.getByText('Enter a booking reference'));
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(FindBookingScreen));

  // The void drops the result of the dispatch, so act gets a callback that returns nothing and
  // stays synchronous.
  act(() => void phone.store.dispatch(updateUser({ data: sampleCustomers.tier1 })));
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(DashboardScreen));
  expect(screen.queryByText('Log in')).toBeNull();
});

test('the travel ideas are in the language of the market as soon as it changes', async () => {
  await phone.show({ stack: [{ name: DashboardScreen }] });
  await screen.findByText('Login / Register');
  // The French text is read with getByText right after the dispatch, not awaited with findByText,
  // so a switch that comes late fails the test.
  await act(async () => phone.store.dispatch(setLocale('fr-fr')));
  expect(screen.getByText('Connexion / inscription')).toBeTruthy();
});
