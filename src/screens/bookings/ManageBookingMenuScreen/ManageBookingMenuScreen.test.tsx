/*
 * Runs the menu on a simulated phone with its store, tabs and navigation, while alerts and
 * external links are mocked. A test stores a booking and opens its menu with open, taps a row with
 * press, and then looks at the screens shown, the store or the arguments that the mocks received.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import {
  BookingRemovedConfirmationScreen,
  DashboardScreen,
  LiveTrainTimesScreen,
  ManageBookingMenuScreen,
  MYBScreen,
  YourBookingsScreen,
} from '@/core/navigation/names';
import { isVisible, pop, push, pushOnTop } from '@/core/navigation/navigator';
import { getTabs } from '@/core/navigation/tabs';
import { openExternalLink } from '@/core/services/links';
import { addManualBooking, moveUpcomingToPast } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import type { Booking } from '@/data/bookings/state';
import { showAlert } from '@/platform/alerts';

import { aBooking } from '../../../../simulator/samples/aBooking';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { aPhone } from '../../../../tests/aPhone';

// No dialog appears here. The tests take the buttons from the mock's third argument and call
// onPress themselves.
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('@/core/services/links', () => ({ openExternalLink: jest.fn() }));

const phone = aPhone();

/**
 * The booking must be in the store before the menu opens, because the menu receives just the
 * reference and looks the rest up. The menu is told that the booking is an upcoming one, whatever
 * happens to it later.
 */
async function open(details: Booking, lastName = 'Whitcombe') {
  const pnr = details.reference;
  phone.store.dispatch(addManualBooking({ pnr, lastName, details }));
  await phone.show(getTabs());
  const passProps = { pnr, lastName, searchType: SearchType.UPCOMING_BOOKINGS };
  await act(() => push(DashboardScreen, { name: ManageBookingMenuScreen, passProps }));
}

/**
 * The callback is async so that act also waits for promises that the press sets off.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('menuitem', { name })));

// Each case names a booking, the row to press and a pattern for the address. A booking without a
// locale falls back to the app's market, here uk-en. A passenger without an id leaves a gap, as in
// 1,,3, so the others keep their numbers. Without payments the placeholder for the refund method
// stays in the address.
test.each([
  [
    'one traveller',
    aBooking({ locale: 'be-fr' }),
    'Cancel journey',
    /be-fr.*\/refund\?.*language=fr&method=CC&passengers=1$/,
  ],
  [
    'three travellers',
    aBooking({ passengers: [{}, {}, {}], locale: null }),
    'Cancel journey',
    /uk-en.*\/refund\/passengers\?.*passengers=1,2,3$/,
  ],
  [
    'three travellers, one without an id,',
    aBooking({ passengers: [{}, { id: null as never }, {}] }),
    'Cancel journey',
    /passengers=1,,3$/,
  ],
  [
    'a booking without payments',
    aBooking({ payments: [] }),
    'Cancel journey',
    /method={refundMethod}/,
  ],
  ['one traveller', aBooking(), 'Change journey', /\/exchange\?surname=De%20Wit-O'Hara&/],
  ['two travellers', aBooking({ passengers: [{}, {}] }), 'Change journey', /exchange\/passengers/],
])('for %s the page of the booking’s own market opens', async (_, booking, row, address) => {
  // This surname has a space, an apostrophe and a hyphen. The exchange case shows that the space
  // becomes %20 and the other two stay as they are.
  await open(booking, "De Wit-O'Hara");
  await press(row);
  expect(phone.shown.at(-1)).toMatchObject({
    componentName: MYBScreen,
    passProps: { url: expect.stringMatching(address) },
  });
  // The services don't know this surname.
  await screen.findByTestId('corvanta-error');
});

test('the full details open outside, and are reported without reference and name', async () => {
  await open(sampleBookings.oneWay());
  await press('View full details');
  // The second argument is the address that opens, the third the one that is reported.
  const [type, address, reported] = jest.mocked(openExternalLink).mock.calls[0] ?? [];
  expect(type).toBe('bookingSummary.links.fullDetails');
  expect(address).toMatch(/NWTC42.*Whitcombe/);
  expect(reported).not.toMatch(/NWTC42|Whitcombe/);
});

test('a trip that has arrived meanwhile is removed too, after a question, and the list is next', async () => {
  await open(sampleBookings.arrivedAnHourAgo());
  // The list is on another tab, below a page that she has left open.
  await act(() => push(YourBookingsScreen, { name: LiveTrainTimesScreen }));
  // Moves the booking to the past ones while the menu is open, so the menu's searchType no longer
  // matches the list that holds it.
  await act(async () => phone.store.dispatch(moveUpcomingToPast()));
  await press('Remove booking from app');
  // Pressing the row just asks the question, so the booking is still there.
  expect(phone.store.getState().bookingsVireo.past.bookings).toHaveProperty('RRVD18');

  const buttons = jest.mocked(showAlert).mock.calls[0]?.[2];
  await act(async () => buttons?.find(({ text }) => text === 'OK')?.onPress?.());
  expect(phone.shown.at(-1)?.componentName).toBe(BookingRemovedConfirmationScreen);
  expect(phone.store.getState().bookingsVireo.past.bookings).not.toHaveProperty('RRVD18');

  await act(async () => fireEvent.press(screen.getByText('View your bookings')));
  await act(() => pop('nobody'));
  // The list is visible only if the page that lay above it has closed as well.
  expect(isVisible(YourBookingsScreen)).toBe(true);
});

test('a page that a notification opens above "booking removed" stays, and leads back to the tab', async () => {
  await open(sampleBookings.oneWay());
  await press('Remove booking from app');
  // Takes the latest question, whatever earlier tests have recorded.
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  await act(async () => buttons?.find(({ text }) => text === 'OK')?.onPress?.());

  // The id lets the checks below address this very page, not just a screen of its kind.
  await act(() => pushOnTop({ name: LiveTrainTimesScreen, id: 'opened' }));
  // Moves run one after another, so this waits for all that the screens have asked for.
  await act(() => pop('nobody'));
  // The page has to survive the closing of the menu beneath it.
  expect(isVisible('opened')).toBe(true);
  await act(() => pop('opened'));
  // Neither the menu nor the confirmation is left between the page and the tab.
  expect(isVisible(DashboardScreen)).toBe(true);
});
