/*
 * Plays the life of a customer's session against a simulated server: signing in, refetching,
 * patching, loading the card, signing out, and completing a sign-out at the next start. The tests
 * steer it through faults of the server, through what `bindSaving` reports, and through the note
 * `signOut` in `urgentNotes`. They share the server, the bound store and the state of the imported
 * modules, so each test begins by resetting these. Tests of late responses keep one order: hold,
 * ask, wait until held, change something, let go, and await the old request before looking.
 */
import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { bindSaving, bindStore } from '@/core/store/access';
import { storeCid } from '@/core/store/slices/app/actions';
import { updateConnectionStatus } from '@/core/store/slices/connection/slice';
import { createStore, restoreStore, store as savedStore } from '@/core/store/store';
import { addManualBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import { fetchAccountBookings } from '@/data/bookings/thunks';
import {
  getUserCredentials,
  getUserToken,
  logIn,
  logout,
  setUserCredentials,
} from '@/data/identity';
import { i18n } from '@/localisation';
import { sessionKeystore } from '@/platform/keystore';
import { urgentNotes } from '@/platform/storage';

import type { Fault } from '../../../simulator/faults';
import { aBooking } from '../../../simulator/samples/aBooking';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { serveTests } from '../../../simulator/testServer';
import type { TestServer } from '../../../simulator/testServer';
import { setDigitalCardImageBase64, updateUser } from './actions';
import { updateUserErrorCodes } from './errorCodes';
import { completeSignOut, logoutUser } from './logoutUser';
import { loadDigitalCard, patchCustomer, refetchCustomer } from './refetchCustomer';
import { getMembershipNumber } from './slice';

let server: TestServer;
/**
 * Replaced before each test, and again by tests that switch to another store, so read it afresh
 * instead of keeping a reference.
 */
let store: typeof savedStore;

beforeAll(async () => {
  server = await serveTests();
});
afterAll(() => server.close());

/**
 * `refetchCustomer` and `patchCustomer` reach the store through `@/core/store/access`, so a store
 * that isn't bound would never see their changes.
 */
function use(next: typeof savedStore) {
  store = next;
  bindStore(store);
  store.dispatch(storeCid('MOB-abcde-fghij'));
}

beforeEach(async () => {
  await server.beginAnew();
  // Some tests end with saving bound to fail, so it has to succeed again here.
  bindSaving(async () => true);
  logout();
  use(createStore());
});

async function signInAs({ email }: { email: string }) {
  const credentials = { email, password: SAMPLE_PASSWORD };
  const tokens = await logIn(credentials);
  if (!tokens) throw new Error('Another sign-in came first');
  await setUserCredentials(credentials);
  await refetchCustomer();
  // `refetchCustomer` starts loading the card without awaiting it. Waiting here keeps that request
  // from being held or counted by a later step of the test. Without a membership number no card is
  // asked for, so there is nothing to wait for. `setImmediate` lets responses arrive between two
  // looks.
  while (getMembershipNumber(getUser().account) && !getUser().digitalCardImageBase64) {
    await new Promise(setImmediate);
  }
  return tokens;
}

const play = (...faults: Fault[]) => server.change({ faults });
const getUser = () => store.getState().user;

test('a customer is stored after signing in, even if the loyalty service is down', async () => {
  await signInAs(sampleCustomers.loyaltyUnavailable);
  expect(getUser()).toMatchObject({
    account: { firstName: 'Sofie', profile: { loyalty: null } },
    isLoyaltyServiceUnavailable: true,
  });
  // The patch has to carry the outage along: `updateUser` without the loyalty code would reset the
  // flag. `salesforceId` isn't part of the patch, so finding it below shows that the profile is
  // merged and not replaced.
  patchCustomer({ firstName: 'Sophie', profile: { nationality: 'SE' } });
  expect(getUser()).toMatchObject({
    account: { firstName: 'Sophie', profile: { nationality: 'SE', salesforceId: 'SF-17' } },
    isLoyaltyServiceUnavailable: true,
  });
  await signInAs(sampleCustomers.tier4);
  expect(getUser()).toMatchObject({
    account: { profile: { loyalty: { tier: { name: 'Sorane' } } } },
    isLoyaltyServiceUnavailable: false,
  });
});

test('a customer who was stored without a profile has one after saving its details', async () => {
  store.dispatch(updateUser({ data: { ...sampleCustomers.tier1, profile: null } }));
  patchCustomer({ profile: { nationality: 'SE' } });
  // Spreading a null profile adds nothing, so only the patched part is there.
  expect(getUser().account?.profile).toEqual({ nationality: 'SE' });
});

test.each([
  ['nobody, with an error', '{"data":{"customer":null},"errors":[{"message":"x"}]}'],
  ['errors only', '{"errors":[{"message":"x"}]}'],
])('a response with %s leaves the customer unchanged', async (_, body) => {
  await signInAs(sampleCustomers.tier1);
  const before = getUser();
  await play({ kind: 'answer', service: 'identity', answer: { body } });
  expect(await refetchCustomer()).toEqual({ error: expect.objectContaining({ message: 'x' }) });
  // The same reference means that no update has replaced the user's state, not even one with equal
  // values.
  expect(getUser()).toBe(before);
});

test('a background refresh keeps what an incomplete response leaves out', async () => {
  await signInAs(sampleCustomers.tier1);
  const before = getUser();
  await play({ kind: 'errors', service: 'identity', errors: [{ message: 'x' }] });
  // By default a customer that comes with errors is stored. This option makes `refetchCustomer`
  // stop at the error.
  await refetchCustomer({ onlyWithoutErrors: true });
  expect(getUser()).toBe(before);
});

describe('while a request is running', () => {
  const countRequests = async () =>
    (await server.getRequests()).filter(name => name === 'customer').length;

  // Signing in asks for the customer too, so its requests are forgotten before the counting
  // starts.
  beforeEach(async () => {
    await signInAs(sampleCustomers.tier1);
    await server.forgetRecords();
  });

  // The second call finds a request of the same epoch and the same count of changes, and gets its
  // promise.
  test('other callers get the same response', async () => {
    const answers = await Promise.all([refetchCustomer(), refetchCustomer()]);
    expect(answers.map(({ customer }) => customer?.firstName)).toEqual(['Nora', 'Nora']);
    expect(await countRequests()).toBe(1);
  });

  // The patch raises the count of changes while request 1 is held, so that answer is dropped and
  // request 2 follows. With `afterChange` the change sends request 2 itself, and the dropped first
  // answer leads to request 3.
  test.each([
    ['on this phone', async () => patchCustomer({ firstName: 'Norma' }), 2],
    ['at the service', () => refetchCustomer({ afterChange: true }), 3],
  ])('a change %s makes the response outdated', async (_, change, requests) => {
    // Holds one request only. If the next one were held too, the second row would wait for its own
    // change without end.
    await play({ kind: 'hold', operation: 'customer', times: 1 });
    const refetched = refetchCustomer();
    await server.waitForHeld();
    await change();
    await server.letGo();
    expect((await refetched).customer).toBeDefined();
    expect(await countRequests()).toBe(requests);
  });
});

test.each([
  ['after a sign-out', () => store.dispatch(logoutUser())],
  ['without one', async () => undefined],
])('a customer who signs in next %s never sees the previous account', async (_, leave) => {
  await signInAs(sampleCustomers.tier1);
  await play({ kind: 'hold', operation: 'customer', times: 1 });
  const late = refetchCustomer();
  await server.waitForHeld();
  await leave();
  // The next customer mustn't join the held request. If the epoch were still that of the former
  // one, `joinRequest` would return it and this sign-in would never end.
  await signInAs(sampleCustomers.tier2);
  await server.letGo();
  await late;
  expect(getUser().account?.email).toBe(sampleCustomers.tier2.email);
});

test('signing in again keeps the bookings, and another customer removes them before being known', async () => {
  const getBookings = () => Object.keys(store.getState().bookingsVireo.upcoming.bookings);
  await signInAs(sampleCustomers.tier1);
  await store.dispatch(fetchAccountBookings({ searchType: SearchType.UPCOMING_BOOKINGS }));
  const bookings = getBookings();
  expect(bookings).not.toEqual([]);

  // Clears the account without a sign-out, so the bookings are still there when the same customer
  // returns.
  store.dispatch(updateUser({ data: null }));
  // The address in capitals must count as the same customer.
  await logIn({ email: sampleCustomers.tier1.email.toUpperCase(), password: SAMPLE_PASSWORD });
  expect(getBookings()).toEqual(bookings);
  bindSaving(async () => false);
  await logIn({ email: sampleCustomers.tier2.email, password: SAMPLE_PASSWORD });
  // The new customer hasn't been fetched yet, so `logIn` alone must have removed the bookings.
  expect(getBookings()).toEqual([]);
  // As saving fails, the note has to stay and name the former customer, so that the next start can
  // finish the removal.
  expect(await urgentNotes.read('signOut')).toBe(sampleCustomers.tier1.customerId);
});

test('a guest who signs in while nothing can be saved stays signed in after a restart', async () => {
  // With no note at the beginning, one that `completeSignOut` finds could only come from the
  // sign-in itself.
  await urgentNotes.remove('signOut');
  bindSaving(async () => false);
  await signInAs(sampleCustomers.tier1);
  // Takes the place of the next start, where a note would have the account removed.
  await store.dispatch(completeSignOut());
  expect(getUser().account).not.toBeNull();
});

test('a customer stays signed in until it is noted that another one follows', async () => {
  await signInAs(sampleCustomers.tier1);
  // Taken before the spy replaces it, so the mock can still write the real note.
  const { write } = urgentNotes;
  let noted: unknown;
  // Delays the note by a turn of the event loop and records who is signed in just before it is
  // written. Had the account been removed first, an app that ended in between would leave no trace
  // of the unfinished removal.
  jest.spyOn(urgentNotes, 'write').mockImplementationOnce(async (...note) => {
    await new Promise(setImmediate);
    noted = getUser().account?.customerId;
    await write(...note);
  });
  await logIn({ email: sampleCustomers.tier2.email, password: SAMPLE_PASSWORD });
  expect(noted).toBe(sampleCustomers.tier1.customerId);
  expect(getUser().account).toBeNull();
});

test('what arrives for the former customer while the next one signs in is dropped', async () => {
  await signInAs(sampleCustomers.tier1);
  const listing = { searchType: SearchType.UPCOMING_BOOKINGS };
  // A save during the sign-in first fetches bookings and waits for them, so their answer falls
  // into the change of customers.
  bindSaving(async () => {
    await store.dispatch(fetchAccountBookings(listing));
    return true;
  });
  await logIn({ email: sampleCustomers.tier2.email, password: SAMPLE_PASSWORD });
  expect(store.getState().bookingsVireo.upcoming.bookings).toEqual({});
});

describe('signing out', () => {
  const { tier1: nora, tier2: tomas } = sampleCustomers;

  test('removes the account, and running requests change nothing', async () => {
    await signInAs(sampleCustomers.tier1);
    // Added by hand, so it is the one booking that must outlive the sign-out.
    const manual = { pnr: 'MANUAL', lastName: 'Oakes', details: aBooking() };
    store.dispatch(addManualBooking(manual));
    await store.dispatch(fetchAccountBookings({ searchType: SearchType.UPCOMING_BOOKINGS }));

    // `loadDigitalCard` returns at once while an image is stored, so the one from signing in has
    // to go first.
    store.dispatch(setDigitalCardImageBase64(''));
    await play({ kind: 'hold', service: 'identity' });
    const answers = [refetchCustomer(), loadDigitalCard()];
    // Both requests, for the customer and for the card, must be on their way before the sign-out,
    // or one of them wouldn't be tested as a late one.
    await server.waitForHeld(2);
    await store.dispatch(logoutUser());
    await server.letGo();
    // Awaited before looking, so the late answers have had their chance to change the store.
    await Promise.all(answers);

    expect(getUser()).toMatchObject({ account: null, digitalCardImageBase64: null });
    expect(Object.keys(store.getState().bookingsVireo.upcoming.bookings)).toEqual(['MANUAL']);
    expect(await getUserCredentials()).toBeNull();
    expect(await getUserToken()).toBeUndefined();
    patchCustomer({ firstName: 'Nora' });
    expect(getUser().account).toBeNull();
  });

  // The note names who signed out. In the last row it names Nora while Tomas is signed in, so only
  // the note is removed; otherwise the customer who is present is forgotten.
  test.each([
    ['completed after the app ended during it', nora.customerId, nora, null],
    ['completed for whoever is stored, if it wasn’t known who it was', '', nora, null],
    ['no concern of whoever signed in since', nora.customerId, tomas, tomas.email],
  ])('is %s', async (_, signedOut, present, email) => {
    await signInAs(present);
    await urgentNotes.write('signOut', signedOut);
    await store.dispatch(completeSignOut());
    // The account is gone already, although the removal may still be running: `forgetForGood`
    // calls `forgetCustomer` before it first waits.
    expect(getUser().account?.email ?? null).toBe(email);
    // `completeSignOut` doesn't await `forgetForGood`, so without this loop the removal could
    // reach into the next test.
    while ((await urgentNotes.read('signOut')) !== null) await new Promise(setImmediate);
  });

  test('is completed even if the phone can’t read at first that it has begun', async () => {
    await signInAs(nora);
    await urgentNotes.write('signOut', nora.customerId);
    // Only the first read fails, and later ones reach the real note.
    jest.spyOn(urgentNotes, 'read').mockRejectedValueOnce(new Error('locked'));
    await store.dispatch(completeSignOut());
    expect(getUser().account).toBeNull();
  });

  test('is noted for a tab that was closed, since the next one may close before it is saved', async () => {
    await signInAs(nora);
    // Without a note, only `mayHaveChangedHands` can cause the removal, and the note found at the
    // end must be a new one.
    await urgentNotes.remove('signOut');
    // Nothing can be saved, so the note has to outlast the removal for the next start to repeat
    // it.
    bindSaving(async () => false);
    jest.spyOn(sessionKeystore, 'mayHaveChangedHands').mockReturnValueOnce(true);
    await store.dispatch(completeSignOut());
    expect(getUser().account).toBeNull();
    expect(await urgentNotes.read('signOut')).toBe(nora.customerId);
  });

  test('is completed for whoever is still stored, although the next customer has signed out too', async () => {
    await signInAs(nora);
    // Kept to play a phone whose storage still holds Nora, since neither sign-out can be saved.
    const stored = getUser().account;
    bindSaving(async () => false);
    await store.dispatch(logoutUser());
    await signInAs(tomas);
    await store.dispatch(logoutUser());

    // Plays the next start, with a new store that gets back the record which was never removed
    // from storage.
    use(createStore());
    store.dispatch(updateUser({ data: stored }));
    // A note that named only Tomas would spare Nora, since `completeSignOut` leaves alone whoever
    // isn't the one named.
    await store.dispatch(completeSignOut());
    expect(getUser().account).toBeNull();
  });

  test('has no effect on whoever signs in again, even if it couldn’t be saved', async () => {
    await signInAs(sampleCustomers.tier1);
    bindSaving(async () => false);
    await store.dispatch(logoutUser());
    bindSaving(async () => true);
    await signInAs(sampleCustomers.tier1);
    // The same customer is present as in the sign-out, so a note left over from it would have the
    // account removed. Signing in again must have settled it.
    await store.dispatch(completeSignOut());
    expect(getUser().account).not.toBeNull();
  });

  test('ends even while the phone can’t read where the password is', async () => {
    await signInAs(nora);
    // Lets the test decide when reading ends. The empty function is replaced at once, as a promise
    // runs its executor immediately.
    let finishReading = () => {};
    const read = new Promise<void>(resolve => {
      finishReading = resolve;
    });
    bindSaving(
      async () => true,
      () => read,
    );
    // Has to end while `read` is still pending, or the test would hang here.
    await store.dispatch(logoutUser());
    expect(getUser().account).toBeNull();
    // The removal of the password isn't finished, so the note must stay until it is.
    expect(await urgentNotes.read('signOut')).toBe(nora.customerId);
    finishReading();
    while ((await urgentNotes.read('signOut')) !== null) await new Promise(setImmediate);
    expect(await getUserCredentials()).toBeNull();
  });

  test('is refused without a connection', async () => {
    const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
    await signInAs(sampleCustomers.tier1);
    store.dispatch(updateConnectionStatus(false));
    // The connection is checked in `logoutUser` alone; `signOut` would go ahead without one.
    await store.dispatch(logoutUser());
    expect(getUser().account).not.toBeNull();
    expect(alert).toHaveBeenCalledWith(
      i18n.t('common.offline.title'),
      i18n.t('common.offline.msg'),
      [expect.objectContaining({ text: i18n.t('common.offline.ok') })],
      { cancelable: false },
    );
  });
});

test('the membership card is stored for places without a network, if not at first then later', async () => {
  await play({ kind: 'drop', operation: 'customerDigitalCard', times: 1 });
  // Calls `logIn` directly, because `signInAs` asks for the card once and would then wait for the
  // dropped one.
  await logIn({ email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD });
  // Each round refetches the customer, and that tries the card again as long as it is missing.
  await waitFor(async () => {
    expect((await refetchCustomer()).customer).toBeDefined();
    expect(getUser().digitalCardImageBase64).toMatch(/^iVBOR/);
  });
  await server.forgetRecords();
  await refetchCustomer();
  // With the image stored, `loadDigitalCard` returns before it sends anything, so the customer is
  // the only request.
  expect(await server.getRequests()).toEqual(['customer']);
});

test('tokens, passwords and pass phrases are never stored unencrypted', async () => {
  use(savedStore);
  await restoreStore();
  const { accessToken, refreshToken } = await signInAs(sampleCustomers.tier1);
  const entries = createAsyncStorage('corvanta');
  const readStorage = async () => JSON.stringify(await entries.getMany(await entries.getAllKeys()));
  // Waits until the customer's data has been written. An earlier look would find no secrets merely
  // because nothing is there yet.
  while (!(await readStorage()).includes('Whitcombe')) await new Promise(setImmediate);

  const stored = await readStorage();
  const passphrase = sampleCustomers.tier1.secondContact?.passphrase;
  for (const secret of [accessToken, refreshToken, SAMPLE_PASSWORD, passphrase]) {
    expect(stored).not.toContain(secret);
  }
});

// A bare list and a record with `errors` both give `['A']`, and entries without a code are passed
// over.
test.each([
  [undefined, undefined],
  [[], undefined],
  [[{ extensions: { code: 'A' } }, { extensions: { code: '' } }, {}], ['A']],
  [{ errors: [{ extensions: { code: 'A' } }] }, ['A']],
  [{ errors: [{ message: 'x' }] }, undefined],
  [new Error('x'), undefined],
])('the errors %j have the codes %j', (errors, codes) => {
  expect(updateUserErrorCodes(errors)).toEqual(codes);
});
