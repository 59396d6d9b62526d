/*
 * Runs the restore and the saving together against a storage in memory, and judges them by the
 * state of the store and by what the storage holds afterwards. A typical test seeds a storage,
 * starts a store on it, dispatches some actions, lets the fake clock run and then starts a second
 * store on the same storage to see what a later run of the app would find. Time stands still
 * unless a test moves it, so a start that meets failing reads must be begun, then given time, and
 * only then awaited. Storages that fail are made by spreading a working one and replacing a
 * method, so both share the same entries and the same log of writes.
 */
import { accountListing, bookingDetails, detailsPage } from '@/data/bookings/actions';
import {
  addManualBooking,
  bookingChanged,
  removeBooking,
  resetAccountBookings,
} from '@/data/bookings/slice';
import { BookingType, SearchType } from '@/data/bookings/state';
import type { Ticket } from '@/data/bookings/state';
import { updateUser } from '@/data/customer/actions';
import type { Customer } from '@/data/customer/state';
import { crashReports } from '@/platform/crashReports';
import { foreground } from '@/platform/foreground';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { restoreAndSave } from '.';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { days } from '../../../../simulator/samples/durations';
import { initialRtti } from '../legacy/rtti/state';
import { storeCid } from '../slices/app/actions';
import { updateConnectionStatus } from '../slices/connection/slice';
import { initialLoad } from '../slices/launch/slice';
import { incrementLaunchCount } from '../slices/loginSplash/slice';
import { createStore } from '../store';

/**
 * `entries` is the content as it stands now. `written` is a log of the keys handed to `setItems`,
 * in order and with repetitions, and a removed key appears there too.
 */
type Memory = KeyValueStorage & { entries: Map<string, string>; written: string[] };

/**
 * Seeds are stored as JSON text under the prefix `store:`, as the restore expects them: `{ launch:
 * … }` becomes the entry `store:launch`. Seeding isn't logged in `written`, so the log starts
 * empty.
 */
function aStorage(saved: Record<string, unknown> = {}): Memory {
  const entries = new Map(
    Object.entries(saved).map(([key, record]) => [`store:${key}`, JSON.stringify(record)]),
  );
  const written: string[] = [];
  return {
    entries,
    written,
    getItem: async key => entries.get(key) ?? null,
    getKeys: async () => [...entries.keys()],
    setItems: async texts => {
      for (const [key, text] of Object.entries(texts)) {
        // Only null removes an entry; an empty text would be stored like any other.
        if (text === null) entries.delete(key);
        else entries.set(key, text);
      }
      // Logged after the loop, removals included, so a test can tell that a key was touched even
      // if no entry is left of it.
      written.push(...Object.keys(texts));
    },
  };
}

/**
 * The record has no PNR of its own. It is found in the key of the entry and in the list.
 */
const aStoredBooking = (type: string) => ({ details: aBooking(), lastName: 'Oakes', type });

/** Each has an entry of its own, and a list names them all. */
const savedBookings = (types: Record<string, string>, customerId?: string) => ({
  ...Object.fromEntries(
    Object.entries(types).map(([pnr, type]) => [
      `bookingsVireo/upcoming/${pnr}`,
      { ...aStoredBooking(type), customerId },
    ]),
  ),
  bookingsVireo: {
    customerId,
    entries: Object.entries(types).map(([pnr, type]) => {
      // For `{ MINE: 'MANUAL' }` the result has two records: `bookingsVireo/upcoming/MINE` with
      // the booking, and `bookingsVireo` with one entry that names it. Without a `customerId`,
      // JSON leaves that field out of both.
      return { list: 'upcoming', pnr, type, arrivals: [] };
    }),
  },
});

async function startWith(storage: KeyValueStorage) {
  const store = createStore();
  // Waits for the first part of the restore only and ignores the `restoreRest` it returns. With
  // many saved bookings the store then holds just the next ones. The store goes on saving to this
  // storage for the rest of the test, also when another one is started on it.
  await restoreAndSave(store, storage);
  return store;
}

/**
 * The keys come in the order in which the bookings were inserted, so a test that compares without
 * sorting also checks the order.
 */
const getPnrs = (store: ReturnType<typeof createStore>) =>
  Object.keys(store.getState().bookingsVireo.upcoming.bookings);

/**
 * The same count gives the same PNR: `aTripIn(2)` is `IN2DAYS` each time, so adding it again
 * concerns the booking that is already there.
 */
const aTripIn = (count: number) => ({
  pnr: `IN${count}DAYS`,
  lastName: 'Oakes',
  details: aBooking({ outbound: [aLeg({ departsIn: days(count) })] }),
});

