/*
 * Runs the bookings' thunks, reducers and selectors against a simulated service, with only the
 * network and the user's token replaced. Each test starts with a new world and an empty store,
 * dispatches thunks, and reads the result through the state or `getBookingByPNR`. Faults in the
 * world drop, alter or hold back answers. Tests about order hold a request, wait until it has
 * arrived, change something, and only then let it go. Sample bookings are often stored with
 * another `locale` than the service has, so that the field shows whose record was kept.
 */
import { waitFor } from '@testing-library/react-native';

import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';
import { raiseSessionEpoch } from '@/data/identity/sessionEpoch';
import { playNetwork } from '@/platform/recorder/testNetwork';

import { makeBookings } from '../../../simulator/bookings';
import type { BookingRecord } from '../../../simulator/bookings';
import { postpone } from '../../../simulator/bookings/exchange';
import { serveCustomerIdentity } from '../../../simulator/customerIdentity';
import type { Fault } from '../../../simulator/faults';
import { gateway } from '../../../simulator/gateway';
import { operate } from '../../../simulator/operate';
import { aBooking } from '../../../simulator/samples/aBooking';
import { aLeg } from '../../../simulator/samples/aLeg';
import { sampleBookings } from '../../../simulator/samples/bookings';
import { sampleCustomers } from '../../../simulator/samples/customers';
import { days, hours } from '../../../simulator/samples/durations';
import { drawTickets } from '../../../simulator/samples/tickets';
import { World } from '../../../simulator/world';
import { hasCurrentTickets, hasDisruptions } from './rules';
import { getBookingByPNR, getLatestDisruptedBooking } from './selectors';
import {
  addManualBooking,
  addTicketsToBooking,
  bookingChanged,
  cleanUnloadedBookings,
  moveUpcomingToPast,
  resetAccountBookings,
} from './slice';
import { BookingsLoadStatus, SearchType } from './state';
import type { Booking, Ticket } from './state';
import {
  fetchAccountBookings,
  fetchBookingDetails,
  fetchPaginatedBookingsDetails,
  loadMissingBookings,
  loadNewBookings,
  refreshOutdatedBookings,
  refreshTrips,
  resyncAccountBookings,
} from './thunks';

/** A customer is signed in, whatever the requests return. */
jest.mock('@/data/identity', () => ({
  ...jest.requireActual<object>('@/data/identity'),
  getUserToken: () => Promise.resolve('token'),
}));

const customerIdentity = serveCustomerIdentity(() => sampleCustomers.tier1);
const upcoming = { searchType: SearchType.UPCOMING_BOOKINGS };
const past = { searchType: SearchType.PAST_BOOKINGS };

let world: World;
let store: ReturnType<typeof createStore>;

/** The real services and clients. Only the network is replaced by this function. */
async function answer({ address, init }: { address: string; init?: RequestInit }) {
  // The body decides who answers: a query that mentions `identityBookings` goes to the customer's
  // identity, everything else to the gateway. A body that isn't text counts as empty and so goes
  // to the gateway too.
  const body = typeof init?.body === 'string' ? init.body : '';
  const [name, service] = body.includes('identityBookings')
    ? (['identity', customerIdentity] as const)
    : (['gateway', gateway] as const);
  const question = {
    method: 'POST',
    path: address,
    query: new URLSearchParams(),
    headers: Object.fromEntries(new Headers(init?.headers)),
    body,
  };
  const outcome = await operate(name, service, question, world);
  // A dropped request rejects with a `TypeError`, as `fetch` does without a network. A silent one
  // never settles, so a test that awaits it would run into Jest's timeout.
  if (outcome === 'drop') throw new TypeError('Network request failed');
  if (outcome === 'silence') return new Promise<Response>(() => undefined);
  return new Response(String(outcome.body ?? ''), outcome);
}

beforeEach(() => {
  world = new World();
  store = createStore();
  // Importing the store's module has already bound a store of its own. Without this line, code
  // that reaches the store through `access` would go on using that one, and the tests would look
  // at another.
  bindStore(store);
  playNetwork(answer);
});

/**
 * Sets the list of faults instead of adding to it, so a bare `play()` ends the disturbance and
 * later requests are answered normally.
 */
const play = (...faults: Fault[]) => world.change({ faults });

/** Changes what happens to the requests for one booking. */
const playFor = (pnr: string, meet: () => Promise<void>) =>
  playNetwork(async asked => {
    // The booking is recognised by its `pnr` anywhere in the request. If `meet` rejects, the
    // request fails before a service sees it; if it resolves, the request is answered as usual.
    // Requests for other bookings pass straight through, and `playNetwork(answer)` takes the
    // special treatment away again.
    if (JSON.stringify(asked).includes(pnr)) await meet();
    return answer(asked);
  });
const fail = () => Promise.reject(new TypeError('Network request failed'));

const bookingsState = () => store.getState().bookingsVireo;
const find = (pnr: string) => getBookingByPNR(store.getState(), pnr);
/**
 * Has only the two fields that identify it, and no barcode. That is enough to follow whether a
 * stored ticket survives, and it can't be mistaken for one that was really loaded.
 */
const ticket = { ticketNumber: '809156001', passengerId: 'passenger_1' } as Ticket;
const answerWith = (body: unknown) =>
  ({ kind: 'answer', answer: { body: JSON.stringify(body) } }) as const;

/**
 * Stores a booking with its details without any request. `wish` is spread last, so a `reference`
 * in it would replace `pnr`, and the booking would no longer match its key.
 */
const add = (pnr: string, ...[wish]: Parameters<typeof aBooking>) =>
  store.dispatch(
    addManualBooking({
      pnr,
      lastName: 'Whitcombe',
      details: aBooking({ reference: pnr, ...wish }),
    }),
  );

