import type { UnknownAction } from '@reduxjs/toolkit';

import { ARRIVAL_STATE_MS, arrivalOf, legsOf } from '@/data/bookings/rules';
import { addManualBooking, removeBooking } from '@/data/bookings/slice';
import { BookingsLoadStatus, BookingType } from '@/data/bookings/state';
import type { BookingsList, BookingsState, StoredBooking } from '@/data/bookings/state';
import { atMost } from '@/platform/atMost';
import { nextTask } from '@/platform/quietMoment';
import type { KeyValueStorage } from '@/platform/storage/contract';

import { entryOf, hasSameContent, NO_CHANGE, readRecord } from './records';
import type { Change } from './records';

const BOOKINGS = 'bookingsVireo';
const LISTS = ['upcoming', 'past'] as const;

/** Read at once. Whoever has more sees the others a moment after the first screen. */
const FIRST_BOOKINGS = 20;

/** A read that fails is tried again at once, since most succeed then. */
const FIRST_TRIES = 3;

/** A read that never ends must not hide the other bookings. */
const LONGEST_READ_MS = 1500;

type Entry = {
  list: (typeof LISTS)[number];
  pnr: string;
  /** Missing if the entry was found without the list. */
  type?: BookingType;
  /** In milliseconds, for each train. Tells which trips a first screen may show. */
  arrivals: number[];
};

/** What belongs to no single booking, such as whose account the bookings are of. */
type Others = Omit<BookingsState, (typeof LISTS)[number]>;

/** Says whose it is, so that nobody else gets it if the outline is lost. */
type SavedBooking = StoredBooking & Pick<BookingsState, 'customerId'>;

const nameOf = ({ list, pnr }: Pick<Entry, 'list' | 'pnr'>) => `${BOOKINGS}/${list}/${pnr}`;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isEntry = (entry: unknown): entry is Entry =>
  isRecord(entry) &&
  LISTS.some(list => list === entry.list) &&
  typeof entry.pnr === 'string' &&
  Array.isArray(entry.arrivals);

const isBooking = (value: unknown): value is SavedBooking =>
  isRecord(value) && typeof value.lastName === 'string' && 'details' in value;

const toEntry = ({
  list,
  pnr,
  booking,
}: Pick<Entry, 'list' | 'pnr'> & { booking: StoredBooking }): Entry => ({
  list,
  pnr,
  type: booking.type,
  arrivals: legsOf(booking.details).map(arrivalOf).filter(Number.isFinite),
});

/** Trips that have just arrived come first, then the next ones, and those of the past last. */
function sortByArrival(entries: Entry[]): Entry[] {
  const now = Date.now();
  const nextArrival = ({ arrivals }: Entry) =>
    Math.min(...arrivals.filter(arrival => arrival + ARRIVAL_STATE_MS > now));
  return entries
    .map(entry => ({ entry, next: nextArrival(entry) }))
    .sort((one, other) => (one.next < other.next ? -1 : Number(one.next > other.next)))
    .map(({ entry }) => entry);
}

async function findEntries(storage: KeyValueStorage): Promise<Entry[]> {
  return (await storage.getKeys()).flatMap(key => {
    const [name, list, pnr] = key.split('/');
    const entry = { list, pnr, arrivals: [] };
    return name === entryOf(BOOKINGS) && isEntry(entry) ? [entry] : [];
  });
}

/**
 * Reads and writes the bookings, and knows which of them the storage holds.
 *
 * Bookings are large and frequent travellers have hundreds, so each has an entry of its own. A change
 * writes only what it changed, and a start waits only for its next trips. An outline names them all.
 * The lists' status is never saved, since no request survives the app.
 */
