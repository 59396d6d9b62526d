import AsyncStorage from '@react-native-async-storage/async-storage';

import { storage } from '.';
import { cutIntoPieces } from './pieces';

/** Longer than an entry that Android can read, with a surrogate pair at every possible split. */
const tickets = '🎫'.repeat(700_000);

beforeEach(() => AsyncStorage.clear());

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

  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  for (const [, entry] of entries) {
    expect(Buffer.byteLength(entry ?? '')).toBeLessThan(2_000_000);
    expect(entry).not.toMatch(/[\uD800-\uDBFF]$/);
  }
  expect(cutIntoPieces('ab😀c', 3)).toEqual(['ab', '😀c']);
});

test('nothing is left of a longer former text', async () => {
  await storage.setItems({ bookings: tickets });
  await storage.setItems({ locale: 'uk-en' });
  await storage.setItems({ bookings: 'none' });
  expect(await AsyncStorage.getAllKeys()).toEqual(['bookings', 'locale']);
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