/** As the phone has it. The service has it in another market by now. */
const addStored = (details: Booking) =>
  store.dispatch(
    addManualBooking({
      pnr: details.reference,
      lastName: 'Whitcombe',
      details: { ...details, locale: 'de-de' },
    }),
  );

/** A month from now, all trips have arrived. */
function fileAsPast() {
  // Only the clock has to jump, while `setTimeout` and `nextTick` stay real so that asynchronous
  // work goes on. A trip that leaves in two days counts as 28 days gone during the move. The real
  // clock returns right afterwards, which leaves a booking filed as past although its trains are
  // still to come.
  jest.useFakeTimers({ now: Date.now() + days(30), doNotFake: ['setTimeout', 'nextTick'] });
  store.dispatch(moveUpcomingToPast());
  jest.useRealTimers();
}

describe('the bookings of an account', () => {
  test('are loaded ten at a time, followed by their details', async () => {
    const { payload } = await store.dispatch(fetchAccountBookings(upcoming));
    expect(payload).toMatchObject({ totalItems: expect.any(Number) });
    expect(Object.values(bookingsState().upcoming.bookings)).toHaveLength(10);
    expect(find('NWTC42')).toEqual({ details: null, lastName: 'Whitcombe', type: 'ACCOUNT' });

    // Listing a second page must not widen what is loaded next: a request for details without a
    // page number still covers ten bookings, not all that are listed by now.
    await store.dispatch(fetchAccountBookings({ ...upcoming, page: 2 }));
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    const loaded = Object.values(bookingsState().upcoming.bookings).filter(b => b.details);
    expect(loaded).toHaveLength(10);
    expect(bookingsState().upcoming.status).toBe(BookingsLoadStatus.NONE);
  });

  test.each([
    [
      'errors beside data without a list',
      { data: { identityBookings: null }, errors: [{ message: 'x' }] },
    ],
    ['errors without data', { errors: [{ message: 'x' }] }],
    ['data without the root field', { data: {} }],
  ])('are still there after %s', async (_case, body) => {
    add('MANUAL');
    await store.dispatch(fetchAccountBookings(upcoming));
    const before = bookingsState().upcoming.bookings;
    // None of these bodies may be taken for an account without bookings, since an empty list would
    // remove the stored trips. They have to count as failures for both thunks that read the list.
    play(answerWith(body));
    for (const list of [fetchAccountBookings, resyncAccountBookings]) {
      expect((await store.dispatch(list(upcoming))).meta.requestStatus).toBe('rejected');
    }
    // Comparing the whole list shows that a failure changes nothing but the status.
    expect(bookingsState().upcoming).toEqual({
      bookings: before,
      status: BookingsLoadStatus.ERROR,
    });
  });

  test.each([
    ['nobody', null, true],
    ['the same customer', sampleCustomers.tier1, true],
    ['somebody else', sampleCustomers.tier2, false],
  ])('after a lost session and a sign-in of %s', async (_case, data, areThere) => {
    add('MANUAL');
    store.dispatch(updateUser({ data: sampleCustomers.tier1 }));
    await store.dispatch(fetchAccountBookings(upcoming));
    // The customer data disappears without a sign-out by the customer. That alone removes nothing,
    // so the trips stay readable; only the arrival of somebody else's data clears the account's
    // bookings. The one added by hand doesn't belong to an account and stays in all three cases.
    store.dispatch(updateUser({ data: null }));
    store.dispatch(updateUser({ data }));
    expect(Boolean(find('NWTC42'))).toBe(areThere);
    expect(find('MANUAL')).toBeDefined();
  });

  test('are listed even if the response contains errors too', async () => {
    // These errors come beside a complete list, unlike the bodies above, so what arrived is used.
    play({ kind: 'errors', errors: [{ message: 'x' }] });
    await store.dispatch(fetchAccountBookings(upcoming));
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    expect(find('NWTC42')?.details?.reference).toBe('NWTC42');
  });

  test('keep their details and tickets when they are listed again', async () => {
    add('NWTC42');
    add('GONE01');
    store.dispatch(addTicketsToBooking({ pnr: 'NWTC42', tickets: [ticket] }));
    await store.dispatch(fetchAccountBookings(upcoming));
    store.dispatch(
      addManualBooking({ pnr: 'GONE02', lastName: 'X', details: aBooking(), type: 'ACCOUNT' }),
    );

    // The first page of a longer account says nothing about the rest.
    await store.dispatch(resyncAccountBookings(upcoming));
    expect(find('GONE02')).toBeDefined();

    // Nor does a page that the service returned with gaps.
    const items = [{ pnr: 'NWTC42', lastName: 'Whitcombe' }, null];
    // Two entries match the total of two, so the count alone would call this list complete. Only
    // the null tells that a booking is missing from it.
    play(answerWith({ data: { identityBookings: { items, pagination: { totalItems: 2 } } } }));
    await store.dispatch(resyncAccountBookings(upcoming));
    expect(find('GONE02')).toBeDefined();
    play();

    // With one record left, a single page covers the whole account, and the list can prove what is
    // gone. `GONE02` is an account booking and goes with the others, while `GONE01` was added by
    // hand and stays.
    const records = world.part(makeBookings);
    for (const reference of records.keys()) if (reference !== 'NWTC42') records.delete(reference);
    await store.dispatch(resyncAccountBookings(upcoming));
    expect(Object.keys(bookingsState().upcoming.bookings).sort()).toEqual(['GONE01', 'NWTC42']);
    expect(find('NWTC42')?.details?.tickets).toEqual([ticket]);
  });

  test.each([
    ['list', []],
    ['failure', [answerWith({ errors: [{ message: 'x' }] })]],
  ])('are not stored if a %s arrives after the sign-out', async (_case, faults: Fault[]) => {
    add('MANUAL');
    play({ kind: 'hold' }, ...faults);
    const listing = store.dispatch(fetchAccountBookings(upcoming));
    // Each round lets pending promises run until the request has reached the simulated service.
    // Without the wait, `letGo` could come before there is anything to let go. The loops of this
    // kind further down do the same.
    while (world.held.length === 0) await new Promise(setImmediate);
    // Raising the epoch is what lets the running request notice that its session is over. Clearing
    // the bookings alone would not stop the late answer from filling the list again.
    raiseSessionEpoch();
    store.dispatch(resetAccountBookings());
    const signedOut = bookingsState();
    world.letGo();
    await listing;
    // The very same object, not merely an equal one: neither a late list nor a late failure may
    // touch the state, not even its status.
    expect(bookingsState()).toBe(signedOut);
  });
});

