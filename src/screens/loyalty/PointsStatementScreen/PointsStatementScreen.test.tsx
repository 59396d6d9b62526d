/*
 * Runs the statement screen against a simulated server, from logging in to what the cards show.
 * Answers of the service are replaced through faults, which have to be in place before the screen
 * opens or asks again, because it loads at once. The tests cover the order and points of the
 * transactions, the way from a failure to an empty statement, and the language of the
 * descriptions.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';
import { PointsStatementScreen } from '@/core/navigation/names';
import { setLocale } from '@/core/store/actions/setLocale';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';
import type { StatementItem } from './statementItems';

const { ErrorRed, SuccessGreen } = Colours.Messaging;

const phone = aPhone();

/**
 * A transaction without any points or booking, so that each test names only the fields that matter
 * to it.
 */
const anItem = (item: Partial<StatementItem>): StatementItem => ({
  bookingReference: '',
  createdAt: '2026-03-12T10:00:00Z',
  description: 'Train journey',
  points: null,
  isPending: false,
  rewardPoints: null,
  statusPoints: null,
  ...item,
});

/**
 * With null, the whole statement is missing from an answer that otherwise succeeds.
 */
const answerWith = (statement: object | null) =>
  phone.server.change({
    faults: [
      {
        operation: 'loyaltyStatement',
        kind: 'answer',
        answer: { body: JSON.stringify({ data: { identityLoyaltyPointsStatement: statement } }) },
      },
    ],
  });

/**
 * The customer is loaded before the screen is shown, since its content is for members only.
 */
async function open() {
  await logIn({ email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: PointsStatementScreen }] });
}

test('transactions are listed from the newest, each with what it brought', async () => {
  // Given out of order on purpose: March, April, May, January.
  await answerWith({
    items: [
      anItem({ rewardPoints: 0, points: 150, statusPoints: 0, bookingReference: 'NWTC42' }),
      anItem({ createdAt: '2026-04-02T10:00:00Z', rewardPoints: -200 }),
      anItem({ createdAt: '2026-05-01T10:00:00Z', isPending: true }),
      anItem({ createdAt: '2026-01-01T10:00:00Z' }),
    ],
  });
  await open();

  const cards = await screen.findAllByTestId('pointStatementItem');
  // Newest first, so the May item leads and the one from January, which brought nothing, comes
  // last.
  const [pending, spent, journey, nothing] = cards.map(card => within(card));
  expect(pending?.getByText('01 May 2026')).toBeTruthy();
  // Once for reward points and once for status points, as neither is known yet.
  expect(pending?.getAllByText('Pending')).toHaveLength(2);
  expect(spent?.getByText('-200')).toHaveStyle({ color: ErrorRed });
  expect(spent?.queryByText('Status Points')).toBeNull();
  // The reward points are 0, so the total of 150 stands in for them.
  expect(journey?.getByText('+150')).toHaveStyle({ color: SuccessGreen });
  // The status points: a zero is a known amount, shown without a sign.
  expect(journey?.getByText('0')).toHaveStyle({ color: SuccessGreen });
  expect(journey?.getByText('NWTC42')).toBeTruthy();
  expect(nothing?.queryByText(/Points|Booking/)).toBeNull();
});

test('a failed statement says so once and can be asked for again, and an empty one says so', async () => {
  await phone.server.change({
    faults: [{ operation: 'loyaltyStatement', kind: 'answer', answer: { status: 500 }, times: 1 }],
  });
  await open();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(screen.getAllByText(/^Sorry/)).toHaveLength(1);

  // Changed before the press, because the press asks for the statement immediately.
  await answerWith(null);
  fireEvent.press(retry);
  expect(await screen.findByText('You currently have no points data')).toBeTruthy();
});

test('the descriptions are in the language of the market', async () => {
  phone.store.dispatch(setLocale('be-fr'));
  await open();
  expect(await screen.findAllByText('Voyage en train')).not.toHaveLength(0);
});
