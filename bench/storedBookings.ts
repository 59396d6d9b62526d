import type { BrowserContext, Page } from 'playwright-core';

import { BookingType, initialBookingsState } from '@/data/bookings/state';
import type { Booking, BookingsState, StoredBooking } from '@/data/bookings/state';
import { cutIntoPieces } from '@/platform/storage/pieces';

import { manyBookings } from '../simulator/samples/manyBookings';
import { drawTickets } from '../simulator/samples/tickets';
import { newOwnPhone } from './stage';
import type { Stage } from './stage';

const BOOKINGS = 200;

export const NO_BOOKINGS = JSON.stringify(initialBookingsState);

async function store(bookings: Booking[]): Promise<string> {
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
  const state: BookingsState = {
    ...initialBookingsState,
    upcoming: { ...initialBookingsState.upcoming, bookings: Object.fromEntries(stored) },
  };
  return JSON.stringify(state);
}

export const writeBooking = (booking: Booking) => store([booking]);

/** The phone of a frequent traveller after several years, including the tickets' barcodes. */
export const writeBookings = (count = BOOKINGS) =>
  store(manyBookings('BN', count, 1, { firstName: 'Rosalind', lastName: 'Ferncastle' }));

/** Replaces the saved bookings, in the same pieces as the app's storage. */
function saveBookings(page: Page, text: string): Promise<void> {
  return page.evaluate(
    pieces =>
      new Promise<void>((resolve, reject) => {
        const opening = indexedDB.open('corvanta');
        opening.addEventListener('error', () => reject(opening.error));
        opening.addEventListener('success', () => {
          const writing = opening.result.transaction('keyValue', 'readwrite');
          const entries = writing.objectStore('keyValue');
          entries.delete('store:bookingsVireo');
          pieces.forEach((piece, index) => entries.put(piece, ['store:bookingsVireo', index]));
          writing.addEventListener('complete', () => resolve());
        });
      }),
    cutIntoPieces(text, 29_000),
  );
}

/** A phone with these bookings, on which the terms have been accepted. */
export async function newPhoneWith(stage: Stage, bookings: string): Promise<BrowserContext> {
  const phone = await newOwnPhone();
  const page = await phone.newPage();
  await page.goto(stage.app.address);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await page.getByRole('tab', { name: 'Your bookings' }).waitFor();
  await untilSaved(page);
  // A page of the same origin without the app, which might otherwise overwrite them.
  await page.goto(`${stage.app.address}/_simulator/phone`);
  await saveBookings(page, bookings);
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
  await untilSaved(page);
  await page.reload();
  await page.getByRole('button', { name: 'Not now' }).click();
  await untilSaved(page);
  await page.close();
}