describe('a page of details', () => {
  beforeEach(() => store.dispatch(fetchAccountBookings(upcoming)));

  test('is stored completely, or not at all if a login fails', async () => {
    // One login of ten fails, and the nine that succeed are not stored either. The failed booking
    // gets another chance with the next load of the page.
    play({ kind: 'drop', operation: 'bookingLogin', times: 1 });
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    expect(Object.values(bookingsState().upcoming.bookings).every(b => !b.details)).toBe(true);
    expect(bookingsState().upcoming.status).toBe(BookingsLoadStatus.ERROR);
  });

  test('that is loaded twice at once shares its requests, unless somebody else signs in', async () => {
    play({ kind: 'hold', operation: 'bookingLogin' });
    // Forgets the requests of the `beforeEach`, which would otherwise count among the twenty
    // below.
    world.forgetRecords();
    const load = () => store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    // Both loads want the same ten bookings, so they wait for ten logins together, not for twenty.
    const pages = [load(), load()];
    while (world.held.length < 10) await new Promise(setImmediate);
    // The running logins now belong to a former session. The third load must not share them and
    // sends ten of its own, which makes twenty records in all.
    raiseSessionEpoch();
    pages.push(load());
    while (world.held.length < 20) await new Promise(setImmediate);
    world.letGo();
    await Promise.all(pages);
    expect(world.records).toHaveLength(20);
    expect(find('NWTC42')?.details).toBeTruthy();
  });

  test('comes without a booking that fails again, and says that it is incomplete', async () => {
    playFor('NWTC42', fail);
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    // The first failure holds the whole page back. When the same booking fails a second time, the
    // other nine are stored without it, or one broken booking would keep the page empty for good.
    // The status still reports the gap.
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    const stored = Object.entries(bookingsState().upcoming.bookings);
    expect(stored.filter(([, { details }]) => !details).map(([pnr]) => pnr)).toEqual(['NWTC42']);
    expect(bookingsState().upcoming.status).toBe(BookingsLoadStatus.ERROR);

    playNetwork(answer);
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    expect(find('NWTC42')?.details).toBeTruthy();
    expect(bookingsState().upcoming.status).toBe(BookingsLoadStatus.NONE);
  });

  test('brings new bookings too, which can’t be sorted by date yet, but doesn’t depend on them', async () => {
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    // This booking is listed but has no details, so there is no departure by which it could be
    // placed on a page.
    const items = [{ pnr: 'TRPH72', lastName: 'Brandsma' }];
    play(answerWith({ data: { identityBookings: { items, pagination: { totalItems: 11 } } } }));
    await store.dispatch(fetchAccountBookings(upcoming));
    play();
    addStored(sampleBookings.oneWay());

    // A first failure within the page would hold everything back. The new booking only comes along
    // with the page, so its failure doesn't: `NWTC42` still changes from `de-de` to `uk-en`.
    playFor('TRPH72', fail);
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    expect(find('NWTC42')?.details?.locale).toBe('uk-en');
    playNetwork(answer);
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    expect(find('TRPH72')?.details).toBeTruthy();
  });

  test('leaves out a booking that the service no longer opens', async () => {
    // A null login without errors is an answer, not a failure. The booking is skipped, the other
    // nine are stored at once, and no error is reported.
    play({ operation: 'bookingLogin', times: 1, ...answerWith({ data: { bookingLogin: null } }) });
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    const stored = Object.values(bookingsState().upcoming.bookings);
    expect(stored.filter(booking => !booking.details)).toHaveLength(1);
    expect(bookingsState().upcoming.status).toBe(BookingsLoadStatus.NONE);
  });

  test('keeps tickets, and skips bookings removed from the list meanwhile', async () => {
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    store.dispatch(addTicketsToBooking({ pnr: 'NWTC42', tickets: [ticket] }));
    play({ kind: 'hold', operation: 'bookingLogin' });
    const page = store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    while (world.held.length < 10) await new Promise(setImmediate);
    // Ten answers are on their way while the list is emptied. Storing them all would bring back
    // nine bookings that were removed. `NWTC42` is put back below, so it takes the new details and
    // keeps the ticket that is stored with it.
    store.dispatch(resetAccountBookings());
    addStored(sampleBookings.oneWay());
    store.dispatch(addTicketsToBooking({ pnr: 'NWTC42', tickets: [ticket] }));
    world.letGo();
    await page;
    expect(Object.keys(bookingsState().upcoming.bookings)).toEqual(['NWTC42']);
    expect(find('NWTC42')?.details).toMatchObject({ locale: 'uk-en', tickets: [ticket] });
  });

  test('requests nothing beyond the end of the list, and moves arrived bookings', async () => {
    add('OLD001', { outbound: [aLeg({ departsIn: -days(2) })] });
    world.forgetRecords();
    // The past holds at most `OLD001`, so its seventh page is empty and no login is sent. The
    // thunk still has to file arrived bookings, which is how `OLD001` gets from upcoming to past.
    await store.dispatch(fetchPaginatedBookingsDetails({ ...past, page: 7 }));
    expect(world.records).toEqual([]);
    expect(bookingsState().past.bookings).toHaveProperty('OLD001');
  });
});

