/*
 * Checks that texts survive being cut into pieces, replaced, removed and read during a write. The
 * tests act through `storage` and look at the raw entries beneath it through `entries`, which is
 * opened under the same name. That database is emptied before each test.
 */
import { createAsyncStorage } from '@react-native-async-storage/async-storage';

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
  // The `a` shifts the pairs by one, so that the unit at 499,999 is a first half. The first piece
  // therefore ends there instead of at 500,000.
  await storage.setItems({ bookings: `a${tickets}` });

  const stored = await entries.getMany(await entries.getAllKeys());
  for (const text of Object.values(stored)) {
    expect(Buffer.byteLength(text ?? '')).toBeLessThan(2_000_000);
    expect(text).not.toMatch(/[\uD800-\uDBFF]$/);
  }
  // A cut at 3 would split the pair, so it moves back to 2, and the second piece takes the other
  // three units.
  expect(cutIntoPieces('ab😀c', 3)).toEqual(['ab', '😀c']);
});

test('nothing is left of a longer former text', async () => {
  await storage.setItems({ bookings: tickets });
  await storage.setItems({ locale: 'uk-en' });
  // The long text filled `bookings`, `bookings|1` and `bookings|2`. The new one has a single
  // piece, so the entries from index 1 on must go.
  await storage.setItems({ bookings: 'none' });
  expect(await entries.getAllKeys()).toEqual(['bookings', 'locale']);
});

test('a removed text is gone, even if its entry is still there', async () => {
  await storage.setItems({ bookings: tickets, locale: 'uk-en' });
  // The removal fails after `0|` has been written under the key. The entry remains but counts no
  // pieces, which reads as null.
  const remove = jest.spyOn(entries, 'removeMany').mockRejectedValueOnce(new Error('ended'));
  await storage.setItems({ bookings: null }).catch(() => {});
  expect(await storage.getItem('bookings')).toBeNull();

  remove.mockRestore();
  await storage.setItems({ bookings: null });
  expect(await storage.getKeys()).toEqual(['locale']);
});

test('nobody reads a half-written text', async () => {
  await storage.setItems({ bookings: 'old' });
  // Not awaited, so that the read queues behind this write and ahead of the next one.
  const written = storage.setItems({ bookings: tickets });
  const read = storage.getItem('bookings');
  const writtenAgain = storage.setItems({ bookings: 'new' });

  // Compared before `expect`, so that a failure doesn't print more than a million characters.
  expect((await read) === tickets).toBe(true);
  await Promise.all([written, writtenAgain]);
  expect(await storage.getItem('bookings')).toBe('new');
});
