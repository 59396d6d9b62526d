/*
 * Opens the club levels for sample customers of different tiers and counts the icons on the cards.
 * The customer is put straight into the store, so no sign-in is needed.
 */
import { screen, within } from '@testing-library/react-native';

import { ClubLevelsScreen } from '@/core/navigation/names';
import { updateUser } from '@/data/customer/actions';

import { sampleCustomers } from '../../../../simulator/samples/customers';
import type { SampleCustomerName } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

async function openLevelsOf(name: SampleCustomerName) {
  phone.store.dispatch(updateUser({ data: sampleCustomers[name] }));
  await phone.show({ stack: [{ name: ClubLevelsScreen }] });
}

test('each level says what it takes and offers, and only the member’s own is marked', async () => {
  await openLevelsOf('tier3');
  const cards = screen.getAllByTestId(/^clubCard-/);
  // One number per card, from the lowest level to the highest.
  expect(cards.map(card => within(card).getAllByTestId('icon-tick').length)).toEqual([3, 2, 3, 3]);
  // `exact: false` lets the text be just a part of what the card says.
  for (const [index, text] of ['Free', '+25%', '+50%', '+75%'].entries())
    expect(cards[index]).toHaveTextContent(text, { exact: false });
  // The train marks the member's own level, here the third card.
  expect(
    cards.map(card => within(card).queryAllByTestId('icon-trainStreamlinedFilled').length),
  ).toEqual([0, 0, 1, 0]);
});

test('none of the levels is that of the highest tier', async () => {
  await openLevelsOf('tier5');
  expect(screen.getAllByTestId(/^clubCard-/)).toHaveLength(4);
  expect(screen.queryByTestId('icon-trainStreamlinedFilled')).toBeNull();
});

test('a customer outside the club sees no levels', async () => {
  await openLevelsOf('outsideTheClub');
  expect(screen.getByRole('heading', { name: 'Club levels & benefits' })).toBeOnTheScreen();
  // Matches only the whole text, so the title in the top bar doesn't count.
  expect(screen.queryByText('Club levels')).toBeNull();
});