test('a response that says nothing new leaves the store untouched', async () => {
  const request = { pnr: 'NWTC42', lastName: 'Whitcombe' };
  store.dispatch(addManualBooking({ ...request, details: aBooking() }));
  // The first fetch replaces the sample with the service's record. Only the second one finds
  // nothing new.
  await store.dispatch(fetchBookingDetails(request));
  const before = store.getState().bookingsVireo.upcoming;
  await store.dispatch(fetchBookingDetails(request));
  // Identity matters here: a new object with equal content would make subscribers that compare
  // references update for nothing.
  expect(store.getState().bookingsVireo.upcoming).toBe(before);
});

test('a single fetch merges the new record into the old one', async () => {
  addStored(sampleBookings.oneWay());
  store.dispatch(addTicketsToBooking({ pnr: 'NWTC42', tickets: [ticket] }));
  const request = { pnr: 'NWTC42', lastName: 'Whitcombe' };

  // A login under another last name opens no booking, and the stored one must outlast that answer.
  await store.dispatch(fetchBookingDetails({ ...request, lastName: 'Somebody' }));
  expect(find('NWTC42')?.details?.locale).toBe('de-de');
  await store.dispatch(fetchBookingDetails(request));
  expect(find('NWTC42')?.details).toMatchObject({ locale: 'uk-en', tickets: [ticket] });
});

describe('a response with partial failures', () => {
  const booked = aBooking({ reference: 'PARTLY', locale: 'de-de' });
  const [leg] = booked.outbound;
  // The new names and the new `locale` have to get through, while the null `timing` must not
  // replace the stored one. So the merged result differs both from what was stored and from what
  // arrived.
  const passengers = booked.passengers?.map(passenger => ({ ...passenger, firstName: 'New' }));
  const partly = {
    ...booked,
    locale: 'uk-en',
    outbound: [{ ...leg, timing: null }],
    passengers,
  };
  // Hides the outer `play` within this block. Any request is answered with `partly` and the given
  // errors beside it.
  const play = (...errors: { message: string; path?: (string | number)[] }[]) =>
    world.change({ faults: [answerWith({ data: { bookingLogin: { booking: partly } }, errors })] });
  const load = () => store.dispatch(fetchBookingDetails({ pnr: 'PARTLY', lastName: 'Whitcombe' }));

  test.each([
    ['says where', ['bookingLogin', 'booking', 'outbound', 0, 'timing']],
    ['keeps to itself where', undefined],
  ])('and %s keeps what is stored there', async (_case, path) => {
    store.dispatch(addManualBooking({ pnr: 'PARTLY', lastName: 'Whitcombe', details: booked }));
    store.dispatch(addTicketsToBooking({ pnr: 'PARTLY', tickets: [ticket] }));
    // A path names the field that failed. Without one, the null itself has to be enough: as long
    // as there are errors, it is taken for a gap and not for a new value. Both cases must end with
    // the same booking.
    play({ message: 'x', path });
    await load();
    // Filing needs to know when the trip ends. The booking has to be among the upcoming ones
    // afterwards, with the stored `timing` in the place of the null.
    store.dispatch(moveUpcomingToPast());
    expect(bookingsState().upcoming.bookings.PARTLY?.details).toEqual({
      ...partly,
      outbound: booked.outbound,
      tickets: [ticket],
    });
  });

  test('opens a booking that wasn’t stored yet', async () => {
    // Without stored details there is nothing to fill the gap from, so the incomplete answer is
    // stored as it is, which is better than no booking.
    store.dispatch(
      addManualBooking({ pnr: 'PARTLY', lastName: 'Whitcombe', details: null as never }),
    );
    play({ message: 'x' });
    await load();
    expect(find('PARTLY')?.details).toEqual(partly);
  });
});

describe('a booking that was changed', () => {
  const request = { pnr: 'NWTC42', lastName: 'Whitcombe' };
  const noTickets = answerWith({ data: { bookingLogin: { booking: { tickets: null } } } });

  // Leaves a booking with a foreign `locale`, an old ticket and the mark of a change. In the tests
  // below, the `locale` tells whether new details were stored, and the ticket whether new tickets
  // were.
  beforeEach(() => {
    addStored(sampleBookings.oneWay());
    store.dispatch(addTicketsToBooking({ pnr: 'NWTC42', tickets: [ticket] }));
    store.dispatch(bookingChanged({ pnr: 'NWTC42' }));
  });

  test.each<[string, Fault]>([
    ['without its tickets', { kind: 'drop', operation: 'getTickets' }],
    ['without itself', { kind: 'drop', operation: 'bookingLogin' }],
  ])(
    'keeps its ticket while a response arrives %s, and is complete afterwards',
    async (_case, fault) => {
      // One half of the answer is missing, either the tickets or the booking itself. The old
      // ticket stays usable and the mark stays set, so the page of details below knows that it has
      // to bring both.
      play({ ...fault, times: 1 });
      await store.dispatch(fetchBookingDetails(request));
      expect(find('NWTC42')).toMatchObject({ isOutdated: true, details: { tickets: [ticket] } });

      await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
      expect(find('NWTC42')).not.toHaveProperty('isOutdated');
      expect(find('NWTC42')?.details?.locale).toBe('uk-en');
      // The ticket from the `beforeEach` has no barcode image, so an image proves that this one
      // was loaded.
      expect(find('NWTC42')?.details?.tickets).toEqual([
        expect.objectContaining({ barcodeImage: expect.any(String) }),
      ]);
    },
  );

  test('keeps its old tickets if the service has none', async () => {
    // The details are new, but the answer about the tickets holds null, which replaces nothing.
    play({ ...noTickets, operation: 'getTickets' });
    await store.dispatch(fetchBookingDetails(request));
    expect(find('NWTC42')?.details).toMatchObject({ locale: 'uk-en', tickets: [ticket] });
  });

  test('needs no tickets once it is cancelled', async () => {
    // The only product of the only leg is cancelled, so there is no train left to hold a ticket
    // for. The stored ticket goes although the request for new ones fails, where a booking that
    // still runs would keep it.
    const cancelled = aBooking({ outbound: [aLeg({ products: [{ isCancelled: true }] })] });
    play(
      {
        ...answerWith({ data: { bookingLogin: { booking: cancelled } } }),
        operation: 'bookingLogin',
      },
      { kind: 'drop', operation: 'getTickets' },
    );
    await store.dispatch(fetchBookingDetails(request));
    expect(find('NWTC42')?.details?.outbound).toEqual(cancelled.outbound);
    expect(find('NWTC42')?.details?.tickets).toBeUndefined();
  });

  test('ignores responses older than the change, and asks again', async () => {
    play({ kind: 'hold', times: 1 });
    // Sent before the booking is stored and marked as changed, which makes the answer older than
    // the change.
    const asked = store.dispatch(fetchBookingDetails({ ...request, pnr: 'RTNP61' }));
    addStored(sampleBookings.return());
    store.dispatch(bookingChanged({ pnr: 'RTNP61' }));
    while (world.held.length === 0) await new Promise(setImmediate);
    // The thunk discards the held answer and asks again. Those requests are dropped, so the
    // `locale` stays `de-de`. A fault disappears once it has been used up, so the empty list at
    // the end proves that both drops met a request.
    play({ kind: 'drop', times: 2 });
    world.letGo();
    await asked;
    expect(find('RTNP61')?.details?.locale).toBe('de-de');
    expect(world.settings.faults).toEqual([]);
  });
});

