/*
 * Plays the payment cards page on a simulated phone, with a server that can be told to fail at a
 * chosen operation. The helpers sign a sample customer in, open the page from the account details
 * and go through the deletion as a customer would. The tests then check which cards and messages
 * are on the screen. The last one checks the expiry rule by itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { YourDetailsScreen } from '@/core/navigation/names';
import { authenticateUser, logout } from '@/data/identity';
import { isExpired } from '@/screens/account/components/isExpired';

import type { Fault } from '../../../../simulator/faults';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();
/**
 * Hits the query that loads the list, and leaves the deletion alone.
 */
const cardsFail: Fault = { operation: 'customerSavedCards', kind: 'drop' };

const play = (...faults: Fault[]) => phone.server.change({ faults });

/**
 * Waits for the button to appear, since it may belong to content that is still loading.
 */
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(await screen.findByRole('button', { name })));

/**
 * Logging out first keeps the customer of an earlier test from carrying over into this one.
 */
async function openCards(customer: keyof typeof sampleCustomers) {
  logout();
  await authenticateUser(sampleCustomers[customer].email, SAMPLE_PASSWORD);
  await phone.show({ stack: [{ name: YourDetailsScreen }] });
  await act(async () => fireEvent.press(screen.getByRole('menuitem', { name: 'Payment cards' })));
}

/**
 * A string has to match the whole name, so 'Delete' finds the option and 'Delete card' the
 * confirmation after it.
 */
async function deleteCard(text: string) {
  await act(async () => fireEvent.press(await screen.findByText(text)));
  await press('Delete');
  await press('Delete card');
  // Until it has slid away, the sheet covers the list.
  await waitFor(() => expect(screen.queryByText('Deleting a payment card')).not.toBeOnTheScreen());
}

test('a deleted card leaves the list even if the list can’t be loaded again', async () => {
  await openCards('cardHolder');
  await screen.findByText('Bancontact **** 7706');
  expect(screen.getByText('Credit Card **** 8190')).toBeTruthy();

  // Set only once the first list is on the screen. From here on the list can't be loaded again, so
  // the card must disappear without the server's help.
  await play(cardsFail);
  await deleteCard('Mastercard **** 5511');
  await screen.findByText('Your card ending in **** 5511 has been deleted.');
  await waitFor(() => expect(screen.queryByText('Mastercard **** 5511')).not.toBeOnTheScreen());

  // The next one is now in its place.
  await deleteCard('American Express **** 0005');
  // The second deletion shows that the right card goes after the rows have moved up, and that the
  // others stay.
  await screen.findByText('Your card ending in **** 0005 has been deleted.');
  expect(screen.getByText('Visa **** 1234')).toBeTruthy();
});

// One row loses the answer, the other gets an answer whose result is null. Neither confirms the
// deletion, so both must lead to the same message and leave the card in place.
test.each<[string, Fault]>([
  ['no answer', { kind: 'drop' }],
  [
    'an empty answer',
    { kind: 'answer', answer: { body: '{"data":{"deleteIdentitySavedCard":null}}' } },
  ],
])('a card that the service keeps stays in the list, after %s', async (_, fault) => {
  await openCards('cardHolder');
  await screen.findByText('Visa **** 1234');
  await play({ ...fault, operation: 'deleteIdentitySavedCard' });
  await deleteCard('Visa **** 1234');
  await screen.findByText(/^Sorry, we’re having a few technical problems/);
  expect(screen.getByText('Visa **** 1234')).toBeTruthy();
});

// Here the fault is set before the page opens, so there is no earlier list to fall back on.
test('without a first list the screen closes, and the page before it says why', async () => {
  await play(cardsFail);
  await openCards('cardHolder');
  await screen.findByText('Sorry, something went wrong. Please try again later.');
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(YourDetailsScreen));
});

// Month and year are null, as opposed to absent. The cards come from the prepared answer, because
// this customer has none in the samples, as the next test shows.
test('a payment method without an expiry date shows none', async () => {
  const card = { number: '4821', holderName: 'Nora', expiryMonth: null, expiryYear: null };
  const savedCards = [{ recurringDetailReference: 'A', variant: 'paypal', card }];
  const answer = { body: JSON.stringify({ data: { customer: { profile: { savedCards } } } }) };
  await play({ operation: 'customerSavedCards', kind: 'answer', answer });
  await openCards('tier1');
  fireEvent.press(await screen.findByText('PayPal **** 4821'));
  await press('View details');
  expect(await screen.findByText('Nora')).toBeTruthy();
  expect(screen.queryByText(/expir/i)).toBeNull();
});

test('a customer without cards is told so', async () => {
  await openCards('tier1');
  expect(await screen.findByText('You have no saved cards')).toBeTruthy();
});

// Months count from 0 in a Date, so 5 is June, and the 30th is its last day: a card until 6/2026
// is still valid then. The rows for 12/2025 and 1/2027 would fail if the month were compared
// without the year.
test.each([
  ['2026', '5', true],
  ['2026', '6', false],
  ['2025', '12', true],
  ['2027', '1', false],
])('in June 2026, is a card until %s/%s expired: %s', (year, month, expected) => {
  expect(isExpired(year, month, new Date(2026, 5, 30))).toBe(expected);
});
