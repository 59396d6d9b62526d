import AsyncStorage from '@react-native-async-storage/async-storage';

import type { KeyValueStorage, OpenStorage } from './contract';
import { cutIntoPieces } from './pieces';

/** The first piece is stored under the key itself, after the number of pieces: `3|text`. */
const pieceKey = (key: string, index: number) => (index === 0 ? key : `${key}|${index}`);

const lastTurns = new Map<string, Promise<unknown>>();

/** Runs a key's calls one after another, so that nobody reads a half-written text. */
function inTurn<Result>(key: string, work: () => Promise<Result>): Promise<Result> {
  const turn = (lastTurns.get(key) ?? Promise.resolve()).then(work, work);
  lastTurns.set(key, turn);
  return turn;
}

async function removeFormerPieces(key: string, from: number): Promise<void> {
  const stored = new Set(await AsyncStorage.getAllKeys());
  const leftOver: string[] = [];
  for (let index = from; stored.has(pieceKey(key, index)); index += 1) {
    leftOver.push(pieceKey(key, index));
  }
  if (leftOver.length > 0) await AsyncStorage.multiRemove(leftOver);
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

async function writePieces(key: string, value: string): Promise<void> {
  const [first, ...later] = cutIntoPieces(value);
  // Writes all pieces or none.
  await AsyncStorage.multiSet([
    [key, `${later.length + 1}|${first}`],
    ...later.map((piece, index): [string, string] => [pieceKey(key, index + 1), piece]),
  ]);
  await removeFormerPieces(key, later.length + 1);
}

/** A phone's storage is always open. */
export const openStorage: OpenStorage = () => {};

export const storage: KeyValueStorage = {
  getItem: key => inTurn(key, () => readPieces(key)),
  setItem: (key, value) => inTurn(key, () => writePieces(key, value)),
};
