/*
 * Tests the two sides of the membership card as a user meets them, on a simulated phone with
 * sample customers. Most tests go through openByLink, which signs in if asked, puts a search
 * screen at the bottom of the stack and pushes the card on top. Which screen is in front is then
 * read from the last entry of phone.shown. Only the sending of analytics is mocked, so the tests
 * can check the events.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import {
  FindBookingScreen,
  LoyaltyCardInfoScreen,
  LoyaltyCardScreen,
} from '@/core/navigation/names';
import { pushOnTop, showModal } from '@/core/navigation/navigator';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { authenticateUser, logout } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import type { SampleCustomerName } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

// The rest of the module stays real, since both the screen and the tests need ANALYTICS_EVENT.
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  sendDataLayer: jest.fn(),
}));

const phone = aPhone();

// Each test starts signed out, so a member from the test before can't leak into a guest's test.
beforeEach(() => logout());

async function openByLink(
  name: typeof LoyaltyCardScreen | typeof LoyaltyCardInfoScreen,
  member?: SampleCustomerName,
) {
  if (member) {
    await authenticateUser(sampleCustomers[member].email, SAMPLE_PASSWORD);
    // The customer is loaded before the screen opens, so the card has its tier from the first
    // render.
    await refetchCustomer();
  }
  // The screen underneath gives the card something to go back to.
  await phone.show({ stack: [{ name: FindBookingScreen }] });
  await act(() => pushOnTop({ name, passProps: {} }));
}

const getShownName = () => phone.shown.at(-1)?.componentName;

test('the card says whose it is, and turns over to the discounts', async () => {
  await openByLink(LoyaltyCardScreen, 'tier3');
  expect(await screen.findByText('Amelie Doucet')).toBeOnTheScreen();
  // The member's number is shown in groups of nine, four and four digits.
  expect(screen.getByText('308381100 4011 8289')).toBeOnTheScreen();
  // Day and month are fixed, while the pattern leaves the weekday and the year open.
  expect(screen.getByText(/^Valid until: \w{3} 14 Mar \d{4}$/)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Discounts at station' }));
  await waitFor(() => expect(getShownName()).toBe(LoyaltyCardInfoScreen));
  expect(screen.getByText(/^Use our fast-track lanes/)).toBeOnTheScreen();
  expect(screen.getAllByTestId(/^discountTitle-/)).toHaveLength(7);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(getShownName()).toBe(LoyaltyCardScreen));
});

test('the card lies over moving light only while the bar is held', async () => {
  await openByLink(LoyaltyCardScreen, 'tier1');
  const bar = await screen.findByRole('button', { name: 'Tap & hold' });

  // Opening the card has already sent its overview event. Clearing it leaves just the two events
  // of the hold to compare.
  jest.mocked(sendDataLayer).mockClear();

  fireEvent(bar, 'pressIn');
  expect(screen.getByTestId('validationPopup')).toBeOnTheScreen();
  // During the hold both the benefits button and the top bar are gone.
  expect(screen.queryByRole('button', { name: 'Discounts at station' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Go back' })).toBeNull();
  fireEvent(bar, 'pressOut');
  expect(screen.queryByTestId('validationPopup')).toBeNull();
  expect(screen.getByRole('button', { name: 'Go back' })).toBeOnTheScreen();
  expect(jest.mocked(sendDataLayer).mock.calls).toEqual(
    [true, false].map(showCard => [{ event: ANALYTICS_EVENT.LOYALTY_CARD_VALIDATION, showCard }]),
  );

  // The end of a press can get lost. The next one must not hide the card.
  fireEvent(bar, 'pressIn');
  // A second pressIn without a pressOut: the state is set to held, not toggled, so the popup
  // stays.
  fireEvent(bar, 'pressIn');
  expect(screen.getByTestId('validationPopup')).toBeOnTheScreen();
});

test('a member of the top tier has the card of the fourth, with its back', async () => {
  await openByLink(LoyaltyCardScreen, 'tier5');
  expect(await screen.findByText('Priya Marwell')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Discounts at station' }));
  await waitFor(() => expect(getShownName()).toBe(LoyaltyCardInfoScreen));
});

test('a guest sees an empty card without a back', async () => {
  await openByLink(LoyaltyCardScreen);
  expect(await screen.findByText('Valid until:')).toBeOnTheScreen();
  // A guest has the Preloader design, for which no handler is passed, and that disables the
  // button.
  expect(screen.getByRole('button', { name: 'Discounts at station' })).toBeDisabled();
});

test('a card that a link opens as a modal can be closed', async () => {
  await phone.show({ stack: [{ name: FindBookingScreen }] });
  // Opened as a modal, the card gets a cross, which it lacks when pushed.
  await act(() => showModal({ name: LoyaltyCardScreen }));
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  await waitFor(() => expect(getShownName()).toBe(FindBookingScreen));
});

test('a link opens the back alone, and its cross leads back', async () => {
  await openByLink(LoyaltyCardInfoScreen);
  expect(await screen.findByText('Arriving at St. Pancras a little earlier?')).toBeOnTheScreen();
  // Without a member the back falls back to the first tier, which doesn't show the benefits.
  expect(screen.queryByText(/^Use our fast-track lanes/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(getShownName()).toBe(FindBookingScreen));
});
