import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import type { Locator } from 'playwright-core';

import type { ScreenName } from '@/core/navigation/names';
import type { PropsOf } from '@/core/navigation/screenProps';
import type { Phone } from '@/platform/recorder/contract';

import { SAMPLE_PASSWORD } from '../simulator/samples/customers';
import { Traveller, waitFor } from './traveller';

/**
 * The phone's own question about tracking is already answered, so only the app's questions appear.
 */
export const trackingAnswered = { phone: { permissions: { tracking: 'granted' } } } as const;

/** Accepts the consent and answers the questions, so that the tabs are visible. */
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

/** Leaves the app, changes permissions in the phone's settings, and comes back. */
export async function changePermissions(
  traveller: Traveller,
  permissions: Partial<Phone['permissions']>,
): Promise<void> {
  const leave = (isInBackground: boolean) =>
    traveller.page.evaluate(settings => new BroadcastChannel('simulator').postMessage(settings), {
      isInBackground,
    });
  await leave(true);
  await traveller.changeWorld({ phone: { permissions } });
  await leave(false);
}

/** Opens any screen by name, above the current one. Functions can't be passed. */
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

/** If there is a sheet, it appears together with the tabs. */
export const seeTabsAlone = async ({ page }: Traveller, tabs: string[]) => {
  await page.getByRole('tab', { name: tabs[0] }).waitFor();
  await page.waitForTimeout(500);
  assert.deepEqual(await page.getByRole('tab').allInnerTexts(), tabs);
};

/** Sample customers share one password. */
type Credentials = { email: string; password?: string };

export async function typeCredentials(
  { page }: Traveller,
  { email, password = SAMPLE_PASSWORD }: Credentials,
): Promise<void> {
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByTestId('input-password').fill(password);
}

export const submitSignIn = ({ page }: Traveller) =>
  page.getByTestId('button-action-login').filter({ visible: true }).click();

/** Opens the form on the More tab. */
export async function openSignIn(traveller: Traveller): Promise<void> {
  await traveller.press('tab', 'More');
  await traveller.page.getByTestId('button-action-loginButton').click();
}

export async function signIn(traveller: Traveller, customer: Credentials): Promise<void> {
  await openSignIn(traveller);
  await typeCredentials(traveller, customer);
  await submitSignIn(traveller);
  await traveller.find('menuitem', 'Log out').waitFor();
}

/** Opens a page of "Your account", signed in. */
export async function openDetails(traveller: Traveller, row: string): Promise<void> {
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Your account');
  await traveller.press('menuitem', row);
}

export async function searchBooking(
  traveller: Traveller,
  { reference, lastName }: { reference: string; lastName: string },
): Promise<void> {
  await traveller.find('textbox', /^Booking reference/).fill(reference);
  await traveller.find('textbox', /^Last name/).fill(lastName);
  await traveller.press('button', 'Search');
}

/** Finds a booking in the open list, which shows ten at a time. */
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

/** Adds a booking by hand, as a guest. The bookings tab stays open. */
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

/** Long texts are stored in several pieces. */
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

/** The app saves with a delay, so a reload right away would lose the change. */
export async function untilSaved(traveller: Traveller, key: string, text: string): Promise<void> {
  await waitFor(`"${text}" in what is saved of "${key}"`, async () =>
    (await readSaved(traveller, key)).includes(text),
  );
}

export async function untilForgotten(
  traveller: Traveller,
  key: string,
  text: string,
): Promise<void> {
  await waitFor(`no "${text}" in what is saved of "${key}"`, async () => {
    const saved = await readSaved(traveller, key);
    return saved !== '' && !saved.includes(text);
  });
}

/** Looks through everything that the phone has saved, keystore included. */
export async function untilNoTraceOf(traveller: Traveller, texts: string[]): Promise<void> {
  await waitFor(`no trace of ${texts.join(', ')} on the phone`, async () => {
    const saved = await traveller.page.evaluate(
      () =>
        new Promise<string>(resolve => {
          const opening = indexedDB.open('corvanta');
          opening.onsuccess = () => {
            const reading = opening.result.transaction('keyValue').objectStore('keyValue').getAll();
            reading.onsuccess = () =>
              resolve(JSON.stringify([reading.result, localStorage, sessionStorage]));
          };
        }),
    );
    return !texts.some(text => saved.includes(text));
  });
}
