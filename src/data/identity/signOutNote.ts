import { logError } from '@/core/services/logError';
import { getState, saveState, untilRead } from '@/core/store/access';
import { atMost } from '@/platform/atMost';
import { patiently } from '@/platform/patiently';
import { urgentNotes } from '@/platform/storage';

/**
 * Holds the customer's id until nothing of their data is left. It is empty if the id isn't known, and
 * then means whoever is stored.
 */
const NAME = 'signOut';

/** Nobody has to wait longer because the storage is full or doesn't answer. */
const LONGEST_WRITE_MS = 1000;

async function attempt(work: Promise<void>): Promise<void> {
  try {
    await atMost(LONGEST_WRITE_MS, work);
  } catch (error) {
    logError('signOut', error);
  }
}

export const getCustomerId = () => {
  const { user, bookingsVireo } = getState();
  return user.account?.customerId ?? bookingsVireo.customerId;
};

async function removeWhenSaved(): Promise<void> {
  await Promise.all([untilRead('user'), untilRead('bookingsVireo')]);
  if (await saveState()) await urgentNotes.remove(NAME);
}

export const signOutNote = {
  read: () => patiently(() => urgentNotes.read(NAME)),
  write: () => attempt(urgentNotes.write(NAME, getCustomerId() ?? '')),
  /** Saves the state without the customer first. */
  remove: () => attempt(removeWhenSaved()),
};
