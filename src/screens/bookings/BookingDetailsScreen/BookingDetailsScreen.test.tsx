/*
 * Checks the details screen against a simulated phone and server: what it shows for unknown,
 * incomplete, damaged, removed and changed bookings, and where its buttons lead. A case usually
 * puts a booking in the store with keep, opens the screen with open, and then follows the screens
 * the phone has shown. Where a reload matters, the stored locale is set to 'old', so that the
 * server's 'uk-en' reveals that fresh data has arrived.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import {
  BookingDetailsScreen,
  MYBScreen,
  TicketsScreen,
  YourBookingsScreen,
} from '@/core/navigation/names';
import { mergeOptions, pop, push } from '@/core/navigation/navigator';
import type { ScreenComponentProps, ScreenShown } from '@/core/navigation/navigator';
import { getTabs, TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { accountListing } from '@/data/bookings/actions';
import { addManualBooking, addTicketsToBooking, removeBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import type { Booking } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { hours } from '../../../../simulator/samples/durations';
import { drawTickets } from '../../../../simulator/samples/tickets';
import { aPhone } from '../../../../tests/aPhone';

const { UPCOMING_BOOKINGS } = SearchType;
const lastName = 'Whitcombe';

const phone = aPhone();

/**
 * Takes the pnr from the details, so the key in the store and the reference inside the booking
 * can't differ.
 */
const keep = (details: Booking) =>
  phone.store.dispatch(addManualBooking({ pnr: details.reference, lastName, details }));

/**
 * Acts out a finished account listing without a request. The booking is then known by pnr and
 * surname only, which is the state between the list and its details.
 */
const listWithoutDetails = (pnr: string) =>
  phone.store.dispatch(
    accountListing.fulfilled(
      { searchType: UPCOMING_BOOKINGS, bookings: [{ pnr, lastName }], totalItems: 1 },
      { searchType: UPCOMING_BOOKINGS },
    ),
  );

/**
 * Pushes onto the bookings stack with its tab in front, so leaving the screen ends at the lists,
 * where several cases expect to arrive.
 */
async function open(pnr: string) {
  await phone.show(getTabs());
  await act(async () =>
    mergeOptions(YourBookingsScreen, { bottomTabs: { currentTabIndex: TAB_YOUR_BOOKINGS } }),
  );
  const passProps = { pnr, searchType: UPCOMING_BOOKINGS };
  await act(() => push(YourBookingsScreen, { name: BookingDetailsScreen, passProps }));
}

const press = (id: string) => act(async () => fireEvent.press(screen.getByTestId(id)));
/**
 * Compares only the screen shown last, and waits because moves take time to finish.
 */
const seeScreen = (name: string) =>
  waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(name));

/**
 * Waiting first is what makes the cast below it sound: by then a screen has been shown. The
 * componentId is added to the props so that a case can close the page with pop.
 */
async function findManageBookingPage() {
  await seeScreen(MYBScreen);
  const { componentId, passProps } = phone.shown.at(-1) as ScreenShown;
  return { ...(passProps as ScreenComponentProps<'MYBScreen'>), componentId };
}

test('an unknown booking shows an error that leads back to the lists', async () => {
  await open('NOBODY');
  expect(screen.getByText('Sorry, something went wrong. Please try again later.')).toBeTruthy();
  await press('button-action-corvanta-error-cta');
  await seeScreen(YourBookingsScreen);
});

test('a booking without trains opens the operator’s page instead of its details', async () => {
  keep(sampleBookings.hotelOnly());
  await open('HTLN05');
  const page = await findManageBookingPage();
  expect(page).toMatchObject({ pnr: 'HTLN05', lastName });
  expect(page.url).toMatch(/HTLN05.*Whitcombe/);
  // Closing the operator's page must lead to the lists and not to a details screen with nothing to
  // show.
  await act(() => pop(page.componentId));
  await seeScreen(YourBookingsScreen);
});

test('while the details load the traveller can leave, and they show as soon as they arrive', async () => {
  await open('NWTC42');
  // Listed only after the screen is open, so the same screen goes from an unknown booking to one
  // that is still loading, and then to its details.
  await act(async () => listWithoutDetails('NWTC42'));
  expect(screen.getByTestId('corvantaLoader')).toBeTruthy();
  expect(screen.getByTestId('back-chevron')).toBeTruthy();

  await act(async () => keep(sampleBookings.oneWay()));
  expect(screen.getByText('You’re almost ready to go…')).toBeTruthy();
  await press('back-chevron');
  await seeScreen(YourBookingsScreen);
});

test('a booking that is removed elsewhere closes its screen', async () => {
  keep(sampleBookings.oneWay());
  await open('NWTC42');
  const removed = { pnr: 'NWTC42', searchType: UPCOMING_BOOKINGS };
  await act(async () => phone.store.dispatch(removeBooking(removed)));
  await seeScreen(YourBookingsScreen);
  // Unlike a booking that was never known, a removed one must close the screen without an error.
  expect(screen.queryByTestId('corvanta-error')).toBeNull();
});