describe('a booking that was changed elsewhere', () => {
  const request = { pnr: 'TRPH72', lastName: 'Brandsma' };
  /** What the barcodes are for: ticket, train, passenger, stations, departure and seat. */
  const readTickets = () =>
    find('TRPH72')?.details?.tickets?.map(({ barcodeString }) => barcodeString);
  /** Both trains leave a day later, and the tickets keep their numbers. */
  const exchange = () => {
    // Changes the service's record alone. The phone learns of it only from its next request.
    const record = world.part(makeBookings).get('TRPH72') as BookingRecord;
    record.booking = postpone(record.booking, 1);
  };
  // Draws the tickets anew from the service's present record. Ticket numbers can stay the same
  // after an exchange, so only the barcodes tell whether the phone has the current ones.
  const readCurrent = async () => {
    const booking = world.part(makeBookings).get('TRPH72')?.booking as Booking;
    return (await drawTickets(booking)).map(({ barcodeString }) => barcodeString);
  };

  // The tests start with a booking and tickets that both match the service.
  beforeEach(async () => {
    const details = world.part(makeBookings).get('TRPH72')?.booking as Booking;
    store.dispatch(addManualBooking({ ...request, details }));
    await store.dispatch(fetchBookingDetails({ ...request, withTickets: true }));
  });

  test.each(['exchanged-elsewhere', 'exchanged-for-new-tickets', 'refunded-elsewhere'] as const)(
    'has its new tickets after any refresh: %s',
    async scenario => {
      world.play(scenario);
      // Tickets are not asked for here. The refresh itself has to notice from the new details that
      // the stored ones no longer fit, and load them.
      await store.dispatch(fetchBookingDetails(request));
      expect(readTickets()).toEqual(await readCurrent());
      expect(find('TRPH72')).not.toHaveProperty('isOutdated');
    },
  );

  test('has every ticket that the service returns, whatever else fails', async () => {
    world.play('exchanged-elsewhere');
    play({ kind: 'drop', operation: 'getTickets' });
    await store.dispatch(fetchBookingDetails(request));
    // This exchange makes only the first ticket invalid. It is removed even though its successor
    // couldn't be loaded, and the others stay because they still match.
    expect(readTickets()).toEqual((await readCurrent()).slice(1));

    // Now the other half fails. The tickets are stored without a new booking, but the mark stays,
    // since the booking itself hasn't been read.
    play({ kind: 'drop', operation: 'bookingLogin' });
    await store.dispatch(fetchBookingDetails(request));
    expect(readTickets()).toEqual(await readCurrent());
    expect(find('TRPH72')).toMatchObject({ isOutdated: true });

    // These errors come beside usable data, and that is enough to take the mark away.
    play({ kind: 'errors', errors: [{ message: 'x' }] });
    await store.dispatch(fetchBookingDetails(request));
    expect(find('TRPH72')).not.toHaveProperty('isOutdated');
  });

  test.each([
    ['booking', 'bookingLogin'],
    ['tickets', 'getTickets'],
  ])('stays as it is now when an older response with the %s arrives late', async (_, operation) => {
    play({ kind: 'hold', operation, times: 1 });
    const late = store.dispatch(fetchBookingDetails({ ...request, withTickets: true }));
    while (world.held.length === 0) await new Promise(setImmediate);
    exchange();
    await store.dispatch(fetchBookingDetails(request));

    // From here on new requests fail, so the late thunk can't hide an overwritten booking by
    // asking again. If its old answer were stored, the barcodes below would differ.
    world.change({ faults: [{ kind: 'drop' }] });
    world.letGo();
    await late;
    expect(readTickets()).toEqual(await readCurrent());
  });

  test('has no old ticket for its new train, even if the new ones can’t be loaded', async () => {
    play({ kind: 'hold', operation: 'getTickets', times: 1 });
    const late = store.dispatch(fetchBookingDetails({ ...request, withTickets: true }));
    while (world.held.length === 0) await new Promise(setImmediate);
    exchange();
    play({ kind: 'drop', operation: 'getTickets' });
    await store.dispatch(fetchBookingDetails(request));

    // The held tickets are for the trains before the exchange, and the stored booking is already a
    // day further. Having no ticket is right here, since an old one would be for a train that the
    // travellers no longer have.
    world.letGo();
    await late;
    expect(readTickets()).toBeUndefined();
  });

  test('stays as it is now when an older response arrives at the same moment', async () => {
    play({ kind: 'hold' });
    const load = () => store.dispatch(fetchBookingDetails({ ...request, withTickets: true }));
    const older = load();
    // The older load has two requests under way: one for the booking and one for the tickets.
    while (world.held.length < 2) await new Promise(setImmediate);
    exchange();
    play({ kind: 'hold', operation: 'bookingLogin' }, { kind: 'drop', operation: 'getTickets' });
    const newer = load();
    // The newer load adds just its booking to the held ones, as its tickets are dropped at once.
    while (world.held.length < 3) await new Promise(setImmediate);

    // Lets both bookings go together, while the older load still waits for its tickets. When those
    // arrive too, the older load must change nothing that the newer one has stored.
    for (const { operation, letGo } of world.held) if (operation === 'bookingLogin') letGo();
    await newer;
    const changed = find('TRPH72');
    world.letGo();
    await older;
    expect(find('TRPH72')).toEqual(changed);
  });

  test.each<[string, Fault[]]>([
    ['with', []],
    ['still without', [{ kind: 'drop', operation: 'getTickets' }]],
  ])('stays as it is now, %s its tickets, when a page ends that was slow', async (_, faults) => {
    add('SLOWER');
    // One slow booking keeps the page open after `TRPH72` has been answered, so the page carries a
    // copy of it from before the exchange.
    playFor('SLOWER', () => world.hold('gateway', 'bookingLogin'));
    world.forgetRecords();
    const page = store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    while (world.records.length === 0) await new Promise(setImmediate);

    exchange();
    play(...faults);
    // The change and the single fetch both come after the page's request. When the page ends at
    // last, it must leave this booking out, even in the case where the fetch got no tickets and
    // the booking is still incomplete.
    store.dispatch(bookingChanged({ pnr: 'TRPH72' }));
    await store.dispatch(fetchBookingDetails(request));
    const changed = find('TRPH72');
    world.letGo();
    await page;
    expect(find('TRPH72')).toEqual(changed);
  });

  test('has its new tickets too if its former trains had arrived', async () => {
    fileAsPast();
    world.play('exchanged-elsewhere');
    // The account lists the booking as upcoming while the phone has it, with its former trains,
    // among the past ones. The page of details must compare with that stored version, or it
    // wouldn't notice that the tickets belong to other trains.
    const items = [request];
    play({
      operation: 'identityBookings',
      ...answerWith({ data: { identityBookings: { items, pagination: { totalItems: 1 } } } }),
    });
    await store.dispatch(fetchAccountBookings(upcoming));
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    expect(readTickets()).toEqual(await readCurrent());
    expect(find('TRPH72')).not.toHaveProperty('isOutdated');
  });

  test('has no invalid ticket while the new ones are loading', async () => {
    world.play('exchanged-elsewhere');
    play({ kind: 'hold', operation: 'getTickets' });
    const refresh = store.dispatch(fetchBookingDetails(request));
    // The new details are stored before the tickets arrive, so this state can be seen on the
    // phone: the booking is marked, and the one ticket that the exchange made invalid is already
    // gone.
    while (world.held.length === 0) await new Promise(setImmediate);
    expect(find('TRPH72')).toMatchObject({ isOutdated: true });
    expect(readTickets()).toEqual((await readCurrent()).slice(1));
    world.letGo();
    await refresh;
    expect(readTickets()).toEqual(await readCurrent());
  });

  test('is complete although an open ticket page has asked for the same trains meanwhile', async () => {
    exchange();
    play({ kind: 'hold', operation: 'getTickets', times: 1 });
    const refresh = store.dispatch(fetchBookingDetails(request));
    while (world.held.length === 0) await new Promise(setImmediate);
    // The second load starts later and gets no tickets. That must not make the first load's
    // tickets count as outdated, because they are for the very trains that are stored now. They
    // are accepted and take the mark away.
    play({ kind: 'drop', operation: 'getTickets' });
    await store.dispatch(fetchBookingDetails({ ...request, withTickets: true }));
    expect(find('TRPH72')).toMatchObject({ isOutdated: true });
    world.letGo();
    await refresh;
    expect(readTickets()).toEqual(await readCurrent());
    expect(find('TRPH72')).not.toHaveProperty('isOutdated');
  });

  test('keeps its tickets if it is only added again', async () => {
    const details = world.part(makeBookings).get('TRPH72')?.booking as Booking;
    // Adding replaces the details with the same ones as before, so the tickets loaded since then
    // have to be carried over.
    store.dispatch(addManualBooking({ ...request, details }));
    expect(readTickets()).toEqual(await readCurrent());
  });
});

