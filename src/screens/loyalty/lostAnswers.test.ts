/*
 * Runs the points, claim and joining functions against a simulated service that loses, holds or
 * drops requests, and checks that the outcome told matches what really happened. Points are the
 * strictest case: a repeated try must not take them twice without a question, so the tests compare
 * the balance as well as the returned state. The tests share one server, which starts anew before
 * each, and a signed-in customer is needed before anything is sent. Questions go to a mocked
 * alert, which stays unanswered until a test chooses a button.
 */
import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import { UnknownOutcome } from '@/data/clients';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';
import { showAlert } from '@/platform/alerts';

import type { Fault } from '../../../simulator/faults';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { serveTests } from '../../../simulator/testServer';
import type { TestServer } from '../../../simulator/testServer';
import { claimPoints } from './ClaimMissingPointsScreen/claimPoints';
import { joinClub } from './joinClub';
import { describeMove } from './movePoints';
import type { MoveOutcome } from './movePoints';
import { exchangePoints } from './PartnerOffersScreen/AccorModal/exchange';
import { sharePoints } from './ShareYourPointsScreen/sharePoints';

jest.mock('@/platform/alerts');

/**
 * This member starts with 1240 points, from which the balances below follow: 740 after one move of
 * 500, 240 after two.
 */
const { tier1: nora } = sampleCustomers;

let server: TestServer;
beforeAll(async () => {
  server = await serveTests();
});
afterAll(() => server.close());

beforeEach(async () => {
  // The reset also drops the answer set by an earlier test, so a question that a test doesn't
  // expect isn't silently confirmed.
  jest.mocked(showAlert).mockReset();
  await server.beginAnew();
  const store = createStore();
  bindStore(store);
  // The tests look for English button texts and titles, so the locale has to be set before
  // anything is translated.
  store.dispatch(setLocale('uk-en'));
});

async function signIn({ email }: { email: string }) {
  await logIn({ email, password: SAMPLE_PASSWORD });
  // movePoints takes the customer's id from the store and readStatement compares it there, so the
  // customer has to be loaded before points can move.
  await refetchCustomer();
}

/**
 * Presses the button with this text as soon as the alert is shown. If no button has it, nothing is
 * pressed and the question stays open.
 */
const answerWith = (answer: string) =>
  jest
    .mocked(showAlert)
    .mockImplementation((_, __, buttons) =>
      buttons?.find(({ text }) => text === answer)?.onPress?.(),
    );

const readBalance = async () => (await refetchCustomer()).customer?.profile?.loyalty?.points;

const ways = {
  share: () => sharePoints({ recipient: '40118271', points: 500 }),
  exchange: () => exchangePoints({ accorNumber: '123', rewardPoints: '500' }),
};
const operations = { share: 'shareIdentityPoints', exchange: 'convertToAccorPoints' };

/** The service gets the request, but the network goes before its answer comes. */
async function inTunnel<Outcome>(operation: string, send: () => Promise<Outcome>) {
  await server.change({ faults: [{ kind: 'hold', operation, times: 1 }] });
  const outcome = send();
  // Going offline before the service has the request would lose the request itself, which is the
  // `drop` case and not this one.
  await server.waitForHeld();
  await server.change({ offline: true });
  // The service now carries out the request, but the check that follows a lost answer fails as
  // well, since the phone is still offline.
  await server.letGo();
  return outcome;
}

describe.each(['share', 'exchange'] as const)('%s', way => {
  const move = ways[way];

  // With `loseAnswer` and `stopWaiting` the points did leave: 1240 - 500 = 740, and the confirmed
  // next try makes it 240. With `drop` they stayed, so the next try is the first to take any and
  // ends at 740.
  test.each<[Fault['kind'], string, number, number]>([
    ['loseAnswer', 'moved', 740, 240],
    ['stopWaiting', 'moved', 740, 240],
    ['drop', 'failed', 1240, 740],
  ])('with the fault %s: %s', async (kind, state, balance, balanceAfterNextTry) => {
    await signIn(nora);
    await server.change({ faults: [{ kind, operation: operations[way], times: 1 } as Fault] });
    expect(await move()).toMatchObject({ state });
    expect(await readBalance()).toBe(balance);
    answerWith('Continue');
    expect(await move()).toMatchObject({ state: 'moved' });
    expect(await readBalance()).toBe(balanceAfterNextTry);
  });

  test('points that left in a tunnel only leave again if she wants that', async () => {
    await signIn(nora);
    const outcome = await inTunnel(operations[way], move);
    // Not a plain failure: the points may have left, and describeMove picks a different text for
    // this error.
    expect(outcome).toEqual({ state: 'failed', error: expect.any(UnknownOutcome) });
    const texts = { moved: 'accorModal.successText', failed: 'accorModal.errorText' } as const;
    expect(describeMove(outcome as MoveOutcome, texts)).toContain('Check your points statement');
    // Still offline, so the statement can't be read and the move stops before it sends anything.
    expect(await move()).toMatchObject({ state: 'failed' });

    await server.change({ offline: false });
    answerWith('Cancel');
    expect(await move()).toEqual({ state: 'cancelled' });
    expect(showAlert).toHaveBeenCalledWith(
      'Do you want to send 500 more points?',
      '500 points have recently left your account.',
      expect.anything(),
    );
    // One move has left the account: the one in the tunnel. Neither the failed nor the cancelled
    // try took points.
    expect(await readBalance()).toBe(740);
    answerWith('Continue');
    expect(await move()).toEqual({ state: 'moved' });
    expect(await readBalance()).toBe(240);
  });
});

