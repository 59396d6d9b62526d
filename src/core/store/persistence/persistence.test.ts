import { updateUser } from '@/data/customer/actions';
import type { Customer } from '@/data/customer/state';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { restoreAndSave } from '.';
import { initialRtti } from '../legacy/rtti/state';
import { updateConnectionStatus } from '../slices/connection/slice';
import { initialLoad } from '../slices/launch/slice';
import { createStore } from '../store';

type Memory = KeyValueStorage & { entries: Map<string, string>; written: string[] };

function aStorage(saved: Record<string, unknown> = {}): Memory {
  const entries = new Map(
    Object.entries(saved).map(([key, record]) => [`store:${key}`, JSON.stringify(record)]),
  );
  const written: string[] = [];
  return {
    entries,
    written,
    getItem: async key => entries.get(key) ?? null,
    setItem: async (key, value) => {
      written.push(key);
      entries.set(key, value);
    },
    removeItem: async key => void entries.delete(key),
    getAllKeys: async () => [...entries.keys()],
  };
}

async function startWith(storage: KeyValueStorage) {
  const store = createStore();
  await restoreAndSave(store, storage);
  return store;
}

const restored = async (saved: Record<string, unknown>) =>
  (await startWith(aStorage(saved))).getState();

const allIsWritten = () => jest.runAllTimersAsync();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('what a start brings back', () => {
  test('a first start keeps every initial record', async () => {
    expect(await restored({})).toEqual(createStore().getState());
  });

  test('saved fields replace present ones whole; a field that came later keeps its value', async () => {
    const { app, launch } = await restored({
      app: { cid: 'MOB-abcde-fghij', notificationsEnabled: { journeyAlerts: true } },
      launch: { initial: false },
      keyOfAnOlderVersion: { some: 'record' },
    });

    expect(app).toMatchObject({ cid: 'MOB-abcde-fghij', analyticsFlag: true });
    expect(app.notificationsEnabled).toEqual({ journeyAlerts: true });
    expect(launch).toMatchObject({ initial: false, GDPRAccepted: false });
  });

  test('the saved connection overrules one that was reported before the restore', async () => {
    const store = createStore();
    store.dispatch(updateConnectionStatus(true));
    await restoreAndSave(store, aStorage({ connectionState: { isConnected: false } }));

    expect(store.getState().connectionState.isConnected).toBe(false);
  });

  test('train times start afresh, and a ticket request is no longer under way', async () => {
    const { rtti, tickets } = await restored({
      rtti: { stations: ['any'], stationSelect: { origin: 1, destination: 2 } },
      tickets: { isRequestingTickets: true, allIds: ['ABCDEF'] },
    });

    expect(rtti).toEqual(initialRtti);
    expect(tickets).toMatchObject({ isRequestingTickets: false, allIds: ['ABCDEF'] });
  });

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
  test('costs one key only, and its text is kept aside before the key is written again', async () => {
    const storage = aStorage({ launch: { initial: false } });
    storage.entries.set('store:bookingsVireo', '{"upcoming":{"book');
    const store = await startWith(storage);

    expect(store.getState().launch.initial).toBe(false);
    expect(store.getState().bookingsVireo.upcoming.bookings).toEqual({});

    store.dispatch(updateConnectionStatus(false));
    await allIsWritten();
    expect(storage.entries.get('unreadable:bookingsVireo')).toBe('{"upcoming":{"book');
    expect(storage.entries.get('store:bookingsVireo')).toContain('"upcoming":{"status":0');
  });

  test('a recent list of another form does not stop the restore', async () => {
    const state = await restored({
      bookingMagnetVireo: { recentStations: 7 },
      launch: { initial: false },
    });
    expect(state.launch.initial).toBe(false);
  });

  test('a storage that tells nothing leaves the initial state and erases nothing', async () => {
    const storage = aStorage({ launch: { initial: false } });
    const store = await startWith({
      ...storage,
      getAllKeys: () => Promise.reject(new Error('locked')),
    });
    expect(store.getState().launch.initial).toBe(true);

    store.dispatch(updateConnectionStatus(false));
    await allIsWritten();
    expect(storage.entries.get('unreadable:launch')).toBe('{"initial":false}');
  });
});

describe('what is written', () => {
  test('nothing before the saved copy was read', async () => {
    const storage = aStorage();
    const store = createStore();
    store.dispatch(initialLoad(false));
    await allIsWritten();
    expect(storage.written).toEqual([]);
  });

  test('every key once after the start, from then on only what changed', async () => {
    const storage = aStorage();
    const store = await startWith(storage);
    await allIsWritten();
    expect(storage.written).toEqual([]);

    store.dispatch(updateConnectionStatus(true));
    await allIsWritten();
    expect(storage.written).toEqual(Object.keys(store.getState()).map(key => `store:${key}`));

    storage.written.length = 0;
    store.dispatch({ type: 'unknown to every reducer' });
    store.dispatch(updateConnectionStatus(false));
    store.dispatch(initialLoad(false));
    store.dispatch(updateConnectionStatus(true));
    await allIsWritten();
    expect(storage.written).toEqual(['store:connectionState', 'store:launch']);
  });

  test('a failed write costs nothing but itself', async () => {
    const storage = aStorage();
    const store = await startWith({
      ...storage,
      setItem: (key, value) =>
        key === 'store:launch' ? Promise.reject(new Error('full')) : storage.setItem(key, value),
    });
    store.dispatch(initialLoad(false));
    await allIsWritten();
    expect(storage.entries.has('store:launch')).toBe(false);
    expect(storage.entries.has('store:rewardBanner')).toBe(true);
  });

  test('the pass phrase of the second contact stays off the phone', async () => {
    const storage = aStorage();
    const store = await startWith(storage);
    const secondContact = { name: 'Ada', passphrase: 'blue heron' };
    store.dispatch(updateUser({ data: { customerId: '7', secondContact } as Customer }));
    await allIsWritten();

    expect(store.getState().user.account?.secondContact).toEqual(secondContact);
    expect(storage.entries.get('store:user')).toContain('Ada');
    expect([...storage.entries.values()].join()).not.toContain('blue heron');
  });
});
