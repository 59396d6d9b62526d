import AsyncStorage from '@react-native-async-storage/async-storage';

import type { KeyValueStorage, OpenStorage } from './contract';
import { cutIntoPieces } from './pieces';

/** The first piece is stored under the key itself, after the number of pieces: `3|text`. */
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
  const first = await AsyncStorage.getItem(key);
  if (first === null) return null;

  const textStart = first.indexOf('|') + 1;
  const later: string[] = [];
  for (let index = 1; index < Number(first.slice(0, textStart - 1)); index += 1) {
    later.push((await AsyncStorage.getItem(pieceKey(key, index))) ?? '');
  }
  return first.slice(textStart) + later.join('');
}

const writeDown = (key: string, pieces: string[]) =>
  pieces.map((piece, index): [string, string] => [
    pieceKey(key, index),
    index === 0 ? `${pieces.length}|${piece}` : piece,
  ]);

/** A phone's storage is always open. */
export const openStorage: OpenStorage = () => {};

export const storage: KeyValueStorage = {
  getItem: key => inTurn([key], () => readPieces(key)),
  setItems: (texts, isObsolete = () => false) =>
    inTurn(Object.keys(texts), async () => {
      const pieces = new Map(
        Object.entries(texts).map(([key, text]) => [key, cutIntoPieces(text)]),
      );
      await AsyncStorage.multiSet([...pieces].flatMap(entry => writeDown(...entry)));

      const leftOver = (await AsyncStorage.getAllKeys()).filter(entry => {
        const { key, index } = readPieceKey(entry);
        return index >= (pieces.get(key)?.length ?? Infinity) || isObsolete(key);
      });
      if (leftOver.length > 0) await AsyncStorage.multiRemove(leftOver);
    }),
};
