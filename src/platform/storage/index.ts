import formerEntries, { createAsyncStorage } from '@react-native-async-storage/async-storage';

import type { KeyValueStorage, OpenStorage, UrgentNotes } from './contract';
import { cutIntoPieces } from './pieces';

/** A database. What is written at once is saved as a whole or not at all. */
const entries = createAsyncStorage('corvanta');

/** Older phones can't look for more than 999 entries at once. */
const GROUP = 200;

/**
 * Earlier versions used a storage that the package for feature flags still uses. This says 'yes' once
 * nothing is left there, and until then how many starts have moved what they could read.
 */
const MOVED = 'movedFromFormerStorage';

/** What can't be read at so many starts is damaged. */
const MOST_STARTS = 3;

/** Stands for a former entry that can't be read yet, until something is saved in its place. */
const UNREAD = 'unread';

const isOurs = (entry: string) => entry.startsWith('store:');

/** Copies of damaged texts, which nobody can use and which may hold a former customer's data. */
const isCopy = (entry: string) => entry.startsWith('unreadable:');

const inGroups = <Item>(items: Item[]): Item[][] =>
  Array.from({ length: Math.ceil(items.length / GROUP) }, (_, index) =>
    items.slice(index * GROUP, (index + 1) * GROUP),
  );

async function readFormerEntries(group: string[]): Promise<Record<string, string | null>> {
  try {
    return await formerEntries.getMany(group);
  } catch {
    // One damaged entry is enough for that.
    const readings = group.map(async entry => [
      entry,
      await formerEntries.getItem(entry).catch(() => UNREAD),
    ]);
    return Object.fromEntries(await Promise.all(readings));
  }
}

async function moveEntries(starts: number): Promise<void> {
  const keys = await formerEntries.getAllKeys();
  const unread = new Set<string>();
  for (const group of inGroups(keys.filter(isOurs))) {
    const stored = await entries.getMany(group);
    // An earlier start has moved the others, and they may have changed since.
    const wanted = group.filter(entry => starts === 1 || stored[entry] === UNREAD);
    const found = Object.entries(await readFormerEntries(wanted));
    await entries.setMany(
      Object.fromEntries(found.flatMap(([key, text]) => (text === null ? [] : [[key, text]]))),
    );
    for (const [key, text] of found) if (text === UNREAD) unread.add(key);
  }
  if (starts >= MOST_STARTS) unread.clear();

  let isEmpty = unread.size === 0;
  const needless = keys.filter(key => (isOurs(key) || isCopy(key)) && !unread.has(key));
  try {
    for (const group of inGroups(needless)) await formerEntries.removeMany(group);
  } catch {
    // Nothing waits for this, since later starts never take these again.
    isEmpty = false;
  }
  await entries.setItem(MOVED, isEmpty ? 'yes' : String(starts));
}

/**
 * Nothing else is written before the first start has completed this, so it can be repeated after any
 * interruption. Later starts only deal with what was left, and go on if that fails.
 */
async function moveFormerEntries(): Promise<void> {
  const moved = await entries.getItem(MOVED);
  if (moved === 'yes') return;
  const work = moveEntries(Number(moved) + 1);
  await (moved === null ? work : work.catch(() => {}));
}

let moving: Promise<void> | undefined;

/** Fails on a full phone, and is tried again with the next call. */
function move(): Promise<void> {
  moving ??= moveFormerEntries().catch((error: unknown) => {
    moving = undefined;
    throw error;
  });
  return moving;
}

async function readEntry(entry: string): Promise<string | null> {
  try {
    await move();
  } catch {
    const text = await formerEntries.getItem(entry);
    if (text !== null) return text;
  }
  const text = await entries.getItem(entry);
  return text === UNREAD ? formerEntries.getItem(entry) : text;
}

/**
 * The first piece is stored under the key itself, after the number of pieces: `3|text`. A removed
 * text has none, so that it is gone together with the changes, and its entry can follow.
 */
const pieceKey = (key: string, index: number) => (index === 0 ? key : `${key}|${index}`);

function readPieceKey(entry: string): { key: string; index: number } {
  const [, key = entry, index = '0'] = /^(.*)\|(\d+)$/.exec(entry) ?? [];
  return { key, index: Number(index) };
}

const lastTurns = new Map<string, Promise<unknown>>();

/** Runs the calls for a key one after another, so that nobody reads a half-written text. */
function inTurn<Result>(keys: string[], work: () => Promise<Result>): Promise<Result> {
  const turn = Promise.allSettled(keys.map(key => lastTurns.get(key) ?? Promise.resolve())).then(
    work,
  );
  for (const key of keys) lastTurns.set(key, turn);
  return turn;
}

async function readPieces(key: string): Promise<string | null> {
  const first = await readEntry(key);
  if (first === null) return null;

  const textStart = first.indexOf('|') + 1;
  const count = Number(first.slice(0, textStart - 1));
  if (count === 0) return null;
  const later: string[] = [];
  for (let index = 1; index < count; index += 1) {
    later.push((await readEntry(pieceKey(key, index))) ?? '');
  }
  return first.slice(textStart) + later.join('');
}

const writeDown = (key: string, pieces: string[]) =>
  (pieces.length > 0 ? pieces : ['']).map((piece, index): [string, string] => [
    pieceKey(key, index),
    index === 0 ? `${pieces.length}|${piece}` : piece,
  ]);

export const openStorage: OpenStorage = () => {
  // The first read meets the same failure, and tries again.
  move().catch(() => {});
};

export const storage: KeyValueStorage = {
  getItem: key => inTurn([key], () => readPieces(key)),
  getKeys: async () => {
    const former = await move().then(
      () => [],
      () => formerEntries.getAllKeys(),
    );
    const keys = [...former, ...(await entries.getAllKeys())].map(entry => readPieceKey(entry).key);
    return [...new Set(keys)];
  },
  setItems: texts =>
    inTurn(Object.keys(texts), async () => {
      await move();
      const pieces = new Map(
        Object.entries(texts).map(([key, text]) => [key, text === null ? [] : cutIntoPieces(text)]),
      );
      for (const group of inGroups([...pieces])) {
        await entries.setMany(Object.fromEntries(group.flatMap(entry => writeDown(...entry))));
      }

      const leftOver = (await entries.getAllKeys()).filter(entry => {
        const { key, index } = readPieceKey(entry);
        return index >= (pieces.get(key)?.length ?? Infinity);
      });
      for (const group of inGroups(leftOver)) await entries.removeMany(group);
    }),
};

export const urgentNotes: UrgentNotes = {
  read: name => storage.getItem(`note:${name}`),
  write: (name, text) => storage.setItems({ [`note:${name}`]: text }),
  remove: name => storage.setItems({ [`note:${name}`]: null }),
};
