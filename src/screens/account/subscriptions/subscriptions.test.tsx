/*
 * Opens the list of passes on a simulated phone and checks what the customer reads for each state,
 * for failures and for answers that the app doesn't fully know. Most cases go through the whole
 * path from the server's answer to the card, with faults that drop the request or replace the
 * answer. The last table calls getCardConfig directly, because the limits of the last month need a
 * fixed moment.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { ScrollView } from 'react-native';

import { ViewSubscriptionsScreen } from '@/core/navigation/names';
import { authenticateUser, logout } from '@/data/identity';
import { i18n } from '@/localisation';

import type { Fault } from '../../../../simulator/faults';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';
import { getCardConfig } from './getCardConfig';

const phone = aPhone();
const ERROR = 'Sorry, something went wrong. Please try again later.';
const NO_PASSES = 'You have no subscriptions';

/**
 * The faults are set after signing in, so they can't disturb it, and before the screen is shown,
 * since that is when the list is first asked for.
 */
async function openPasses(...faults: Fault[]) {
  logout();
  await authenticateUser(sampleCustomers.passHolder.email, SAMPLE_PASSWORD);
  await phone.server.change({ faults });
  await phone.show({ stack: [{ name: ViewSubscriptionsScreen }] });
}

/**
 * Calls the refresh handler straight from the scroll view's props, in place of the gesture.
 */
const pull = () =>
  act(async () => screen.UNSAFE_getByType(ScrollView).props.refreshControl.props.onRefresh());

test('each pass says what state it is in, and a failed refresh takes none away', async () => {
  await openPasses();
  // Passes begin and end at midnight, so it is half a day less in the evening.
  for (const state of [
    'Active',
    /^Expires in 1[12] days$/,
    /^Starting in (9|10) days$/,
    'Pending payment',
    'Expired 2 months ago',
    'Expired 4 months ago',
  ])
    await screen.findByText(state);
  // Twelve days ahead may fall in the next month, so the month is worked out and the day is left
  // to the pattern.
  const end = dayjs().add(12, 'day').format('MMM YYYY');
  screen.getByText(new RegExp(`^6 months ending \\d+(st|nd|rd|th) ${end}$`));

  // Set only after the first load has succeeded, so that there are passes on the page to keep.
  await phone.server.change({ faults: [{ operation: 'customerSubscriptions', kind: 'drop' }] });
  await pull();
  await screen.findByText(ERROR);
  expect(screen.getByText('Pending payment')).toBeTruthy();
});

test('a list that can’t be loaded says so once, isn’t an empty list, and another attempt shows it', async () => {
  await openPasses({ operation: 'customerSubscriptions', kind: 'drop', times: 1 });
  const retry = await screen.findByRole('button', { name: 'Retry' });
  // Exactly one apology: the page shows the failure, and no message may repeat it.
  expect(screen.getAllByText(/^Sorry/)).toHaveLength(1);
  expect(screen.queryByText(NO_PASSES)).toBeNull();

  // The fault was set for one request, so this attempt gets the passes.
  await act(async () => fireEvent.press(retry));
  await screen.findByText('Active');
});

const answering = (subscriptions: object[]): Fault => ({
  operation: 'customerSubscriptions',
  kind: 'answer',
  answer: { body: JSON.stringify({ data: { customer: { profile: { subscriptions } } } }) },
});

test('a customer without passes is told so', async () => {
  await openPasses(answering([]));
  expect(await screen.findByText(NO_PASSES)).toBeTruthy();
});

// The code NEW falls back to the six-month Frequent pass, and PAUSED has no title of its own, so
// the pill shows the word itself. The start in 2020 has passed, which makes the line give the end.
test('a pass of a kind and state that the app doesn’t know is shown all the same', async () => {
  const year = { startDate: '2020-01-01', endDate: '2020-06-30' };
  await openPasses(answering([{ ...year, bookingReference: 'A', code: 'NEW', status: 'PAUSED' }]));
  expect(await screen.findByText('PAUSED')).toBeTruthy();
  expect(screen.getByText('Frequent Pass')).toBeTruthy();
  expect(screen.getByText('6 months ending 30th Jun 2020')).toBeTruthy();
});

// Both passes lack a start, but only CANCELLED has a description about the end. NOT_STARTED is
// left with no date, so a single line with months is expected for the two cards.
test('a pass without a start shows only the end that it has', async () => {
  const pass = { code: 'VD_FP_6M', startDate: null, endDate: '2020-06-30' };
  await openPasses(
    answering([
      { ...pass, bookingReference: 'A', status: 'CANCELLED' },
      { ...pass, bookingReference: 'B', status: 'NOT_STARTED' },
    ]),
  );
  expect(await screen.findByText(/^Expired \d+ years ago$/)).toBeTruthy();
  expect(screen.getAllByText(/^6 months/).map(({ props }) => props.children)).toEqual([
    '6 months ending 30th Jun 2020',
  ]);
});

// The month before 30 April 12:00 starts at 30 March 12:00. That exact minute still reads active,
// the exact end still warns, and a minute after the end the title of the ACTIVE status is back.
test.each([
  ['2026-03-30T12:00', 'viewSubscriptions.label.active'],
  ['2026-03-31T12:01', 'viewSubscriptions.label.expiresIn'],
  ['2026-04-30T12:00', 'viewSubscriptions.label.expiresIn'],
  ['2026-04-30T12:01', 'viewSubscriptions.label.active'],
] as const)('at %s an active pass until 30 April reads %s', (now, title) => {
  const config = getCardConfig('ACTIVE', '2026-04-30T12:00', 'Premium', dayjs(now));
  expect(config).toMatchObject({ title, passTitle: 'viewSubscriptions.label.premiumPassTitle' });
  expect(i18n.t(config.description, { months: 6, date: 'then' })).toBe('6 months ending then');
});