/** Saved by an earlier run of the app. */
async function aPhoneWith(trips: ReturnType<typeof aTripIn>[]): Promise<Memory> {
  const storage = aStorage();
  const store = await startWith(storage);
  for (const trip of trips) store.dispatch(addManualBooking(trip));
  await allIsWritten();
  // Emptied in place, because `setItems` keeps pushing to this very array. A new array assigned
  // here would stay empty whatever is written. From now on the log shows only what the test itself
  // causes.
  storage.written.length = 0;
  return storage;
}

/**
 * The state directly after the start, before any action could change it.
 */
const restored = async (saved: Record<string, unknown>) =>
  (await startWith(aStorage(saved))).getState();

/** What can't be read is tried again for ever, so there are always timers left. */
const allIsWritten = () => jest.advanceTimersByTimeAsync(10_000);

/**
 * Lets promises settle without moving the clock, so a write that first waited for a delay would
 * not be done by then.
 */
const nothingButPromises = () => jest.advanceTimersByTimeAsync(0);

// Has to come before a store is started, so that the pauses and retries of the restore are set on
// the fake clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Retries that are still waiting on the fake clock must not run into the next test. The mocks
  // are undone as well, since `foreground` and `crashReports` are shared by the tests.
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('what a start brings back', () => {
  test('keeps every initial record at a first start', async () => {
    expect(await restored({})).toEqual(createStore().getState());
  });

  test('saved fields replace present ones as a whole; a field added later keeps its initial value', async () => {
    // The merge is one level deep. `app` keeps its initial `analyticsFlag` because the saved
    // record has none, but `notificationsEnabled` is taken over as it was saved, without adding
    // the initial flags that are missing in it.
    const { app, launch } = await restored({
      app: { cid: 'MOB-abcde-fghij', notificationsEnabled: { journeyAlerts: true } },
      launch: { initial: false },
      keyOfAnOlderVersion: { some: 'record' },
    });

    expect(app).toMatchObject({ cid: 'MOB-abcde-fghij', analyticsFlag: true });
    expect(app.notificationsEnabled).toEqual({ journeyAlerts: true });
    expect(launch).toMatchObject({ initial: false, GDPRAccepted: false });
  });

  test('no bookings of a former customer, if the app ended before they were removed', async () => {
    // The user is already ben while the bookings still belong to ada, which is what a run leaves
    // that ended between the two writes. ADAS came with ada's account and goes; MINE was added by
    // hand and stays, whoever is signed in.
    const { bookingsVireo } = await restored({
      user: { account: { customerId: 'ben' } },
      ...savedBookings({ MINE: 'MANUAL', ADAS: 'ACCOUNT' }, 'ada'),
    });
    expect(Object.keys(bookingsVireo.upcoming.bookings)).toEqual(['MINE']);
  });

  test('the saved connection overrides one that was reported before the restore', async () => {
    const store = createStore();
    store.dispatch(updateConnectionStatus(true));
    await restoreAndSave(store, aStorage({ connectionState: { isConnected: false } }));

    expect(store.getState().connectionState.isConnected).toBe(false);
  });

  test('train times start empty, and no ticket request is pending any more', async () => {
    const { rtti, tickets } = await restored({
      rtti: { stations: ['any'], stationSelect: { origin: 1, destination: 2 } },
      tickets: { isRequestingTickets: true, allIds: ['ABCDEF'] },
    });

    // The saved `rtti` is ignored altogether, whereas of `tickets` only the flag is reset. The
    // request ended with the former run, so a flag left at true would wait for an answer that
    // can't come.
    expect(rtti).toEqual(initialRtti);
    expect(tickets).toMatchObject({ isRequestingTickets: false, allIds: ['ABCDEF'] });
  });

  // Each row has the saved `auth` record and the `authentication` expected from it. A sign-in
  // survives if it only was being refreshed; with an error, or while still authenticating, it is
  // dropped.
  test.each([
    ['settled', { authentication: { cid: '1' }, isRefreshingAuth: true }, { cid: '1' }],
    ['failed', { authentication: { cid: '1' }, error: 'Authentication Failed.' }, null],
    ['interrupted', { authentication: { cid: '1' }, authenticating: true }, null],
  ])('an old sign-in that had %s', async (_, auth, authentication) => {
    expect((await restored({ auth })).auth).toMatchObject({
      authentication,
      isRefreshingAuth: false,
    });
  });

  test('expired recent stations are dropped, the others keep their order', async () => {
    jest.setSystemTime(new Date('2024-05-10T12:00:00Z'));
    // The clock says 12:00 UTC. The offsets matter: 13:30+02:00 is 11:30 UTC and has expired,
    // 14:30+02:00 is 12:30 UTC and has not. Compared as texts, the second one would wrongly seem
    // to lie in the future.
    const recentStations = [
      { expiresAt: '2024-05-11T12:00:00+02:00', station: { uic: '1' } },
      { expiresAt: '2024-05-10T13:30:00+02:00', station: { uic: '2' } },
      { expiresAt: '2024-05-10T14:30:00+02:00', station: { uic: '3' } },
    ];
    const { bookingMagnetVireo } = await restored({ bookingMagnetVireo: { recentStations } });

    expect(bookingMagnetVireo.recentStations.map(({ station }) => station.uic)).toEqual(['1', '3']);
  });
});

