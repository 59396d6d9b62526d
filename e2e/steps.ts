import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import type { Locator } from 'playwright-core';

import type { ScreenName } from '@/core/navigation/names';
import type { PropsOf } from '@/core/navigation/screenProps';

import { SAMPLE_PASSWORD } from '../simulator/samples/customers';
import { Traveller, waitFor } from './traveller';

/** Whoever has answered the phone's own question sees only the app's. */
export const trackingAnswered = { phone: { permissions: { tracking: 'granted' } } } as const;

/** Past consent and questions, with the tabs before her. */
export async function startAsGuest(
  test: TestContext,
  flags: Record<string, boolean> = {},
): Promise<Traveller> {
  const world = { phone: { ...trackingAnswered.phone, flags } };
  const traveller = await Traveller.arrive(test, { world });
  await traveller.press('button', 'OK');
  await traveller.press('button', 'Not now');
  return traveller;
}

/** Opens any screen by its name, over the one that she is on. Functions can't be handed over. */
export async function openScreen<Name extends ScreenName>(
  { page }: Traveller,
  name: Name,
  passProps?: Partial<PropsOf<Name>>,
  way?: Parameters<Window['openScreen']>[2],
): Promise<void> {
  await page.waitForFunction(() => 'openScreen' in window);
  const screen: { name: string; passProps?: object; way: typeof way } = { name, passProps, way };
  await page.evaluate(asked => window.openScreen(asked.name, asked.passProps, asked.way), screen);
}

/** A sheet stands as soon as the tabs do, or not at all. */
export const seeTabsAlone = async ({ page }: Traveller, tabs: string[]) => {
  await page.getByRole('tab', { name: tabs[0] }).waitFor();
  await page.waitForTimeout(500);
  assert.deepEqual(await page.getByRole('tab').allInnerTexts(), tabs);
};

export async function typeCredentials(
  { page }: Traveller,
  { email, password = SAMPLE_PASSWORD }: { email: string; password?: string },
): Promise<void> {
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByTestId('input-password').fill(password);
}

export const submitSignIn = ({ page }: Traveller) =>
  page.getByTestId('button-action-login').filter({ visible: true }).click();

/** On the More tab, where she stays. */
export async function openSignIn(traveller: Traveller): Promise<void> {
  await traveller.press('tab', 'More');
  await traveller.page.getByTestId('button-action-loginButton').click();
}

export async function signIn(traveller: Traveller, customer: { email: string }): Promise<void> {
  await openSignIn(traveller);
  await typeCredentials(traveller, customer);
  await submitSignIn(traveller);
  await traveller.find('menuitem', 'Log out').waitFor();
}

export async function searchBooking(
  traveller: Traveller,
  { reference, lastName }: { reference: string; lastName: string },
): Promise<void> {
  await traveller.find('textbox', /^Booking reference/).fill(reference);
  await traveller.find('textbox', /^Last name/).fill(lastName);
  await traveller.press('button', 'Search');
}

/** In the open list of bookings, which shows ten at a time. */
export async function findCard(traveller: Traveller, reference: string): Promise<Locator> {
  const card = traveller.page.getByTestId(`upcomingBooking-${reference}`);
  const more = traveller.find('button', 'Load more');
  await waitFor(`the card of ${reference}`, async () => {
    if (await card.isVisible()) return true;
    if (await more.isVisible()) await more.click();
    return false;
  });
  return card;
}

/** A guest adds it by hand; the tab with her bookings is left open. */
export async function addBooking(
  traveller: Traveller,
  booking: { reference: string; lastName: string },
): Promise<void> {
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Enter a booking reference');
  await searchBooking(traveller, booking);
  await traveller.press('button', 'View your booking');
  await traveller.see(booking.reference);
}

/** Long texts are stored in pieces. */
const readSaved = ({ page }: Traveller, key: string): Promise<string> =>
  page.evaluate(
    entry =>
      new Promise<string>(resolve => {
        const opening = indexedDB.open('corvanta');
        opening.onsuccess = () => {
          const entries = opening.result.transaction('keyValue').objectStore('keyValue');
          const whole = entries.getAll(entry);
          const pieces = entries.getAll(IDBKeyRange.bound([entry], [entry, []]));
          pieces.onsuccess = () => resolve([...whole.result, ...pieces.result].join(''));
        };
      }),
    `store:${key}`,
  );

/** The app writes behind its screens; a reload would be too early before. */
export async function untilSaved(traveller: Traveller, key: string, text: string): Promise<void> {
  await waitFor(`"${text}" in what is saved of "${key}"`, async () =>
    (await readSaved(traveller, key)).includes(text),
  );
}
