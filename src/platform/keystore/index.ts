import * as SecureStore from 'expo-secure-store';

import { cutIntoPieces } from '../storage/pieces';
import type { Keystore } from './contract';

/** Older phones refuse values over 2048 bytes, and a character takes up to three. */
const LONGEST_PIECE = 680;

/** An app that is closed while it writes still finds the whole former value: the new one stands beside it. */
type Side = 'a' | 'b';

const pieceKey = (key: string, side: Side, index: number) => `${key}.${side}${index}`;

let lastTurn: Promise<unknown> = Promise.resolve();

/** One call after the other: a value is read and written in several steps. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(work, work);
  lastTurn = turn;
  return turn;
}

/** The entry under the key itself says on which side the value stands. */
async function findSide(key: string, options: SecureStore.SecureStoreOptions) {
  const side = await SecureStore.getItemAsync(key, options);
  return side === 'a' || side === 'b' ? side : undefined;
}

async function readPieces(key: string, side: Side, options: SecureStore.SecureStoreOptions) {
  const pieces: string[] = [];
  for (;;) {
    const piece = await SecureStore.getItemAsync(pieceKey(key, side, pieces.length), options);
    if (typeof piece !== 'string') return pieces;
    pieces.push(piece);
  }
}

async function removePieces(key: string, side: Side, options: SecureStore.SecureStoreOptions) {
  const { length } = await readPieces(key, side, options);
  // From the end, so that an interrupted removal leaves no gap that hides the rest.
  for (let index = length - 1; index >= 0; index -= 1) {
    await SecureStore.deleteItemAsync(pieceKey(key, side, index), options);
  }
}

export const keystore: Keystore = {
  getItem: (key, service) =>
    inTurn(async () => {
      const options = { keychainService: service };
      const side = await findSide(key, options);
      return side ? (await readPieces(key, side, options)).join('') : null;
    }),
  setItem: (key, value, service) =>
    inTurn(async () => {
      const options = { keychainService: service };
      const formerSide = await findSide(key, options);
      const side = formerSide === 'a' ? 'b' : 'a';
      await removePieces(key, side, options);
      for (const [index, piece] of cutIntoPieces(value, LONGEST_PIECE).entries()) {
        await SecureStore.setItemAsync(pieceKey(key, side, index), piece, options);
      }
      await SecureStore.setItemAsync(key, side, options);
      if (formerSide) await removePieces(key, formerSide, options);
    }),
  removeItem: (key, service) =>
    inTurn(async () => {
      const options = { keychainService: service };
      await SecureStore.deleteItemAsync(key, options);
      await removePieces(key, 'a', options);
      await removePieces(key, 'b', options);
    }),
};

/** Phones keep a session beside the password; browsers keep it in another place. */
export const sessionKeystore: Keystore = { ...keystore };