// Whether the first move is held while reading the statement or while sending, the second must
// wait for it. Otherwise both could read a statement without the first entry, and 1000 points
// would leave unasked. The second goes another way, but entries are compared by amount, so it is
// asked about too.
test.each(['loyaltyStatement', operations.share])(
  'who sends points again while %s is awaited for the first is asked',
  async operation => {
    await signIn(nora);
    answerWith('Cancel');
    await server.change({ faults: [{ kind: 'hold', operation, times: 1 }] });
    const first = ways.share();
    await server.waitForHeld();
    const second = ways.exchange();
    await server.letGo();
    expect(await first).toEqual({ state: 'moved' });
    expect(await second).toEqual({ state: 'cancelled' });
    expect(await readBalance()).toBe(740);
  },
);

test('a question that went with the app’s window doesn’t hold up the next points', async () => {
  await signIn(nora);
  expect(await ways.share()).toEqual({ state: 'moved' });
  const unanswered = ways.share();
  // The question can only be given up once it has been asked. A new move made earlier would leave
  // it to open afterwards.
  while (jest.mocked(showAlert).mock.calls.length === 0) await new Promise(setImmediate);

  answerWith('Continue');
  // Starting this move answers the open question with no. Without that the queue would wait for it
  // forever.
  expect(await ways.share()).toEqual({ state: 'moved' });
  expect(await unanswered).toEqual({ state: 'cancelled' });
});

test('whoever spent as many points weeks ago isn’t asked', async () => {
  await signIn(nora);
  expect(await sharePoints({ recipient: '40118271', points: 200 })).toEqual({ state: 'moved' });
  expect(showAlert).not.toHaveBeenCalled();
});

// readStatement takes both forms as one page without entries, so there is nothing to ask about.
test.each([null, { pagination: null, items: null }])(
  'a member whose statement is %j can send points',
  async identityLoyaltyPointsStatement => {
    await signIn(nora);
    const body = JSON.stringify({ data: { identityLoyaltyPointsStatement } });
    await server.change({
      faults: [{ operation: 'loyaltyStatement', kind: 'answer', answer: { body } }],
    });
    expect(await ways.share()).toEqual({ state: 'moved' });
  },
);

test('a hundred older entries don’t hide the new one', async () => {
  await signIn(sampleCustomers.twoHundredBookings);
  const share = () => sharePoints({ recipient: '40118271', points: 300 });
  await server.change({ faults: [{ kind: 'loseAnswer', operation: operations.share }] });
  expect(await share()).toMatchObject({ state: 'moved' });
  // 320 - 300 = 20. The answer was lost, so the new entry has to be found among all pages of the
  // statement.
  expect(await readBalance()).toBe(20);
});

test.each<[string, Fault['kind'], string]>([
  ['PST001', 'loseAnswer', 'pending'],
  ['PST001', 'stopWaiting', 'pending'],
  ['PST001', 'drop', 'failed'],
  // Credited long ago, so its entry proves nothing.
  ['LDG001', 'loseAnswer', 'failed'],
])('a claim for %s with the fault %s: %s', async (reference, kind, outcome) => {
  await signIn(nora);
  const operation = 'claimIdentityMissingPoints';
  await server.change({ faults: [{ kind, operation, times: 1 } as Fault] });
  expect(await claimPoints(reference)).toBe(outcome);
});

test('a claim that the service got in a tunnel is pending at the next try', async () => {
  await signIn(nora);
  const claim = () => claimPoints('pst001');
  // claimPoints returns the doubt as a value, whereas joinClub below rejects with UnknownOutcome.
  expect(await inTunnel('claimIdentityMissingPoints', claim)).toBe('unknown');
  await server.change({ offline: false });
  expect(await claim()).toBe('pending');
});

test('who became a member in a tunnel is told so at the next try', async () => {
  await signIn(sampleCustomers.outsideTheClub);
  const joining = inTunnel('createIdentityLoyaltyAccount', joinClub);
  await expect(joining).rejects.toBeInstanceOf(UnknownOutcome);
  await server.change({ offline: false });
  // The service refuses a second membership, but joinClub then finds that the customer is a member
  // and counts that as success.
  await expect(joinClub()).resolves.toBeUndefined();
});
