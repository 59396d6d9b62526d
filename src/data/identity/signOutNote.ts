import { logError } from '@/core/services/logError';
import { getState, saveState, untilRead } from '@/core/store/access';
import { atMost } from '@/platform/atMost';
import { inTime } from '@/platform/inTime';
import { patiently } from '@/platform/patiently';
import { urgentNotes } from '@/platform/storage';

/**
 * Holds the customer's id until nothing of their data is left. It is empty if the id isn't known or
 * several customers have signed out, and then means whoever is stored.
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

const untilCustomerIsRead = () => Promise.all([untilRead('user'), untilRead('bookingsVireo')]);

const isCustomerRead = () =>
  inTime(0, untilCustomerIsRead()).then(
    () => true,
    () => false,
  );

/** Notes nobody if nobody is stored. Such a note would sign out whoever signs in now, if it stayed. */
async function noteCustomer(): Promise<void> {
  const customerId = getCustomerId();
  // Known customers are noted at once, since a browser may be closing the page.
  if (!customerId && (await isCustomerRead())) return;
  const earlier = urgentNotes.read(NAME).catch(() => '');
  await urgentNotes.write(NAME, customerId ?? '');
  // A note for somebody else means that their data may still be stored.
  if (![null, customerId].includes(await earlier)) await urgentNotes.write(NAME, '');
}

async function removeWhenSaved(passwordDeleted?: Promise<void>): Promise<void> {
  await Promise.all([untilCustomerIsRead(), passwordDeleted]);
  if (await saveState()) await urgentNotes.remove(NAME);
}

export const signOutNote = {
  read: () => patiently(() => urgentNotes.read(NAME)),
  write: () => attempt(noteCustomer()),
  /** Waits for the password to be deleted, and saves the state without the customer, first. */
  remove: (passwordDeleted?: Promise<void>) => attempt(removeWhenSaved(passwordDeleted)),
};
