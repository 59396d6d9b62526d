import { createAsyncStorage } from '@react-native-async-storage/async-storage';

import type { KeyValueStorage, OpenStorage, UrgentNotes } from './contract';
import { cutIntoPieces } from './pieces';

/** A database. What is written at once is saved as a whole or not at all. */
const entries = createAsyncStorage('corvanta');

/** Older phones can't look for more than 999 entries at once. */
const GROUP = 200;

const inGroups = <Item>(items: Item[]): Item[][] =>
  Array.from({ length: Math.ceil(items.length / GROUP) }, (_, index) =>
    items.slice(index * GROUP, (index + 1) * GROUP),
  );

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
  const first = await entries.getItem(key);
  if (first === null) return null;

  const textStart = first.indexOf('|') + 1;
  const count = Number(first.slice(0, textStart - 1));
  if (count === 0) return null;
  const later: string[] = [];
  for (let index = 1; index < count; index += 1) {
    later.push((await entries.getItem(pieceKey(key, index))) ?? '');
  }
  return first.slice(textStart) + later.join('');
}

const writeDown = (key: string, pieces: string[]) =>
  (pieces.length > 0 ? pieces : ['']).map((piece, index): [string, string] => [
    pieceKey(key, index),
    index === 0 ? `${pieces.length}|${piece}` : piece,
  ]);

export const openStorage: OpenStorage = () => {
  // Any question opens it. The first read meets the same failure, and tries again.
  entries.getItem('').catch(() => {});
};

export const storage: KeyValueStorage = {
  getItem: key => inTurn([key], () => readPieces(key)),
  getKeys: async () => {
    const keys = (await entries.getAllKeys()).map(entry => readPieceKey(entry).key);
    return [...new Set(keys)];
  },
  setItems: texts =>
    inTurn(Object.keys(texts), async () => {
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
