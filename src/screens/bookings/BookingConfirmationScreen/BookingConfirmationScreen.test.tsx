/*
 * Plays the end of a purchase on a simulated phone and server, from the first load of the booking
 * to the screens its buttons open. Most cases go through pay, which pushes the screen onto a tab.
 * Server faults are set before the screen opens, because its first request goes out as soon as it
 * mounts. The results are read from the text on screen, from the store and from the screen opened
 * last.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import {
  BookingConfirmationScreen,
  BookingDetailsScreen,
  BookingMagnetScreen,
  MYBScreen,
  TicketsScreen,
  YourBookingsScreen,
} from '@/core/navigation/names';
import { mergeOptions, pop, push } from '@/core/navigation/navigator';
import { getTabs, TAB_BOOK, TAB_YOUR_BOOKINGS } from '@/core/navigation/tabs';
import { addManualBooking } from '@/data/bookings/slice';
import { updateUser } from '@/data/customer/actions';
import { network } from '@/platform/network';

import { aBooking } from '../../../../simulator/samples/aBooking';
import { sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

const bought = { pnr: 'WHLC38', lastName: 'Carvalho', email: 'nora@example.com' };

/**
 * Shows the tabs first, since the push needs a stack to land on. The tab that is selected and the
 * stack that is pushed to come as a pair, so that the screen lies on the visible tab.
 */
async function pay(
  passProps: typeof bought & { isPaymentPending?: boolean } = bought,
  [tab, currentTabIndex]: readonly [string, number] = [BookingMagnetScreen, TAB_BOOK],
) {
  await phone.show(getTabs());
  await act(async () => {
    mergeOptions(tab, { bottomTabs: { currentTabIndex } });
    await push(tab, { name: BookingConfirmationScreen, passProps });
  });
}

/** Already on the phone, with complete passenger information. */
function storeCompleteBooking() {
  // With details in the store the screen is ready at once and requests nothing. The empty
  // travelDocumentsRequired keeps NextSteps from showing the card that asks for passenger
  // information, which would hide the tickets and seats buttons.
  const booking = { ...bought, pnr: 'QWERTY' };
  const details = aBooking({ reference: 'QWERTY', passengers: [{ travelDocumentsRequired: [] }] });
  phone.store.dispatch(addManualBooking({ ...booking, details }));
  return booking;
}

const getStored = () => phone.store.getState().bookingsVireo.upcoming.bookings.WHLC38;
const openedLast = () => phone.shown.at(-1);

test.each([
  [BookingMagnetScreen, TAB_BOOK],
  [YourBookingsScreen, TAB_YOUR_BOOKINGS],
] as const)('a new booking is stored and leads to its details, bought on %s', async (...tab) => {
  await pay(bought, tab);
  await screen.findByText('Payment accepted');
  expect(screen.getByText('nora@example.com')).toBeTruthy();
  expect(getStored()).toMatchObject({ type: 'MANUAL', lastName: 'Carvalho' });

  fireEvent.press(screen.getByTestId('button-action-go-to-booking'));
  // Moves run one after another, so this waits for all that the press has asked for.
  await act(() => pop('nobody'));
  await waitFor(() => expect(openedLast()?.componentName).toBe(BookingDetailsScreen));
});

test('tickets open on the bookings tab', async () => {
  await pay(storeCompleteBooking());
  fireEvent.press(screen.getByTestId('button-action-download-tickets'));
  await waitFor(() => expect(openedLast()?.componentName).toBe(TicketsScreen));
});

test('only changed seats are shown as confirmed', async () => {
  await pay(storeCompleteBooking());
  fireEvent.press(await screen.findByText('View or change seats'));
  await waitFor(() => expect(openedLast()?.componentName).toBe(MYBScreen));
  const tell = openedLast()?.passProps.handlePostMessage as (type: string) => void;

  // A report of another kind must leave the seats unconfirmed; only the second one may change the
  // heading.
  act(() => tell('CANCELLATION_SUCCESS'));
  expect(screen.queryByText('Your seats are confirmed')).toBeNull();
  act(() => tell('CHANGE_SEATS_SUCCESS'));
  // The operator's page still lies on top, so the confirmation screen has to be searched as a
  // hidden element.
  expect(
    screen.getByText('Your seats are confirmed', { includeHiddenElements: true }),
  ).toBeTruthy();
});

/** It is asked for until it comes, also after the screen has closed. */
async function seeItStored() {
  // Proves that the failed tries stored nothing, so what appears after the faults are lifted comes
  // from a later try. The long timeout leaves room for the pauses between tries.
  expect(getStored()).toBeUndefined();
  await phone.server.change({ faults: [] });
  await waitFor(() => expect(getStored()).toMatchObject({ type: 'MANUAL' }), { timeout: 25_000 });
}

test('a booking that couldn’t be fetched is stored as soon as the network is back', async () => {
  // Must be set before the screen opens: the spy records the listeners as they subscribe, and the
  // test calls them by hand later.
  const followNetwork = jest.spyOn(network, 'onChange');
  await phone.server.change({ faults: [{ kind: 'drop', operation: 'bookingLogin' }] });
  await pay();
  await screen.findByText(/Your booking is confirmed but our systems/);
  await phone.server.change({ faults: [] });
  await act(async () => followNetwork.mock.calls.forEach(([listener]) => listener(false)));
  await screen.findByTestId('button-action-go-to-booking');
  expect(getStored()).toBeDefined();
});

test('if the booking can’t be fetched, the traveller reads that it was made, can leave, and has it later', async () => {
  await phone.server.change({ faults: [{ kind: 'drop', service: 'gateway' }] });
  await pay();
  await screen.findByText(/Your booking is confirmed but our systems/);
  expect(screen.getByText('WHLC38')).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  await waitFor(() => expect(openedLast()?.componentName).toBe(BookingMagnetScreen));
  await seeItStored();
});

test('whoever is signed out while the booking loads can leave too', async () => {
  const signIn = (data: typeof sampleCustomers.tier1 | null) =>
    act(async () => phone.store.dispatch(updateUser({ data })));
  await signIn(sampleCustomers.tier1);
  await phone.server.change({ faults: [{ kind: 'hold', operation: 'bookingLogin' }] });
  // Here the screen is the root of its own stack, without tabs below it.
  await phone.show({ stack: [{ name: BookingConfirmationScreen, passProps: bought }] });
  await phone.server.waitForHeld();
  // The buyer changes while the answer is held. storeBooking then finds that the customer id no
  // longer matches and returns without storing or failing. The loader must still give way to the
  // Done button, which is why the hook marks the end of a try in its finally block.
  await signIn(null);
  await act(() => phone.server.letGo());
  expect(await screen.findByRole('button', { name: 'Done' })).toBeVisible();
});

test('nothing is called paid or confirmed before the bank has confirmed the payment', async () => {
  // Keeps the booking from loading, so that the fallback text is shown, which has its own wording
  // for a pending payment.
  await phone.server.change({ faults: [{ kind: 'drop', service: 'gateway' }] });
  await pay({ ...bought, isPaymentPending: true });
  await screen.findByText('Your booking is confirmed once you get our email.');
  expect(screen.getByText('We’ve received your booking')).toBeVisible();
  expect(
    screen.queryByText(/Payment accepted|Your booking is confirmed but|We’ve sent/),
  ).toBeNull();
  await seeItStored();
});
