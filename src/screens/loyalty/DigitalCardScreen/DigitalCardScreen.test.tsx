/*
 * Runs the digital card on a simulated phone and checks what is shown, which requests reach the
 * server and where the buttons lead. `openCard` fills the store first and then opens the card
 * above the booking screen, so that closing the card has a visible result. Most tests only put a
 * customer record in the store; the one that loads a code signs in as well, because there the
 * server has to answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import {
  DigitalCardQRCodeInfoScreen,
  DigitalCardScreen,
  FindBookingScreen,
} from '@/core/navigation/names';
import { pushOnTop } from '@/core/navigation/navigator';
import { showLoyaltyDigitalCard } from '@/core/screens/modals';
import { setDigitalCardImageBase64, updateUser } from '@/data/customer/actions';
import { logIn, logout } from '@/data/identity';
import { network } from '@/platform/network';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import type { SampleCustomerName } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();
const IMAGE = 'iVBORw0KGgo';

/**
 * The record and the picture must be stored before the card opens. A card that mounts without a
 * picture starts loading at once, which would spoil the tests that expect no request. Without a
 * name there is no customer, and the invitation appears instead.
 */
async function openCard(name?: SampleCustomerName, image?: string) {
  if (name) phone.store.dispatch(updateUser({ data: sampleCustomers[name] }));
  if (image) phone.store.dispatch(setDigitalCardImageBase64(image));
  await phone.show({ stack: [{ name: FindBookingScreen }] });
  await act(() => showLoyaltyDigitalCard(getLoyaltyColours('Tier3').backgroundColor));
  await screen.findByRole('button', { name: 'Close' });
}

const countCardRequests = async () =>
  (await phone.server.getRequests()).filter(name => name === 'customerDigitalCard').length;
const getShownName = () => phone.shown.at(-1)?.componentName;

test('a stored code shows at once and isn’t loaded again', async () => {
  await openCard('tier3', IMAGE);
  expect(screen.getByText('Amelie Doucet')).toBeOnTheScreen();
  expect(screen.getByText('308381100 40118289')).toBeOnTheScreen();
  expect(screen.getByTestId('digitalCard-code')).toHaveProp('source', {
    uri: `data:image/png;base64,${IMAGE}`,
  });
  expect(await countCardRequests()).toBe(0);
});

test('a code that couldn’t be loaded appears when the network returns to the open card', async () => {
  // The spy has to be in place before the card opens, since the test later takes the card's
  // listener from the recorded calls. The real `onChange` still runs.
  const followNetwork = jest.spyOn(network, 'onChange');
  const { email } = sampleCustomers.tier3;
  await logIn({ email, password: SAMPLE_PASSWORD });
  await phone.server.change({ faults: [{ kind: 'drop', operation: 'customerDigitalCard' }] });
  await openCard('tier3');
  // The first load was dropped, so the card is open without a code. From here on the server
  // answers again, but a new request needs a signal from the network.
  await phone.server.change({ faults: [] });
  await waitFor(async () => {
    // The first request may still have been under way.
    await act(async () => followNetwork.mock.calls.forEach(([tell]) => tell(false)));
    expect(screen.getByTestId('digitalCard-code')).toBeOnTheScreen();
  });
  logout();
});

test('the explanation has a way back to the card, and its cross closes both', async () => {
  await openCard('tier3', IMAGE);
  fireEvent.press(await screen.findByRole('link', { name: "What's this?" }));
  await screen.findByRole('heading', { name: 'Using your QR code' });
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  // Waits until the card is back on top, otherwise the second press could meet the screen that is
  // still closing.
  await waitFor(() => expect(getShownName()).toBe(DigitalCardScreen));

  fireEvent.press(await screen.findByRole('link', { name: "What's this?" }));
  await waitFor(() => expect(getShownName()).toBe(DigitalCardQRCodeInfoScreen));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(getShownName()).toBe(FindBookingScreen));
});

test('while the other loyalty system is in use, nothing is explained', async () => {
  await phone.server.change({ phone: { flags: { 'use-iclp-loyalty-system': true } } });
  await openCard('tier5', IMAGE);
  // The name proves that the card itself is there, so the absent link isn't just the result of an
  // empty screen.
  expect(screen.getByText('Priya Marwell')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText("What's this?")).not.toBeOnTheScreen());
});

// Only the member's part of the screen uses the hook that loads the code, so the invitation causes
// no request.
test('without a member the card only has its cross, and asks for nothing', async () => {
  await openCard();
  expect(screen.queryByText('Club Corvanta number')).toBeNull();
  expect(await countCardRequests()).toBe(0);
});

test('a link opens the explanation without properties, and the cross leads back', async () => {
  await phone.show({ stack: [{ name: FindBookingScreen }] });
  // No card lies beneath the explanation here and no colours are passed, so the screen must manage
  // without both, and its cross leads straight to the booking screen.
  await act(() => pushOnTop({ name: DigitalCardQRCodeInfoScreen, passProps: {} }));
  await screen.findByRole('heading', { name: 'Using your QR code' });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(getShownName()).toBe(FindBookingScreen));
});