describe('a damaged copy', () => {
  test('loses only its own key, and nothing of it stays on the phone', async () => {
    const storage = aStorage({ launch: { initial: false } });
    // Cut off in the middle of a name, so `JSON.parse` throws and `readRecord` answers null, as if
    // nothing had been saved under this key.
    storage.entries.set('store:bookingsVireo', '{"upcoming":{"book');
    const store = await startWith(storage);

    expect(store.getState().launch.initial).toBe(false);
    expect(store.getState().bookingsVireo.upcoming.bookings).toEqual({});

    // A start alone writes nothing. It takes some change, here one of another key, to queue the
    // keys that don't count as stored as well, and so to replace the damaged text.
    store.dispatch(updateConnectionStatus(false));
    await allIsWritten();
    expect(storage.entries.get('store:bookingsVireo')).toBe('{"entries":[]}');
    expect([...storage.entries.values()].join()).not.toContain('{"upcoming":{"book');
  });

  test('in which every field has another type gives the initial state', async () => {
    const initial = createStore().getState();
    /** If the initial value is null, any type may be saved there. */
    const spoil = (value: unknown): unknown =>
      typeof value === 'string' ? { a: 'record' } : value === null ? null : 'a text';
    // Works on two levels: given the whole state, it turns the records themselves into texts;
    // given a single record, it spoils the fields inside it.
    const spoilFields = (record: object) =>
      Object.fromEntries(Object.entries(record).map(([field, value]) => [field, spoil(value)]));

    expect(await restored(spoilFields(initial))).toEqual(initial);
    const state = await restored(
      Object.fromEntries(Object.entries(initial).map(([key, value]) => [key, spoilFields(value)])),
    );
    expect(state).toEqual(initial);
    // The list of bookings is saved in a form of its own, with `entries`, so this case is given by
    // hand.
    expect((await restored({ bookingsVireo: { entries: 'a text' } })).bookingsVireo).toEqual(
      initial.bookingsVireo,
    );
  });

  test("a list of recent stations in another format doesn't stop the restore", async () => {
    // A number can't be filtered for expired stations as an array can. An error there must stay
    // with its key, which `launch` shows by arriving nonetheless.
    const state = await restored({
      bookingMagnetVireo: { recentStations: 7 },
      launch: { initial: false },
    });
    expect(state.launch.initial).toBe(false);
  });
});

describe('a frequent traveller', () => {
  /** It pauses between its steps. */
  async function complete(restoreRest: () => Promise<void>): Promise<void> {
    // Must not be awaited yet: the pauses end only when the clock is moved on the next line.
    // Running all timers suits storages that can be read, since after a failed read there would
    // always be another retry left.
    const restoring = restoreRest();
    await jest.runAllTimersAsync();
    await restoring;
  }

  // From `IN50DAYS` down to `IN1DAYS`, so the next trip is the one added last. If the first part
  // were chosen by the order of adding, `IN1DAYS` would be missing from it.
  const trips = Array.from({ length: 50 }, (_, index) => aTripIn(50 - index));

  test('sees the next trips first, then all of them, and nothing is written again', async () => {
    const storage = await aPhoneWith(trips);
    const store = createStore();
    const { restoreRest } = await restoreAndSave(store, storage);
    expect(getPnrs(store)).toHaveLength(20);
    expect(getPnrs(store)).toContain('IN1DAYS');

    await complete(restoreRest);
    // Not sorted on purpose: although the next trips were read first, the bookings end up in the
    // order in which they were added.
    expect(getPnrs(store)).toEqual(trips.map(({ pnr }) => pnr));
    await allIsWritten();
    // Inserting the remaining bookings changes the state and so reaches the subscriber of the
    // store. It must recognise them as stored already.
    expect(storage.written).toEqual([]);
  });

  test('keeps what happens before the others are read, even if the app ends then', async () => {
    const storage = await aPhoneWith(trips);
    const store = createStore();
    const { restoreRest } = await restoreAndSave(store, storage);
    store.dispatch(addManualBooking({ ...aTripIn(1), pnr: 'ADDED' }));
    // This trip isn't among the next twenty, so the store doesn't have the booking yet. The change
    // has to be remembered and applied once it has been read.
    store.dispatch(bookingChanged({ pnr: 'IN40DAYS' }));
    await allIsWritten();
    // Stands for an app that ended before `restoreRest` was called. The list written meanwhile by
    // the first store must still lead to the bookings which that store had not read, or they would
    // be missing here.
    const ended = createStore();
    await complete((await restoreAndSave(ended, storage)).restoreRest);
    expect(getPnrs(ended).sort()).toEqual([...trips.map(({ pnr }) => pnr), 'ADDED'].sort());

    // Now the first store goes on after all. Another start shows that the remembered change was
    // saved too, and that the new booking comes after the fifty older ones.
    await complete(restoreRest);
    await allIsWritten();
    const again = createStore();
    await complete((await restoreAndSave(again, storage)).restoreRest);
    const { bookings } = again.getState().bookingsVireo.upcoming;
    expect(Object.keys(bookings)).toEqual([...trips.map(({ pnr }) => pnr), 'ADDED']);
    expect(bookings.IN40DAYS?.isOutdated).toBe(true);
  });
});

