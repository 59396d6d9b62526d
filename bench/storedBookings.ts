/*
 * Prepares phones that already hold bookings, so that a bench can start from the state of a
 * returning traveller. Sample bookings are turned into the app's own state, then into the entries
 * it would save, and these are written straight into the page's IndexedDB. The app has to run once
 * before that, and must be gone from the page while the entries are written. The questions of the
 * later starts are left to a separate step, for benches that need to get past them.
 */
import type { BrowserContext, Page } from 'playwright-core';

import { keepBookings } from '@/core/store/persistence/savedBookings';
import { BookingType, initialBookingsState } from '@/data/bookings/state';
import type { Booking, BookingsState, StoredBooking } from '@/data/bookings/state';
import type { KeyValueStorage } from '@/platform/storage/contract';
import { cutIntoPieces } from '@/platform/storage/pieces';

import { manyBookings } from '../simulator/samples/manyBookings';
import { drawTickets } from '../simulator/samples/tickets';
import { newOwnPhone } from './stage';
import type { Stage } from './stage';

const BOOKINGS = 200;

/**
 * Bookings are keyed by their reference, so of two with the same reference the later one remains.
 */
async function store(bookings: Booking[]): Promise<BookingsState> {
  const stored = await Promise.all(
    bookings.map(async (booking): Promise<[string, StoredBooking]> => [
      booking.reference,
      {
        details: { ...booking, tickets: await drawTickets(booking) },
        lastName: booking.customer?.lastName ?? '',
        type: BookingType.MANUAL,
      },
    ]),
  );
  return {
    ...initialBookingsState,
    upcoming: { ...initialBookingsState.upcoming, bookings: Object.fromEntries(stored) },
  };
}

export const storeBooking = (booking: Booking) => store([booking]);

/** The phone of a frequent traveller after several years, including the tickets' barcodes. */
export const storeBookings = (count = BOOKINGS) =>
  store(manyBookings('BN', count, 1, { firstName: 'Rosalind', lastName: 'Ferncastle' }));

/**
 * Reads as empty and drops what is set, which lets the app's own code collect the entries here,
 * outside a browser.
 */
const emptyStorage: KeyValueStorage = {
  getItem: async () => null,
  getKeys: async () => [],
  setItems: async () => {},
};

/** Stores the entries that the app itself would save. */
function save(page: Page, bookings: BookingsState): Promise<void> {
  return page.evaluate(
    pieces =>
      new Promise<void>((resolve, reject) => {
        // Opened without a version, so the existing database is taken as it is. The object store
        // must already be there, since nothing here creates it.
        const opening = indexedDB.open('corvanta');
        opening.addEventListener('error', () => reject(opening.error));
        opening.addEventListener('success', () => {
          const writing = opening.result.transaction('keyValue', 'readwrite');
          for (const { key, piece } of pieces) writing.objectStore('keyValue').put(piece, key);
          // A transaction completes after all its puts have succeeded, so the page can be closed
          // once the promise resolves.
          writing.addEventListener('complete', () => resolve());
        });
      }),
    Object.entries(keepBookings(emptyStorage).collect(bookings).texts).flatMap(([key, text]) => {
      const pieces = cutIntoPieces(text ?? '', 29_000);
      // A text that fits into one piece keeps its plain key. If it is cut in two, the pieces get
      // the keys [key, 0] and [key, 1].
      return pieces.map((piece, index) => ({ piece, key: pieces[1] ? [key, index] : key }));
    }),
  );
}

/** A phone with these bookings, on which the terms have been accepted. */
export async function newPhoneWith(
  stage: Stage,
  bookings = initialBookingsState,
): Promise<BrowserContext> {
  // The phone has a profile of its own, and the caller has to close it.
  const phone = await newOwnPhone();
  const page = await phone.newPage();
  await page.goto(stage.app.address);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await page.getByRole('tab', { name: 'Your bookings' }).waitFor();
  // The answers given above must be saved, and no save of the app may still be due when the page
  // moves on.
  await untilSaved(page);
  // A page of the same origin without the app, which might otherwise overwrite them.
  await page.goto(`${stage.app.address}/_simulator/phone`);
  await save(page, bookings);
  await page.close();
  return phone;
}

/** The app saves changes with a short delay. */
export const untilSaved = (page: Page) => page.waitForTimeout(4000);

/** The next two starts each show a question before the tabs. */
export async function answerQuestions(phone: BrowserContext, address: string): Promise<void> {
  const page = await phone.newPage();
  await page.goto(address);
  await page.getByText('Continue as a guest').click();
  // The answer has to be stored before the reload, which is the second of the two starts.
  await untilSaved(page);
  await page.reload();
  await page.getByRole('button', { name: 'Not now' }).click();
  await untilSaved(page);
  await page.close();
}