describe('when the network returns', () => {
  const load = async () => {
    await store.dispatch(fetchAccountBookings(upcoming));
    await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
  };

  test.each<[string, Fault]>([
    ['a list that failed', { kind: 'drop', operation: 'identityBookings' }],
    ['bookings that failed', { kind: 'drop', operation: 'bookingLogin' }],
    [
      'bookings that came as an error',
      {
        ...answerWith({ data: { bookingLogin: null }, errors: [{ message: 'x' }] }),
        operation: 'bookingLogin',
      },
    ],
    ['bookings that nobody answers any more', { kind: 'hold', operation: 'bookingLogin' }],
  ])('%s: the trips come by themselves', async (_, fault) => {
    store.dispatch(updateUser({ data: sampleCustomers.tier1 }));
    play(fault);
    const loading = load();
    // Held logins keep `loading` from ending, so this case waits until all ten are stuck. In the
    // others the load ends with its failure.
    if (fault.kind === 'hold') while (world.held.length < 10) await new Promise(setImmediate);
    else await loading;

    play();
    // In the held case the first ten logins are still waiting here. The refresh must send its own
    // instead of sharing them, as two loads normally would, because the trips have to appear
    // before `letGo`.
    store.dispatch(refreshOutdatedBookings());
    await waitFor(() => expect(find('NWTC42')?.details).toBeTruthy());
    world.letGo();
    await loading;
  });

  test('what only fails now is asked for again, since it was sent before', async () => {
    store.dispatch(updateUser({ data: sampleCustomers.tier1 }));
    await load();
    play({ kind: 'hold' }, { kind: 'loseAnswer' });
    const listing = store.dispatch(fetchAccountBookings(upcoming));
    const details = store.dispatch(fetchPaginatedBookingsDetails(upcoming));
    // Eleven are the list and the ten logins of the page.
    while (world.held.length < 11) await new Promise(setImmediate);
    play();
    // The network returns while the old requests are still open, and only then are their answers
    // lost. Such a failure says nothing about the present connection, so the thunks ask again
    // instead of reporting it. `unwrap` would throw if one of them were rejected.
    store.dispatch(refreshOutdatedBookings());
    world.letGo();
    await Promise.all([listing.unwrap(), details.unwrap()]);
    expect(bookingsState().upcoming.status).toBe(BookingsLoadStatus.NONE);
  });
});