export function keepBookings(storage: KeyValueStorage) {
  /** By their names. Undefined if their content isn't known or isn't wanted. */
  const stored = new Map<string, StoredBooking | undefined>();
  let storedOthers: Others = {};
  let isOutlineStored = false;

  /** Each stays in the storage as it is until it was read. */
  const unread = new Map<string, Entry>();

  const underWay = new Set<Entry>();

  /** As they were at the start, however late they are read. */
  const found = new Map<Entry, StoredBooking>();
  let returned = 0;
  let entries: Entry[] = [];
  let others: Others = {};
  let isOutlineLost = false;

  function isOwners({ type, customerId }: SavedBooking): boolean {
    if (type === BookingType.MANUAL) return true;
    if (isOutlineLost) others.customerId ??= customerId;
    else if (!customerId) return true;
    return customerId !== undefined && customerId === others.customerId;
  }

  async function read(entry: Entry): Promise<void> {
    const name = nameOf(entry);
    underWay.add(entry);
    const record = await readRecord(storage, name).finally(() => underWay.delete(entry));
    if (!unread.delete(name)) return;
    stored.set(name, undefined);
    if (!isBooking(record) || !isOwners(record)) return;
    const { customerId: _, ...booking } = record;
    found.set(entry, booking);
    stored.set(name, booking);
  }

  function readAll(wanted: Entry[]): Promise<void> {
    const missing = wanted.filter(entry => unread.has(nameOf(entry)) && !underWay.has(entry));
    return atMost(LONGEST_READ_MS, Promise.allSettled(missing.map(read)));
  }

  const listOf = (name: Entry['list']): BookingsList => {
    const bookings = entries.flatMap((entry): [string, StoredBooking][] => {
      const booking = entry.list === name && found.get(entry);
      return booking ? [[entry.pnr, booking]] : [];
    });
    return { status: BookingsLoadStatus.NONE, bookings: Object.fromEntries(bookings) };
  };

  function getFound(): BookingsState {
    returned = found.size;
    return { ...others, upcoming: listOf('upcoming'), past: listOf('past') };
  }

  /** From now on the storage may hold anything under this name, and needn't keep it. */
  function release(name: string): void {
    if (unread.delete(name)) stored.set(name, undefined);
  }

  return {
    isComplete: () => unread.size === 0 && returned === found.size,
    isStored: () => isOutlineStored,

    /**
     * Returns what a first screen may show, or null if nothing is saved. Fails if that can't be found
     * out now.
     */
    async readFirst(): Promise<unknown> {
      const record = await readRecord(storage, BOOKINGS);
      const { entries: listed, ...rest }: Record<string, unknown> = isRecord(record) ? record : {};
      entries = Array.isArray(listed) ? listed.filter(isEntry) : [];
      others = rest;
      storedOthers = rest;
      const isWhole = Array.isArray(listed) && entries.length === listed.length;
      if (!isWhole) {
        isOutlineLost = !isRecord(record);
        const names = new Set(entries.map(nameOf));
        entries.push(...(await findEntries(storage)).filter(entry => !names.has(nameOf(entry))));
        if (entries.length === 0) return null;
      }
      isOutlineStored = isWhole;
      for (const entry of entries) unread.set(nameOf(entry), entry);

      const first = isWhole ? sortByArrival(entries).slice(0, FIRST_BOOKINGS) : entries;
      for (let tries = 0; tries < FIRST_TRIES; tries += 1) {
        await readAll(first);
      }
      return getFound();
    },

    /** Tries to read the others. Returns all that were read so far, or undefined if none was added. */
    async readMore(): Promise<BookingsState | undefined> {
      const wanted = sortByArrival([...unread.values()]);
      // In small steps, since the traveller is already using the app.
      for (let start = 0; start < wanted.length; start += FIRST_BOOKINGS) {
        await readAll(wanted.slice(start, start + FIRST_BOOKINGS));
        await nextTask();
      }
      return found.size > returned ? getFound() : undefined;
    },

    /** What the traveller does with a booking counts, whatever is stored of it. */
    follow(action: UnknownAction): void {
      if (addManualBooking.match(action)) {
        release(nameOf({ list: 'upcoming', pnr: action.payload.pnr }));
      } else if (removeBooking.match(action)) {
        for (const list of LISTS) release(nameOf({ list, pnr: action.payload.pnr }));
      }
    },

    /** What has to be written for the storage to hold these bookings. */
    collect({ upcoming, past, ...rest }: BookingsState): Change {
      const isOfSameOwner = rest.customerId === storedOthers.customerId;
      if (storedOthers.customerId && !isOfSameOwner) {
        for (const [name, { type }] of unread) if (type === BookingType.ACCOUNT) release(name);
      }

      const lists = { upcoming, past };
      const present = LISTS.flatMap(list =>
        Object.entries(lists[list].bookings).map(([pnr, booking]) => {
          const name = nameOf({ list, pnr });
          return { list, pnr, booking, name };
        }),
      );
      const known = present.filter(({ name }) => !unread.has(name));
      const changed = known.filter(
        ({ name, booking }) =>
          !hasSameContent(stored.get(name), booking) ||
          (!isOfSameOwner && booking.type === BookingType.ACCOUNT),
      );
      const names = new Set(known.map(({ name }) => name));
      const removed = [...stored.keys()].filter(name => !names.has(name));
      const isSame =
        isOutlineStored &&
        changed.length + removed.length === 0 &&
        hasSameContent(rest, storedOthers);
      if (isSame) return NO_CHANGE;

      const texts: Change['texts'] = {};
      for (const { name, booking } of changed) {
        const customerId = booking.type === BookingType.ACCOUNT ? rest.customerId : undefined;
        texts[entryOf(name)] = JSON.stringify({ ...booking, customerId });
        stored.set(name, undefined);
      }
      // Comes after the bookings, so that it never names one that isn't there.
      texts[entryOf(BOOKINGS)] = JSON.stringify({
        ...rest,
        entries: [...known.map(toEntry), ...unread.values()],
      });
      for (const name of removed) {
        texts[entryOf(name)] = null;
        stored.set(name, undefined);
      }
      isOutlineStored = false;

      return {
        texts,
        onSettled: isSaved => {
          isOutlineStored = isSaved;
          if (!isSaved) return;
          storedOthers = rest;
          for (const { name, booking } of changed) stored.set(name, booking);
          for (const name of removed) stored.delete(name);
        },
      };
    },
  };
}

export type BookingsKeeper = ReturnType<typeof keepBookings>;
