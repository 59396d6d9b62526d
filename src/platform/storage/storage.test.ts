import formerEntries, { createAsyncStorage } from '@react-native-async-storage/async-storage';

import { storage } from '.';
import { cutIntoPieces } from './pieces';

/** Longer than an entry that Android can read, with a surrogate pair at every possible split. */
const tickets = '🎫'.repeat(700_000);

const entries = createAsyncStorage('corvanta');

beforeEach(() => entries.clear());

test.each([
  ['a short text', '{"locale":"uk-en"}'],
  ['an empty text', ''],
  ['a text that looks like a stored one', '3|text'],
  ['a text beyond the longest entry', `a${tickets}`],
])('%s is read back unchanged', async (_, text) => {
  await storage.setItems({ bookings: text });
  expect(await storage.getItem('bookings')).toBe(text);
});

test('no entry is longer than Android can read, and no surrogate pair is split', async () => {
  await storage.setItems({ bookings: `a${tickets}` });

  const stored = await entries.getMany(await entries.getAllKeys());
  for (const text of Object.values(stored)) {
    expect(Buffer.byteLength(text ?? '')).toBeLessThan(2_000_000);
    expect(text).not.toMatch(/[\uD800-\uDBFF]$/);
  }
  expect(cutIntoPieces('ab😀c', 3)).toEqual(['ab', '😀c']);
});

test('nothing is left of a longer former text', async () => {
  await storage.setItems({ bookings: tickets });
  await storage.setItems({ locale: 'uk-en' });
  await storage.setItems({ bookings: 'none' });
  expect(await entries.getAllKeys()).toEqual(['bookings', 'locale']);
});

test('a removed text is gone, even if its entry is still there', async () => {
  await storage.setItems({ bookings: tickets, locale: 'uk-en' });
  const remove = jest.spyOn(entries, 'removeMany').mockRejectedValueOnce(new Error('ended'));
  await storage.setItems({ bookings: null }).catch(() => {});
  expect(await storage.getItem('bookings')).toBeNull();

  remove.mockRestore();
  await storage.setItems({ bookings: null });
  expect(await storage.getKeys()).toEqual(['locale']);
});

test('nobody reads a half-written text', async () => {
  await storage.setItems({ bookings: 'old' });
  const written = storage.setItems({ bookings: tickets });
  const read = storage.getItem('bookings');
  const writtenAgain = storage.setItems({ bookings: 'new' });

  expect((await read) === tickets).toBe(true);
  await Promise.all([written, writtenAgain]);
  expect(await storage.getItem('bookings')).toBe('new');
});

describe('after an update from the former storage', () => {
  const saved = {
    'store:bookings': '2|one ',
    'store:bookings|1': 'booking',
    'store:locale': '1|uk',
  };

  /** Each start of the app moves the entries anew. */
  async function startAgain() {
    let restarted = storage;
    jest.isolateModules(() => {
      jest.doMock('@react-native-async-storage/async-storage', () => ({
        __esModule: true,
        default: formerEntries,
        createAsyncStorage: () => entries,
      }));
      restarted = (require('.') as { storage: typeof storage }).storage;
    });
    return restarted;
  }

  test('what it held is found, and leaves it, apart from what belongs to others', async () => {
    const others = { 'unreadable:store': 'a damaged copy', flags: 'of another package' };
    await formerEntries.setMany({ ...saved, ...others });
    const started = await startAgain();
    expect(await started.getItem('store:bookings')).toBe('one booking');
    await started.setItems({ 'store:locale': 'fr' });

    expect(await formerEntries.getAllKeys()).toEqual(['flags']);
    expect(await entries.getAllKeys()).not.toContain('unreadable:store');
    const again = await startAgain();
    expect(await again.getItem('store:locale')).toBe('fr');
    expect(await again.getItem('store:bookings')).toBe('one booking');
  });

  describe('with a damaged entry', () => {
    const damaged = 'store:bookings';

    /** Both phones refuse every question that includes it, for as long as it's there. */
    function damage(): void {
      const read = formerEntries.getMany.bind(formerEntries);
      jest.spyOn(formerEntries, 'getMany').mockImplementation(async keys => {
        const isThere = (await formerEntries.getAllKeys()).includes(damaged);
        if (isThere && keys.includes(damaged)) throw new Error('damaged');
        return read(keys);
      });
      jest
        .spyOn(formerEntries, 'getItem')
        .mockImplementation(async key => (await formerEntries.getMany([key]))[key] ?? null);
    }

    beforeEach(async () => {
      await formerEntries.clear();
      await formerEntries.setMany(saved);
    });
    afterEach(() => jest.restoreAllMocks());

    test('all others are saved; it is found once it can be read', async () => {
      damage();
      const started = await startAgain();
      await expect(started.getItem('store:bookings')).rejects.toThrow('damaged');
      expect(await started.getItem('store:locale')).toBe('uk');
      await started.setItems({ 'store:locale': 'fr' });
      expect(await started.getKeys()).toContain('store:bookings');

      jest.restoreAllMocks();
      const again = await startAgain();
      expect(await again.getItem('store:bookings')).toBe('one booking');
      expect(await again.getItem('store:locale')).toBe('fr');
      expect(await formerEntries.getAllKeys()).toEqual([]);
    });

    test('it is given up after three starts, however often each has asked for it', async () => {
      damage();
      for (const _ of ['first', 'second']) {
        const started = await startAgain();
        await expect(started.getItem('store:bookings')).rejects.toThrow('damaged');
        await expect(started.getItem('store:bookings')).rejects.toThrow('damaged');
      }
      expect(await (await startAgain()).getItem('store:bookings')).toBeNull();
      expect(await formerEntries.getAllKeys()).toEqual([]);
    });

    test.each([
      ['saved', 'new'],
      ['removed', null],
    ])('nothing that is still there replaces what was %s since', async (_, text) => {
      damage();
      jest.spyOn(formerEntries, 'removeMany').mockRejectedValue(new Error('full'));
      await (await startAgain()).setItems({ 'store:bookings': text, 'store:locale': text });

      jest.restoreAllMocks();
      const again = await startAgain();
      expect(await again.getItem('store:bookings')).toBe(text);
      expect(await again.getItem('store:locale')).toBe(text);
      expect(await formerEntries.getAllKeys()).toEqual([]);
    });
  });

  test('it is read in place while the phone is full, and moved once there is room', async () => {
    await formerEntries.setMany(saved);
    const write = jest.spyOn(entries, 'setMany').mockRejectedValue(new Error('full'));
    const started = await startAgain();
    expect(await started.getItem('store:bookings')).toBe('one booking');
    await expect(started.setItems({ 'store:locale': 'fr' })).rejects.toThrow('full');
    expect(await started.getItem('store:locale')).toBe('uk');

    write.mockRestore();
    await started.setItems({ 'store:locale': 'fr' });
    expect(await started.getItem('store:locale')).toBe('fr');
    expect(await started.getItem('store:bookings')).toBe('one booking');
  });
});
