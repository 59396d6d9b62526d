import * as SecureStore from 'expo-secure-store';

import { cutIntoPieces } from '../storage/pieces';
import type { Keystore, SessionKeystore } from './contract';

/** Older phones reject values over 2048 bytes, and a character can take up to three. */
const LONGEST_PIECE = 680;

/**
 * Writes a new value next to the old one. If the app is closed meanwhile, the old one is still
 * complete.
 */
type Side = 'a' | 'b';

const pieceKey = (key: string, side: Side, index: number) => `${key}.${side}${index}`;

let lastTurn: Promise<unknown> = Promise.resolve();

/** Runs calls one after another, since each takes several steps. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(work, work);
  lastTurn = turn;
  return turn;
}

/** The entry under the key itself says which of the two copies is current. */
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
  // Deletes from the end. If interrupted, there is no gap that would hide the remaining parts.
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

/** Phones store the session next to the password, browsers store it elsewhere. */
export const sessionKeystore: SessionKeystore = {
  ...keystore,
  // A phone has one owner, who keeps the tickets even when the session is lost.
  mayHaveChangedHands: () => false,
};