test('a booking that was changed elsewhere is loaded on the return, not only the next trip', async () => {
  // Set before anything is opened, since the listeners that are called below are recorded as they
  // subscribe.
  const listen = jest.spyOn(AppState, 'addEventListener');
  keep(sampleBookings.oneWay());
  const details = { ...sampleBookings.return(), locale: 'old' };
  keep(details);
  await open('RTNP61');
  const readLocale = () =>
    phone.store.getState().bookingsVireo.upcoming.bookings.RTNP61?.details?.locale;
  // The list below has loaded it too.
  await waitFor(() => expect(readLocale()).toBe('uk-en'));
  // Puts the old details back after the first load. Without this, 'uk-en' would already be in the
  // store and the last check would pass without a reload.
  await act(async () => keep(details));
  expect(readLocale()).toBe('old');

  // The second argument of addEventListener is the listener; calling each with 'active' imitates
  // the return to the app.
  await act(async () => listen.mock.calls.forEach(([, tell]) => tell('active')));
  await waitFor(() => expect(readLocale()).toBe('uk-en'));
});

test('a booking that can’t be shown is reported with its reference, never with a name', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  // A refresh would mend it.
  await phone.server.change({ faults: [{ kind: 'drop', service: 'gateway' }] });
  // The cast gets a value past the type check that the screen can't work with, so that showing it
  // fails.
  keep({ ...sampleBookings.oneWay(), tickets: 'damaged' as never });
  await open('NWTC42');
  expect(screen.getByTestId('corvanta-error')).toBeTruthy();

  const findReport = async () =>
    (await phone.server.getRecords()).findLast(({ service }) => service === 'crashReports');
  // Until a report has arrived there is no string to search, which fails the check and makes
  // waitFor try again.
  await waitFor(async () => expect(JSON.stringify(await findReport())).toContain('bookingScreen'));
  const report = JSON.stringify(await findReport());
  expect(report).toContain('NWTC42');
  expect(report).not.toContain(lastName);
});

test('neither the booking nor the home tab offers tickets that only who stays at home could have', async () => {
  // Two passengers share a train that leaves in five hours. The first has a cancelled product, and
  // the second still travels but is only partly captured. Complete details of the one who stays at
  // home must not bring up the tickets.
  const outbound = [aLeg({ departsIn: hours(5), products: [{ isCancelled: true }, {}] })];
  const passengers = [{}, { detailsCaptured: 'PARTIAL' as const }];
  keep(aBooking({ reference: 'LCLB31', passengers, outbound }));
  await open('LCLB31');
  // The home tab lies behind the bookings tab, so a plain query would miss its elements and the
  // check for a missing footer would prove nothing.
  const onBothTabs = { includeHiddenElements: true };
  expect(screen.getByTestId('trip-info-header', onBothTabs)).toBeTruthy();
  expect(screen.getByTestId('button-action-manageBooking')).toBeTruthy();
  expect(screen.queryByTestId('trip-info-footer', onBothTabs)).toBeNull();
  expect(screen.queryByTestId('downloadTickets')).toBeNull();
});

test('stored tickets can be opened from their card, each on its own train', async () => {
  const details = sampleBookings.return();
  keep(details);
  await open('RTNP61');
  expect(screen.getByTestId('downloadTickets')).toBeTruthy();

  // Once tickets are stored, the download button gives way to one that opens them. The props then
  // have to name the outbound direction and its first leg.
  const tickets = await drawTickets(details);
  await act(async () => phone.store.dispatch(addTicketsToBooking({ pnr: 'RTNP61', tickets })));
  expect(screen.queryByTestId('downloadTickets')).toBeNull();
  await press('button-action-view-tickets');
  await seeScreen(TicketsScreen);
  expect(phone.shown.at(-1)?.passProps).toMatchObject({
    pnr: 'RTNP61',
    direction: 'outbound',
    genericLeg: details.outbound[0],
  });
});

test('after a change on the operator’s page the booking is loaded again, and the toast says what changed', async () => {
  keep({ ...sampleBookings.oneWay(), locale: 'old' });
  await open('NWTC42');
  await press('button-action-viewSeats');
  const { componentId, url, handlePostMessage } = await findManageBookingPage();
  expect(url).toMatch(/NWTC42.*outbound|outbound.*NWTC42/);

  // Holds the reload open, so that the overlay can be seen before the answer arrives. Waiting for
  // the held request before letting go makes sure that there is one to release.
  await phone.server.change({ faults: [{ kind: 'hold', service: 'gateway' }] });
  // The page closes itself before it reports.
  await act(() => pop(componentId));
  await act(async () => handlePostMessage?.(POST_MESSAGE_TYPES.changeSeatsSuccess));
  expect(screen.getByTestId('corvantaLoader-overlay')).toBeTruthy();
  await phone.server.waitForHeld();
  await act(() => phone.server.letGo());

  await screen.findByText("Success – you've updated your seats.");
  expect(screen.queryByTestId('corvantaLoader-overlay')).toBeNull();
  // The toast alone would not prove a reload; the locale has to have changed from 'old' as well.
  expect(phone.store.getState().bookingsVireo.upcoming.bookings.NWTC42?.details?.locale).toBe(
    'uk-en',
  );
});