test('trips that were booked elsewhere are looked for until the list comes, and no failure is told', async () => {
  store.dispatch(updateUser({ data: sampleCustomers.tier1 }));
  const statuses = new Set<BookingsLoadStatus>();
  // Collects each status on the way, since an error could be gone again by the end of the test.
  store.subscribe(() => statuses.add(bookingsState().upcoming.status));
  play({ kind: 'drop', operation: 'identityBookings', times: 1 });
  store.dispatch(loadNewBookings());
  await waitFor(() => {
    // `waitFor` runs this block until it passes, so the dispatch is repeated. The first list
    // fails, and the search has to go on until one arrives; if it were given up after that
    // failure, the trips would never come.
    store.dispatch(loadMissingBookings());
    expect(find('NWTC42')?.details).toBeTruthy();
  });
  expect(statuses).not.toContain(BookingsLoadStatus.ERROR);
});

test('tickets that couldn’t be downloaded come by themselves when the network returns', async () => {
  addStored(sampleBookings.return());
  const request = { pnr: 'RTNP61', lastName: 'Whitcombe' };
  play({ kind: 'hold', operation: 'bookingLogin', times: 1 });
  const refreshBeside = store.dispatch(fetchBookingDetails(request));
  while (world.held.length === 0) await new Promise(setImmediate);
  play({ kind: 'drop', operation: 'getTickets' });
  await store.dispatch(fetchBookingDetails({ ...request, withTickets: true }));
  world.letGo();
  await refreshBeside;
  // Neither this refresh nor the one held above asked for tickets, and both end after the download
  // has failed. They must not make the booking pass for complete, or nothing would ask for its
  // tickets when the network returns.
  await store.dispatch(fetchBookingDetails(request));
  expect(find('RTNP61')?.details?.tickets).toBeUndefined();

  play();
  store.dispatch(refreshOutdatedBookings());
  await waitFor(() => expect(find('RTNP61')?.details?.tickets).toHaveLength(4));
});

test('without mobile tickets there is nothing to download, also after a change', async () => {
  const request = { pnr: 'NWTC42', lastName: 'Whitcombe' };
  const isComplete = () => hasCurrentTickets(find('NWTC42') ?? { details: null });
  addStored(sampleBookings.oneWay());
  play({
    ...answerWith({ data: { bookingLogin: { booking: { tickets: [] } } } }),
    operation: 'getTickets',
  });
  await store.dispatch(fetchBookingDetails(request));
  // Nobody has asked for tickets so far, so having none proves nothing yet.
  expect(isComplete()).toBe(false);
  // An empty list is an answer: there is nothing to download. The plain refresh that follows must
  // not forget this, or the app would go on asking for tickets that don't exist.
  await store.dispatch(fetchBookingDetails({ ...request, withTickets: true }));
  await store.dispatch(fetchBookingDetails(request));
  expect(isComplete()).toBe(true);

  // After a change the earlier answer no longer counts, as the booking may have tickets now. For a
  // changed booking the plain fetch asks for them too, and the empty list settles it again.
  store.dispatch(bookingChanged({ pnr: 'NWTC42' }));
  expect(isComplete()).toBe(false);
  await store.dispatch(fetchBookingDetails(request));
  expect(isComplete()).toBe(true);
});

describe('stored tickets', () => {
  const [out, back] = ['809156001', '809156002'].map(
    ticketNumber => ({ ...ticket, ticketNumber }) as Ticket,
  ) as [Ticket, Ticket];
  const newOut = { ...out, barcodeString: 'new' };

  // A null is a ticket that failed to load. `newOut` has the number of `out` and takes its place.
  // With `[null, newOut]` nothing is known about `back`, so it stays, whereas `[newOut]` alone is
  // a whole answer and `back` goes.
  test.each([
    ['go with a whole answer', [newOut], [newOut]],
    ['outlast an empty one', [], [out, back]],
    ['outlast one that failed whole', [null, null], [out, back]],
    ['stay where an answer failed in part', [null, newOut], [newOut, back]],
  ])('%s', (_case, tickets, left) => {
    add('TICKET');
    store.dispatch(addTicketsToBooking({ pnr: 'TICKET', tickets: [out, back] }));
    store.dispatch(addTicketsToBooking({ pnr: 'TICKET', tickets }));
    expect(find('TICKET')?.details?.tickets).toEqual(left);
  });
});

