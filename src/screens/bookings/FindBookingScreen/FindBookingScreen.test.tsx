/*
 * Runs the search for a booking on a simulated phone, from typing in the two fields to what the
 * store and the navigation hold afterwards. `aPhone` supplies the store, the server and the list
 * of shown screens, and each test starts with the search screen alone in the stack. `search` fills
 * in the form and presses the button, after which the tests look at messages, at the upcoming
 * bookings or at the screen on top.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { FindBookingScreen, MYBScreen } from '@/core/navigation/names';
import { updateConnectionStatus } from '@/core/store/slices/connection/slice';
import { addManualBooking } from '@/data/bookings/slice';
import { BookingType } from '@/data/bookings/state';

import { sampleBookings } from '../../../../simulator/samples/bookings';
import { aPhone } from '../../../../tests/aPhone';

const REFERENCE_MESSAGE = 'Your booking reference will be 6 characters';
const NAME_MESSAGE = 'Please let us know the last name on the booking';

const phone = aPhone();
beforeEach(() => phone.show({ stack: [{ name: FindBookingScreen }] }));

/**
 * The press sits in an async act, so that updates from the validation and the request get a chance
 * to be applied before the test goes on. What may take longer is awaited with findBy or waitFor.
 */
async function search(pnr: string, lastName: string) {
  fireEvent.changeText(screen.getByTestId('input-pnr'), pnr);
  fireEvent.changeText(screen.getByTestId('input-lastName'), lastName);
  await act(async () => fireEvent.press(screen.getByTestId('button-action-findBooking-save')));
}

const getUpcoming = () => phone.store.getState().bookingsVireo.upcoming.bookings;

test('an invalid form isn’t sent', async () => {
  // "ab-123" has exactly six characters, so it is the hyphen that is refused and not the length.
  // The three spaces are trimmed to an empty surname.
  await search('ab-123', '   ');
  expect(await screen.findByText(REFERENCE_MESSAGE)).toBeTruthy();
  expect(screen.getByText(NAME_MESSAGE)).toBeTruthy();
});

test('a wrong surname is refused, the right one adds the booking in capitals', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const { reference } = sampleBookings.oneWay();
  await search(reference, 'Nobody');
  const refusal = await screen.findByText(/could not retrieve your booking/);
  expect(announce).toHaveBeenLastCalledWith(refusal.props.children);
  expect(getUpcoming()).toEqual({});

  // A reference such as ABCDEF is typed as " abc DEF ". The schema takes out the spaces, and
  // findBooking makes the capitals under which the booking is then found in the store.
  const [start, end] = [reference.slice(0, 3), reference.slice(3)];
  await search(` ${start.toLowerCase()} ${end} `, 'Whitcombe');
  expect(await screen.findByText('Booking added')).toBeTruthy();
  expect(getUpcoming()[reference]).toMatchObject({
    lastName: 'Whitcombe',
    type: BookingType.MANUAL,
    details: { reference },
  });
});

test('without a network the reference isn’t blamed', async () => {
  await phone.server.change({ offline: true });
  act(() => void phone.store.dispatch(updateConnectionStatus(false)));
  await search(sampleBookings.oneWay().reference, 'Whitcombe');
  expect(await screen.findByText(/check your network connection/)).toBeTruthy();
  expect(screen.queryByText(/could not retrieve your booking/)).toBeNull();
});

test('a past trip opens on the operator’s page and isn’t stored', async () => {
  // Departure and arrival both lie in the past. If only the departure did, the booking would be
  // stored as usual.
  const { reference } = sampleBookings.arrivedAnHourAgo();
  await search(reference, 'Whitcombe');
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(MYBScreen));
  expect(phone.shown.at(-1)?.passProps).toMatchObject({ pnr: reference, lastName: 'Whitcombe' });
  expect(getUpcoming()).toEqual({});
});

test('a partial response doesn’t replace a booking that is already stored', async () => {
  const details = sampleBookings.oneWay();
  const { reference } = details;
  phone.store.dispatch(addManualBooking({ pnr: reference, lastName: 'Whitcombe', details }));
  const stored = getUpcoming()[reference];

  // A booking without legs or passengers comes together with an error, which is the case in which
  // findBooking falls back on the stored details.
  const bookingLogin = { booking: { ...details, outbound: null, passengers: null } };
  const body = JSON.stringify({ data: { bookingLogin }, errors: [{ message: 'x' }] });
  await phone.server.change({
    faults: [{ kind: 'answer', operation: 'bookingLogin', answer: { body } }],
  });
  await search(reference, 'Whitcombe');
  expect(await screen.findByText('Booking added')).toBeTruthy();
  // toBe compares identity, so even an equal copy written in its place would fail.
  expect(getUpcoming()[reference]).toBe(stored);
});