describe('a booking that can’t be read', () => {
  const aTicket = { ticketNumber: 'T1' } as Ticket;
  const ada = updateUser({ data: { customerId: 'ada' } as Customer });
  // The listing names the booking without details or tickets. Whatever the store later knows of
  // them must come from `bookingDetails` or from the saved copy.
  const listed = accountListing.fulfilled(
    {
      searchType: SearchType.UPCOMING_BOOKINGS,
      bookings: [{ pnr: 'ADAS', lastName: 'Oakes' }],
      totalItems: 1,
    },
    { searchType: SearchType.UPCOMING_BOOKINGS },
  );

  /** Three bookings, of which two can't be read until `mend` is called. */
  async function aDamagedPhone() {
    const storage = await aPhoneWith([aTripIn(1), aTripIn(2)]);
    const former = await startWith(storage);
    former.dispatch(ada);
    former.dispatch(listed);
    former.dispatch(
      bookingDetails.fulfilled(
        { pnr: 'ADAS', details: aBooking(), tickets: [aTicket] },
        { pnr: 'ADAS', lastName: 'Oakes' },
      ),
    );
    // All three bookings have to be stored intact first, because the damage below concerns reading
    // only.
    await allIsWritten();
    let isDamaged = true;
    // A rejection differs from null: null means that nothing is saved, a rejection that it can't
    // be found out now, so the key is tried again. The list itself, `store:bookingsVireo`, doesn't
    // match and stays readable.
    const getItem = (key: string) =>
      isDamaged && /IN2DAYS|ADAS/.test(key)
        ? Promise.reject(new Error('unreadable'))
        : storage.getItem(key);
    return {
      ...storage,
      getItem,
      // Only flips the variable that `getItem` looks at. Nothing is read again until a test lets
      // time pass for the next retry.
      mend: () => {
        isDamaged = false;
      },
    };
  }

  async function startReadingAll(storage: KeyValueStorage) {
    const store = createStore();
    const { restoreRest } = await restoreAndSave(store, storage);
    const reading = restoreRest();
    // A fixed time instead of running all timers, since the two unreadable bookings are retried
    // without end.
    await jest.advanceTimersByTimeAsync(1000);
    await reading;
    return store;
  }

  test('hides no other, and joins them with its tickets when it can be read', async () => {
    const storage = await aDamagedPhone();
    const store = await startReadingAll(storage);
    expect(getPnrs(store)).toEqual(['IN1DAYS']);

    // The server lists ADAS again while its saved copy is unreadable. This poorer version must not
    // take the place of the stored one, which has the ticket.
    store.dispatch(listed);
    store.dispatch(addManualBooking({ ...aTripIn(3), pnr: 'ADDED' }));
    await allIsWritten();
    // The list is written while IN2DAYS is still unread, and has to name it all the same, next to
    // the new booking.
    expect(storage.entries.get('store:bookingsVireo')).toMatch(/ADDED.*IN2DAYS/);

    storage.mend();
    await jest.advanceTimersByTimeAsync(60_000);
    // The open store shows that the bookings have joined it, the fresh one that the storage holds
    // them as well.
    for (const reader of [store, await startWith(storage)]) {
      const { bookings } = reader.getState().bookingsVireo.upcoming;
      expect(Object.keys(bookings).sort()).toEqual(['ADAS', 'ADDED', 'IN1DAYS', 'IN2DAYS']);
      expect(bookings.ADAS?.details?.tickets).toEqual([aTicket]);
    }
  });

  test('stays away after the traveller removed it or signed out', async () => {
    const storage = await aDamagedPhone();
    const store = await startReadingAll(storage);
    // The unread booking isn't in the store, so the traveller enters it again and then removes it.
    // The older copy, still waiting to be read, must count as removed too.
    store.dispatch(addManualBooking(aTripIn(2)));
    const searchType = SearchType.UPCOMING_BOOKINGS;
    store.dispatch(removeBooking({ pnr: 'IN2DAYS', searchType }));
    store.dispatch(resetAccountBookings());
    await allIsWritten();

    storage.mend();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(getPnrs(store)).toEqual(['IN1DAYS']);
    expect(getPnrs(await startWith(storage))).toEqual(['IN1DAYS']);
    // Joins keys and values, so neither an entry nor a mention in the list may be left.
    expect([...storage.entries].join()).not.toMatch(/IN2DAYS|ADAS/);
  });
});

