import { ARRIVAL_STATE_MS, arrivalOf, legsOf } from '@/data/bookings/rules';
import { BookingsLoadStatus } from '@/data/bookings/state';
import type { BookingsList, BookingsState, StoredBooking } from '@/data/bookings/state';
import { nextTask } from '@/platform/quietMoment';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { entryOf, hasSameContent, readRecord } from './records';

const BOOKINGS = 'bookingsVireo';
const LISTS = ['upcoming', 'past'] as const;

/** Read at once. Whoever has more sees the others a moment after the first screen. */
const FIRST_BOOKINGS = 20;

type Entry = {
  list: (typeof LISTS)[number];
  pnr: string;
  /** In milliseconds, for each train. Tells which trips a first screen may show. */
  arrivals: number[];
};

/**
 * Saved in place of the whole record, since bookings are large and frequent travellers have hundreds.
 * Each has an entry of its own, so that a change writes only what it changed, and a start waits only
 * for its next trips. The lists' status is left out, since no request survives the app.
 */
type Outline = Omit<BookingsState, (typeof LISTS)[number]> & { entries: Entry[] };

const nameOf = ({ list, pnr }: Entry) => `${BOOKINGS}/${list}/${pnr}`;

function outline({ upcoming, past, ...others }: BookingsState): Outline {
  const lists = { upcoming, past };
  const entries = LISTS.flatMap(list =>
    Object.entries(lists[list].bookings).map(([pnr, { details }]) => ({
      list,
      pnr,
      arrivals: legsOf(details).map(arrivalOf).filter(Number.isFinite),
    })),
  );
  return { ...others, entries };
}

const isEntry = (entry: Partial<Entry> | null) => Array.isArray(entry?.arrivals);

/** An earlier version saved the whole record, with its bookings. */
export const isOutline = (saved: unknown): saved is Outline =>
  typeof saved === 'object' &&
  saved !== null &&
  'entries' in saved &&
  Array.isArray(saved.entries) &&
  saved.entries.every(isEntry);

/** `saved` is what the storage holds, if that is known. */
export function writeBookings(
  storage: KeyValueStorage,
  bookings: BookingsState,
  saved?: BookingsState | null,
): Promise<void> {
  const newOutline = outline(bookings);
  const texts: Record<string, string> = {};
  for (const entry of newOutline.entries) {
    const booking = bookings[entry.list].bookings[entry.pnr];
    if (!hasSameContent(saved?.[entry.list].bookings[entry.pnr], booking)) {
      texts[entryOf(nameOf(entry))] = JSON.stringify(booking);
    }
  }
  // Comes last, so that it never names a booking that isn't there.
  texts[entryOf(BOOKINGS)] = JSON.stringify(newOutline);
  const used = new Set(newOutline.entries.map(entry => entryOf(nameOf(entry))));
  const isBooking = (key: string) => key.startsWith(entryOf(`${BOOKINGS}/`));
  return storage.setItems(texts, key => isBooking(key) && !used.has(key));
}

/** Trips that have just arrived come first, then the next ones, and those of the past last. */
function sortByArrival(entries: Entry[], now: number): Entry[] {
  const nextArrival = ({ arrivals }: Entry) =>
    Math.min(...arrivals.filter(arrival => arrival + ARRIVAL_STATE_MS > now));
  return entries
    .map(entry => ({ entry, next: nextArrival(entry) }))
    .sort((one, other) => (one.next < other.next ? -1 : Number(one.next > other.next)))
    .map(({ entry }) => entry);
}

export type SavedBookings = {
  /** With all bookings that a first screen may show. */
  record: BookingsState;
  /** Returns the whole record. Missing if it is whole already. */
  readRest?: () => Promise<BookingsState>;
};

export async function readBookings(
  storage: KeyValueStorage,
  { entries, ...others }: Outline,
  now = Date.now(),
): Promise<SavedBookings> {
  const found = new Map<Entry, StoredBooking | null>();
  const readAll = (wanted: Entry[]) =>
    Promise.all(
      wanted.map(async entry => {
        found.set(entry, (await readRecord(storage, nameOf(entry))) as StoredBooking | null);
      }),
    );

  const listOf = (name: Entry['list']): BookingsList => {
    const bookings = entries.flatMap((entry): [string, StoredBooking][] => {
      const booking = entry.list === name && found.get(entry);
      return booking ? [[entry.pnr, booking]] : [];
    });
    return { status: BookingsLoadStatus.NONE, bookings: Object.fromEntries(bookings) };
  };
  const getRecord = () => ({ ...others, upcoming: listOf('upcoming'), past: listOf('past') });

  const sorted = sortByArrival(entries, now);
  await readAll(sorted.slice(0, FIRST_BOOKINGS));
  const record = getRecord();
  if (sorted.length <= FIRST_BOOKINGS) return { record };

  const readRest = async () => {
    // In small steps, since the traveller is already using the app.
    for (let start = FIRST_BOOKINGS; start < sorted.length; start += FIRST_BOOKINGS) {
      await readAll(sorted.slice(start, start + FIRST_BOOKINGS));
      await nextTask();
    }
    return getRecord();
  };
  return { record, readRest };
}