test('arrived bookings move with their tickets, and those never loaded are removed', async () => {
  await store.dispatch(fetchAccountBookings(upcoming));
  // An hour after departure this trip is still under way and stays upcoming. `OLD001` left two
  // days ago and has arrived.
  add('ONWAY1', { outbound: [aLeg({ departsIn: -hours(1) })] });
  add('OLD001', { outbound: [aLeg({ departsIn: -days(2) })] });
  store.dispatch(addTicketsToBooking({ pnr: 'OLD001', tickets: [ticket] }));

  store.dispatch(moveUpcomingToPast());
  expect(Object.keys(bookingsState().past.bookings)).toEqual(['OLD001']);
  expect(find('OLD001')?.details?.tickets).toEqual([ticket]);
  // The bookings from the account's list have no details and so no date to file them by. The move
  // leaves them where they are, and this action removes them.
  store.dispatch(cleanUnloadedBookings());
  expect(Object.keys(bookingsState().upcoming.bookings)).toEqual(['ONWAY1']);
});

test('a booking that a fast clock had moved to the past comes back with its tickets', async () => {
  add('NWTC42', { outbound: [aLeg({ departsIn: days(2) })] });
  store.dispatch(addTicketsToBooking({ pnr: 'NWTC42', tickets: [ticket] }));
  fileAsPast();
  expect(bookingsState().upcoming.bookings).toEqual({});

  await store.dispatch(fetchAccountBookings(upcoming));
  // The clock is right again and the trip is two days ahead, so this move must not send it back to
  // the past. The list has made it an account booking, and it has brought its details and ticket
  // along.
  store.dispatch(moveUpcomingToPast());
  expect(bookingsState().past.bookings).toEqual({});
  expect(find('NWTC42')).toMatchObject({ type: 'ACCOUNT', details: { tickets: [ticket] } });
});

describe('a look at the home tab', () => {
  const look = () => store.dispatch(refreshTrips());
  const addArrived = (pnr: string) => {
    add(pnr, { outbound: [aLeg({ departsIn: -days(2) })] });
    store.dispatch(moveUpcomingToPast());
    expect(bookingsState().past.bookings).toHaveProperty(pnr);
  };

  test('finds a trip again that was exchanged elsewhere before its old trains left', async () => {
    addArrived('NWTC42');
    const meet = jest.fn(fail);
    playFor('NWTC42', meet);
    await look();
    // The second look sends nothing, although the first request failed. Otherwise each visit to
    // the tab would repeat it while the phone is offline. The next attempt comes with
    // `refreshOutdatedBookings`.
    await look();
    expect(meet).toHaveBeenCalledTimes(1);

    playNetwork(answer);
    store.dispatch(refreshOutdatedBookings());
    // The service's record has trains that are yet to leave, so the booking moves from past to
    // upcoming and doesn't stay in both.
    await waitFor(() => expect(bookingsState().upcoming.bookings).toHaveProperty('NWTC42'));
    expect(bookingsState().past.bookings).toEqual({});
  });

  test('asks once for a trip that is over, even if the service no longer has it', async () => {
    addArrived('OLD001');
    const meet = jest.fn(async () => {});
    playFor('OLD001', meet);
    await look();
    await look();
    // The service did answer here, if only that it has no such booking. That settles the matter,
    // unlike the failure in the test above, so neither this refresh nor another look asks again.
    store.dispatch(refreshOutdatedBookings());
    await look();
    expect(meet).toHaveBeenCalledTimes(1);
  });

  test('takes away the notice of a cancelled train that a couple has exchanged elsewhere', async () => {
    // Two bookings are needed, because the notice shows just one of them. If only that one were
    // refreshed, the other would take its place and the notice would stay.
    for (const reference of ['NWTC42', 'RTNP61'])
      addStored({ ...sampleBookings.cancelledByOperator(), reference });
    const findNotice = () => getLatestDisruptedBooking(store.getState())?.details;
    expect(hasDisruptions(findNotice())).toBe(true);
    await look();
    expect(hasDisruptions(findNotice())).toBe(false);
  });
});

test('a trip that has arrived is past, although the account no longer lists it as upcoming', async () => {
  const details = aBooking({ outbound: [aLeg({ departsIn: -hours(5) })] });
  store.dispatch(
    addManualBooking({ pnr: 'NWTC42', lastName: 'Whitcombe', details, type: 'ACCOUNT' }),
  );
  // A complete list without entries removes the account bookings that it doesn't name. This trip
  // arrived long enough ago to be past, so it has to be filed there before the list can remove it,
  // or it would vanish from the phone.
  play(answerWith({ data: { identityBookings: { items: [], pagination: { totalItems: 0 } } } }));
  await store.dispatch(resyncAccountBookings(upcoming));
  expect(bookingsState().upcoming.bookings).toEqual({});
  expect(bookingsState().past.bookings).toHaveProperty('NWTC42');
});

test('an arrived booking stays past, with its tickets, while the account still lists it as upcoming', async () => {
  add('OLD001', { outbound: [aLeg({ departsIn: -hours(5) })] });
  store.dispatch(addTicketsToBooking({ pnr: 'OLD001', tickets: [ticket] }));
  store.dispatch(moveUpcomingToPast());

  const items = [{ pnr: 'OLD001', lastName: 'Whitcombe' }];
  // The account still calls the trip upcoming, and the logins fail, so no new details can correct
  // that. The phone has only its stored times to go by.
  play(
    { kind: 'drop', operation: 'bookingLogin' },
    answerWith({ data: { identityBookings: { items, pagination: { totalItems: 1 } } } }),
  );
  await store.dispatch(fetchAccountBookings(upcoming));
  expect(find('OLD001')?.details?.tickets).toEqual([ticket]);
  await store.dispatch(fetchPaginatedBookingsDetails(upcoming));
  // The list of upcoming trips is empty and has no entry without details, which would show an
  // arrived trip as one that is still loading.
  expect(bookingsState().upcoming).toEqual({ status: BookingsLoadStatus.ERROR, bookings: {} });
  // No details are loaded after this list, so the listing itself has to leave the arrived booking
  // in the past with its ticket.
  await store.dispatch(fetchAccountBookings({ ...upcoming, isSilent: true }));
  expect(bookingsState().upcoming.bookings).toEqual({});
  expect(find('OLD001')?.details?.tickets).toEqual([ticket]);
});