describe('a damaged list of bookings', () => {
  const searchType = SearchType.UPCOMING_BOOKINGS;
  // Undefined stands for deleting the entry. The first three leave no usable list at all: a
  // missing entry, a text that can't be parsed and a saved null are each read as null. The last is
  // still valid JSON, but one entry lacks its `list` and `pnr`, so only that booking has to be
  // found in another way.
  const spoil: [string, (text: string) => string | undefined][] = [
    ['missing', () => undefined],
    ['cut off', text => text.slice(0, 40)],
    ['null', () => 'null'],
    [
      'malformed in one place',
      text => text.replace(/\{"list":"upcoming","pnr":"IN2DAYS"/, '{"a":"b"'),
    ],
  ];

  test.each(spoil)('that is %s loses no booking, and tells whose they are', async (_, change) => {
    const storage = await aPhoneWith([aTripIn(1), aTripIn(2), aTripIn(3)]);
    const former = await startWith(storage);
    former.dispatch(updateUser({ data: { customerId: 'ada' } as Customer }));
    former.dispatch(addManualBooking({ ...aTripIn(4), type: BookingType.ACCOUNT }));
    // Leaves something that must not come back: the bookings are recovered from their own entries,
    // and a removed one may not have an entry any more.
    former.dispatch(removeBooking({ pnr: 'IN3DAYS', searchType }));
    await allIsWritten();
    const text = change(storage.entries.get('store:bookingsVireo') ?? '');
    if (text === undefined) storage.entries.delete('store:bookingsVireo');
    else storage.entries.set('store:bookingsVireo', text);

    const store = await startWith(storage);
    expect(getPnrs(store).sort()).toEqual(['IN1DAYS', 'IN2DAYS', 'IN4DAYS']);
    // IN4DAYS is ada's account booking. It can only be told from the others when ben signs in if
    // its owner and type were recovered along with it.
    store.dispatch(updateUser({ data: { customerId: 'ben' } as Customer }));
    await allIsWritten();
    expect(getPnrs(await startWith(storage)).sort()).toEqual(['IN1DAYS', 'IN2DAYS']);
  });
});

test('a booking that is found without being listed is shown to its owner only', async () => {
  const aBookingOf = (customerId: string) => ({ ...aStoredBooking('ACCOUNT'), customerId });
  // The list belongs to ben but names no bookings, so both are found by their keys alone. The
  // `customerId` in each entry then decides which one is shown.
  const { bookingsVireo } = await restored({
    bookingsVireo: { customerId: 'ben' },
    'bookingsVireo/upcoming/ADAS': aBookingOf('ada'),
    'bookingsVireo/upcoming/BENS': aBookingOf('ben'),
  });
  expect(Object.keys(bookingsVireo.upcoming.bookings)).toEqual(['BENS']);
});

describe('a storage that fails', () => {
  const launch = { initial: false, GDPRAccepted: true };
  const bookings = savedBookings({ STORED: 'MANUAL' });

  /** Fails to read until told otherwise. */
  function aLockedStorage(saved: Record<string, unknown>) {
    const storage = aStorage(saved);
    let isLocked = true;
    return {
      ...storage,
      unlock: () => {
        isLocked = false;
      },
      // Only reading fails. Writing would work, so anything saved too early would show up in
      // `written`.
      getItem: (key: string) =>
        isLocked ? Promise.reject(new Error('locked')) : storage.getItem(key),
    };
  }

  /** The first screen waits for the storage, but not forever. */
  async function startWithout(storage: KeyValueStorage) {
    // Awaited only after the clock has moved, as the start ends by its time limit here and not by
    // an answer.
    const starting = startWith(storage);
    await jest.advanceTimersByTimeAsync(3000);
    return starting;
  }

  test('three times and then reads loses nothing', async () => {
    const storage = aStorage({ launch, ...bookings });
    let refusals = 3;
    const starting = startWith({
      ...storage,
      getItem: key => {
        // Counts reads of any key: the first three leave 2, 1 and 0 and are refused, the fourth
        // leaves -1 and is answered.
        refusals -= 1;
        return refusals < 0 ? storage.getItem(key) : Promise.reject(new Error('large value'));
      },
    });
    await jest.advanceTimersByTimeAsync(1000);
    const store = await starting;

    expect(store.getState()).toMatchObject({ launch });
    expect(getPnrs(store)).toEqual(['STORED']);
  });

  test('to answer for one key still restores the others', async () => {
    const storage = aStorage({ launch, ...bookings });
    const store = await startWithout({
      ...storage,
      // A promise that never settles gives no error to react to, so only a limit of time can end
      // the wait for this key.
      getItem: key =>
        key === 'store:bookingsVireo' ? new Promise(() => {}) : storage.getItem(key),
    });
    expect(store.getState().launch).toMatchObject(launch);
  });

  test('is not written to, and is read again while the app is open', async () => {
    const storage = aLockedStorage({ launch, ...bookings });
    const store = await startWithout(storage);
    // Ten minutes with a change pending: the subscriber queues no key that is still unread,
    // because writing it would replace a copy nobody has seen. The change isn't lost, as the last
    // line of the test shows.
    store.dispatch(updateConnectionStatus(false));
    await jest.advanceTimersByTimeAsync(600_000);
    expect(storage.written).toEqual([]);

    storage.unlock();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(store.getState()).toMatchObject({ launch });
    expect(getPnrs(store)).toEqual(['STORED']);
    expect(storage.entries.get('store:connectionState')).toBe('{"isConnected":false}');
  });

  test('returns what it has, and keeps what the traveller did meanwhile', async () => {
    const storage = aLockedStorage({
      app: { cid: 'MOB-first-start' },
      loginSplash: { numberOfLaunches: 7 },
      ...bookings,
      bookingMagnetVireo: {
        recentStations: [
          { expiresAt: '2000-01-01T00:00:00Z', station: { uic: 'expired' } },
          { expiresAt: '2999-01-01T00:00:00Z', station: { uic: 'recent' } },
        ],
      },
    });
    const store = await startWithout(storage);
    // Each key has its own way of joining the two. The saved `cid` wins over the later one, the
    // launches are added up (7 saved and 1 meanwhile make 8), and the new booking is put after the
    // saved one.
    store.dispatch(storeCid('MOB-other-start'));
    store.dispatch(incrementLaunchCount());
    store.dispatch(addManualBooking({ pnr: 'ADDED', lastName: 'Oakes', details: aBooking() }));
    storage.unlock();
    await jest.advanceTimersByTimeAsync(60_000);

    const { app, loginSplash, bookingsVireo, bookingMagnetVireo } = store.getState();
    expect(app.cid).toBe('MOB-first-start');
    expect(loginSplash.numberOfLaunches).toBe(8);
    expect(bookingMagnetVireo.recentStations.map(({ station }) => station.uic)).toEqual(['recent']);
    expect(Object.keys(bookingsVireo.upcoming.bookings)).toEqual(['STORED', 'ADDED']);
    expect(storage.entries.get('store:bookingsVireo')).toMatch(/STORED.*ADDED/);
  });

  test.each([
    ['somebody else has signed in', updateUser({ data: { customerId: 'ben' } as Customer })],
    ['the customer has signed out', resetAccountBookings()],
  ])('restores no account bookings when %s', async (_, event) => {
    // The event happens before the bookings are read, so it can't remove them from the store. It
    // has to be taken into account when they arrive: ada's ADAS is left out, MINE is kept.
    const storage = aLockedStorage(savedBookings({ MINE: 'MANUAL', ADAS: 'ACCOUNT' }, 'ada'));
    const store = await startWithout(storage);
    store.dispatch(event);
    storage.unlock();
    await jest.advanceTimersByTimeAsync(60_000);

    expect(Object.keys(store.getState().bookingsVireo.upcoming.bookings)).toEqual(['MINE']);
    expect([...storage.entries.values()].join()).not.toContain('ADAS');
  });
});

describe('what is written', () => {
  test('loses no earlier booking, wherever the app ends', async () => {
    const trips = [aTripIn(1), aTripIn(2)];
    // `end` is how many texts of a call still reach the storage. With 0 nothing is written, with 1
    // only the first text, and a call with no more texts than `end` succeeds.
    for (let end = 0; end < 5; end += 1) {
      const storage = await aPhoneWith(trips);
      const store = await startWith({
        ...storage,
        setItems: async texts => {
          // The texts are written in their order, so a booking's entry has to come before the list
          // that names it. Otherwise a list might mention a booking that was never stored.
          await storage.setItems(Object.fromEntries(Object.entries(texts).slice(0, end)));
          if (end < Object.keys(texts).length) throw new Error('ended');
        },
      });
      store.dispatch(bookingChanged({ pnr: 'IN1DAYS' }));
      store.dispatch(addManualBooking(aTripIn(3)));
      await allIsWritten();
      // IN3DAYS may be there or not, depending on `end`. The two earlier trips must be there in
      // any case.
      expect(getPnrs(await startWith(storage))).toEqual(
        expect.arrayContaining(['IN1DAYS', 'IN2DAYS']),
      );
    }
  });

  test('at once, without a timer, when the app is left', async () => {
    // Set before the start, since that is when the callback is registered. The real method still
    // runs; the spy only makes the callback available.
    const onLeave = jest.spyOn(foreground, 'onLeave');
    const storage = aStorage();
    const store = await startWith(storage);
    store.dispatch(addManualBooking(aTripIn(1)));
    // Calls what was registered, as if the app were being left. `saveNow` then writes without the
    // pauses for painting and for a quiet moment, which might never end in the background.
    onLeave.mock.lastCall?.[0]();
    await nothingButPromises();
    expect(getPnrs(await startWith(storage))).toEqual(['IN1DAYS']);

    // If the app has been left already, no further event comes, so the subscriber itself has to
    // save at once on a change.
    jest.spyOn(foreground, 'isLeft').mockReturnValue(true);
    store.dispatch(addManualBooking(aTripIn(2)));
    await nothingButPromises();
    expect(getPnrs(await startWith(storage))).toEqual(['IN1DAYS', 'IN2DAYS']);
  });

  test('a booking that is added again while its removal is being written', async () => {
    const storage = await aPhoneWith([aTripIn(1)]);
    const store = createStore();
    const { saveNow } = await restoreAndSave(store, storage);
    const { pnr, lastName, details } = aTripIn(1);
    // Uses the stored details, so the booking added again equals the one in the storage. Comparing
    // contents alone would find nothing to write, while the removal is on its way.
    const stored = store.getState().bookingsVireo.upcoming.bookings[pnr]?.details ?? details;
    store.dispatch(removeBooking({ pnr, searchType: SearchType.UPCOMING_BOOKINGS }));
    // Not awaited, so that the second saving starts while the first is still under way. When the
    // first one ends, it must not be taken for the latest word on what is stored.
    const removing = saveNow();
    store.dispatch(addManualBooking({ pnr, lastName, details: stored }));
    await Promise.all([removing, saveNow()]);
    expect(getPnrs(await startWith(storage))).toEqual([pnr]);
  });

  test('isn’t complete as long as older records of a customer are unread', async () => {
    const storage = aStorage();
    let isLocked = true;
    const starting = restoreAndSave(createStore(), {
      ...storage,
      // The bookings become readable later, keys with `pdfs` never do. `saveNow` must still answer
      // true in the end, as it only asks whether `user` and `bookingsVireo` have been read.
      getItem: key =>
        (isLocked && key.includes('bookings')) || key.includes('pdfs')
          ? Promise.reject(new Error('locked'))
          : storage.getItem(key),
    });
    await jest.advanceTimersByTimeAsync(3000);
    const { saveNow, untilRead } = await starting;
    const follow = jest.fn();
    void untilRead('bookingsVireo').then(follow);
    expect(await saveNow()).toBe(false);
    expect(follow).not.toHaveBeenCalled();
    isLocked = false;
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await saveNow()).toBe(true);
    expect(follow).toHaveBeenCalled();
  });

  test('nothing before the saved copy was read', async () => {
    const storage = aStorage();
    const store = createStore();
    store.dispatch(initialLoad(false));
    await allIsWritten();
    expect(storage.written).toEqual([]);
  });

  test('what was never saved, with the first change; later only what changed', async () => {
    // Only `launch` is saved, and it equals the initial record, so it counts as stored. The other
    // keys wait for the first change, whichever key that concerns.
    const storage = aStorage({ launch: createStore().getState().launch });
    const store = await startWith(storage);
    await allIsWritten();
    expect(storage.written).toEqual([]);

    store.dispatch(updateConnectionStatus(false));
    await allIsWritten();
    const others = Object.keys(store.getState()).filter(key => key !== 'launch');
    expect(storage.written).toEqual(others.map(key => `store:${key}`));

    storage.written.length = 0;
    // Leaves the state the very same object, so the subscriber returns before it compares any key.
    store.dispatch({ type: 'unknown to every reducer' });
    store.dispatch(updateConnectionStatus(true));
    store.dispatch(initialLoad(false));
    await allIsWritten();
    // In the order of the dispatches: the queue is a set, and `launch` joins it while the
    // connection is still waiting to be written.
    expect(storage.written).toEqual(['store:connectionState', 'store:launch']);
  });

  test('only the change, after a start that restored everything', async () => {
    // What was read counts as stored only if it equals the state after the restore. That holds for
    // the keys taken from the initial state but not for `auth`, so it is written along with
    // `launch`.
    const storage = aStorage({
      ...createStore().getState(),
      auth: { authenticating: true },
      bookingsVireo: { entries: [] },
    });
    const store = await startWith(storage);
    store.dispatch(initialLoad(false));
    await allIsWritten();
    // The interrupted sign-in was reset when it was read.
    expect(storage.written).toEqual(['store:launch', 'store:auth']);
  });

  test('nothing, when a refresh of the bookings finds them as they were, however long it takes', async () => {
    const { pnr, lastName, details } = aTripIn(1);
    const storage = await aPhoneWith([{ pnr, lastName, details }]);
    const store = await startWith(storage);

    const request = { searchType: SearchType.UPCOMING_BOOKINGS };
    // The time that passes after `pending` stands for a slow answer. What the store notes about a
    // running request must not cause a write either.
    store.dispatch(detailsPage.pending(request));
    await allIsWritten();
    // The copied details are a new object with equal content, so a comparison by identity would
    // see a change here.
    store.dispatch(
      detailsPage.fulfilled([{ pnr, details: { ...details }, type: BookingType.MANUAL }], request),
    );
    await allIsWritten();
    expect(storage.written).toEqual([]);
  });

  test('of the bookings only the one that was changed', async () => {
    const storage = await aPhoneWith([aTripIn(1), aTripIn(2)]);
    const store = await startWith(storage);
    store.dispatch(bookingChanged({ pnr: 'IN2DAYS' }));
    await allIsWritten();
    // The entry comes first, then the list. IN1DAYS is untouched and so isn't written again.
    expect(storage.written).toEqual([
      'store:bookingsVireo/upcoming/IN2DAYS',
      'store:bookingsVireo',
    ]);

    store.dispatch(removeBooking({ pnr: 'IN2DAYS', searchType: SearchType.UPCOMING_BOOKINGS }));
    await allIsWritten();
    expect([...storage.entries].join()).not.toContain('IN2DAYS');
    expect(getPnrs(await startWith(storage))).toEqual(['IN1DAYS']);
  });

  test('again what a full storage refused, with the next change; it is reported once', async () => {
    const report = jest.spyOn(crashReports, 'captureError').mockImplementation();
    const storage = aStorage();
    let isFull = true;
    const store = await startWith({
      ...storage,
      // The queue saves one key per call, so the refusal of one doesn't affect the next: the
      // connection gets through although the others fail.
      setItems: texts =>
        isFull && !('store:connectionState' in texts)
          ? Promise.reject(new Error('full'))
          : storage.setItems(texts),
    });
    store.dispatch(initialLoad(false));
    await allIsWritten();
    expect(storage.written).toEqual(['store:connectionState']);
    // Several keys were refused, yet only the first failure is reported. A full storage would
    // otherwise cause a report with each change.
    expect(report).toHaveBeenCalledTimes(1);

    isFull = false;
    // `launch` itself doesn't change here. It is written because a refused key doesn't count as
    // stored and is queued with the next change of any kind.
    store.dispatch(updateConnectionStatus(false));
    await allIsWritten();
    expect(storage.entries.get('store:launch')).toContain('"initial":false');
    expect(report).toHaveBeenCalledTimes(1);
  });

  test("the second contact's pass phrase is never saved", async () => {
    const storage = aStorage();
    const store = await startWith(storage);
    const secondContact = { name: 'Ada', passphrase: 'blue heron' };
    store.dispatch(updateUser({ data: { customerId: '7', secondContact } as Customer }));
    await allIsWritten();

    // The phrase is left out while the record is turned into text, so the store keeps it for this
    // run and the other fields of the contact are saved.
    expect(store.getState().user.account?.secondContact).toEqual(secondContact);
    expect(storage.entries.get('store:user')).toContain('Ada');
    expect([...storage.entries.values()].join()).not.toContain('blue heron');
  });
});
