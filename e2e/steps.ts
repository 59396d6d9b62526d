import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import type { FrameLocator, Locator } from 'playwright-core';

import type { ScreenName } from '@/core/navigation/names';
import type { PropsOf } from '@/core/navigation/screenProps';
import type { Phone } from '@/platform/recorder/contract';

import { SAMPLE_PASSWORD } from '../simulator/samples/customers';
import { readBarcode } from '../simulator/samples/tickets';
import type { WorldChange } from '../simulator/world';
import { seeEqual, Traveller, waitFor } from './traveller';
import type { Arrival } from './traveller';

/**
 * The phone's own question about tracking is already answered, so only the app's questions appear.
 */
export const trackingAnswered = { phone: { permissions: { tracking: 'granted' } } } as const;

/** Accepts the consent and answers the questions, so that the tabs are visible. */
export async function startAsGuest(
  test: TestContext,
  { flags, ...arrival }: Omit<Arrival, 'world'> & { flags?: Phone['flags'] } = {},
): Promise<Traveller> {
  const world = { phone: { ...trackingAnswered.phone, flags } };
  const traveller = await Traveller.arrive(test, { ...arrival, world });
  await traveller.press('button', 'OK');
  await traveller.press('button', 'Not now');
  return traveller;
}

/** Leaves the app, and comes back when something has changed. */
export async function changeWhileAway(traveller: Traveller, change: WorldChange): Promise<void> {
  const leave = (isInBackground: boolean) =>
    traveller.page.evaluate(settings => new BroadcastChannel('simulator').postMessage(settings), {
      isInBackground,
    });
  await leave(true);
  await traveller.changeWorld(change);
  await leave(false);
}

/** In the phone's settings. */
export const changePermissions = (
  traveller: Traveller,
  permissions: Partial<Phone['permissions']>,
): Promise<void> => changeWhileAway(traveller, { phone: { permissions } });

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

/** Where a turned page comes to rest. */
export const seeInMiddle = (place: Locator) =>
  waitFor('the page in the middle', () =>
    place.evaluate(element => {
      const { left, right } = element.getBoundingClientRect();
      return Math.abs(left + right - window.innerWidth) < 2;
    }),
  );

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

/** Follows the link in the mail that a registration sends, and returns to the More tab. */
export async function confirmEmail(traveller: Traveller): Promise<void> {
  const mail = await traveller.findRecord('mail', 'Confirm your e-mail address');
  await traveller.page.request.get((mail.data as { link: string }).link);
  await traveller.press('button', 'Go back');
}

/** On the More tab. Who forgets the age is reminded of it. */
export async function joinClub(traveller: Traveller): Promise<void> {
  await traveller.press('button', 'Join now');

  const joinNow = traveller.page.getByTestId('button-action-submit');
  await joinNow.click();
  await traveller.hear('You must confirm your age');
  await traveller.page.getByRole('checkbox', { name: 'I am 16 years or over' }).click();
  await joinNow.click();
  await traveller.hear('You have joined our reward programme');
  await traveller.press('button', 'Back to account options');
  await traveller.find('menuitem', 'Club rewards').waitFor();
}

/** The entries of the open statement. */
export const findStatementItems = ({ page }: Traveller) => page.getByTestId('pointStatementItem');

/** After a claim, whose form was opened from the statement. */
export async function seeClaim(traveller: Traveller, reference: string): Promise<void> {
  await traveller.see('Your points appear 24 hours after travel.');
  await traveller.press('button', 'Go back');
  await traveller.press('button', 'Go back');
  await openScreen(traveller, 'PointsStatementScreen');
  const claimed = findStatementItems(traveller).filter({ hasText: reference });
  await claimed.getByText('Pending').first().waitFor();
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

export const expectFocusOn = (place: Locator) =>
  waitFor('the focus', () => place.evaluate(element => element === document.activeElement));

/** Days without a free train can't be pressed. */
export const findOpenDays = ({ page }: Traveller) =>
  page.getByTestId('calendar').getByRole('button', { disabled: false });

export const findShop = ({ page }: Traveller): FrameLocator => page.frameLocator('iframe').first();

/** From Paris to Brussels: an adult and a youth. */
export async function searchReturnForTwo(traveller: Traveller): Promise<void> {
  const { page } = traveller;
  await traveller.press('tab', 'Book');
  await traveller.press('button', 'Swap departure and destination');
  await page.getByTestId('destination-touchable').click();
  await page.getByRole('textbox').fill('brussels');
  // The whole list, which stands there until the search is done, has popular stations twice.
  const rows = page.getByTestId(/^stationListItem-/).filter({ visible: true });
  await seeEqual(() => rows.count(), 1);
  await traveller.press('button', /^Brussels Midi/);

  await page.getByTestId('bookingMagnetField-primary-from').click();
  const openDays = findOpenDays(traveller);
  await openDays.nth(3).click();
  await page.getByTestId('bookingMagnetField-primary-return').click();
  await openDays.nth(6).click();
  await traveller.press('button', 'Save');

  await page.getByTestId('bookingMagnet-passenger-field').click();
  await page.getByTestId('ps-select-youth').getByRole('button').last().click();
  await traveller.press('button', 'Confirm Passengers');
  await traveller.press('button', 'Search');
}

/**
 * Chooses the first free train in each direction. A signed-in customer's name is already filled in.
 */
export async function goToPayment(traveller: Traveller, ...firstNames: string[]): Promise<void> {
  const shop = findShop(traveller);
  await shop.getByRole('button', { name: 'Continue' }).click();
  for (const [index, firstName] of firstNames.entries()) {
    await shop.getByLabel('First name').nth(index).fill(firstName);
    await shop.getByLabel('Last name').nth(index).fill('Marwell');
    await shop.getByLabel('Email').fill('ines@example.com');
  }
  await shop.getByRole('button', { name: 'Continue to payment' }).click();
}

export async function pay(traveller: Traveller, card = '4242 4242 4242 4242'): Promise<void> {
  const shop = findShop(traveller);
  await shop.getByLabel('Card number').fill(card);
  await shop.getByRole('button', { name: 'Pay' }).click();
}

/** On the confirmation of a purchase. */
export const readNewReference = ({ page }: Traveller): Promise<string> =>
  page
    .getByText(/^[A-Z]{6}$/)
    .first()
    .innerText();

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

async function fillInDate(traveller: Traveller, field: string, parts: readonly string[]) {
  for (const [index, caption] of ['Day', 'Month', 'Year'].entries()) {
    // An error is read out with the label.
    const part = traveller.find('textbox', new RegExp(`^${field}, ${caption}`));
    await part.fill(parts[index] ?? '');
  }
}

/** Into the open form of a passenger. */
export async function fillInDocument(
  traveller: Traveller,
  { firstName, lastName }: { firstName: string; lastName: string },
): Promise<void> {
  const choose = (list: string, choice: string) =>
    traveller.find('combobox', list).selectOption(choice);
  await choose('Travel document type', 'Passport');
  await traveller.find('textbox', 'Travel document number').fill('AB1234567');
  await choose('Travel document issuing country', 'Belgium');
  await fillInDate(traveller, 'Expiry date', ['3', '5', '2041']);
  await traveller.find('textbox', 'First name').fill(firstName);
  await traveller.find('textbox', 'Last name').fill(lastName);
  await choose('Nationality', 'Belgian (Belgium)');
  await choose('Gender', 'Female');
  await fillInDate(traveller, 'Date of birth', ['13', '5', '1978']);
}

/** Saves the open form, which completes what the passenger's tickets need. */
export async function saveInformation(traveller: Traveller, passenger: string): Promise<void> {
  await traveller.press('button', 'Save');
  await traveller.hear(`Information complete. Tickets are now available for ${passenger}.`);
}

/**
 * The trip goes on by the clock, which goes ahead by so many milliseconds. The home tab follows when
 * the traveller comes back to it.
 */
export async function travelTo(traveller: Traveller, clockOffset: number): Promise<void> {
  await traveller.press('tab', 'Book');
  await traveller.changeWorld({ clockOffset });
  await traveller.press('tab', 'Home');
}

export const seeBarcode = ({ page }: Traveller): Promise<void> =>
  page.getByTestId('barcodeHolder').filter({ visible: true }).first().waitFor();

/** What a gate reads from the open tickets, in their order. */
export async function readBarcodes({ page }: Traveller): Promise<string[]> {
  const pictures = page.getByTestId('barcodeHolder').filter({ visible: true }).locator('img');
  const addresses = await pictures.evaluateAll(images =>
    images.map(image => image.getAttribute('src') ?? ''),
  );
  return addresses.map(address => readBarcode(address.slice(address.indexOf(',') + 1)));
}

/** Long texts are stored in several pieces, and each booking under a name of its own. */
const readSaved = ({ page }: Traveller, key: string): Promise<string> =>
  page.evaluate(
    entry =>
      new Promise<string>(resolve => {
        const opening = indexedDB.open('corvanta');
        opening.onsuccess = () => {
          const entries = opening.result.transaction('keyValue').objectStore('keyValue');
          const whole = entries.getAll(entry);
          const pieces = entries.getAll(IDBKeyRange.bound([entry], [entry, []]));
          const [first, last] = [`${entry}/`, `${entry}/\uffff`];
          const parts = entries.getAll(IDBKeyRange.bound(first, last));
          const longParts = entries.getAll(IDBKeyRange.bound([first], [last]));
          longParts.onsuccess = () =>
            resolve(
              [whole, pieces, parts, longParts].flatMap<string>(({ result }) => result).join(''),
            );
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

/** Both are saved on their own. Without the first, a reload would ask for the consent again. */
export async function untilFirstStartSaved(traveller: Traveller): Promise<void> {
  await untilSaved(traveller, 'launch', '"GDPRAccepted":true');
  await untilSaved(traveller, 'loginSplash', '"numberOfLaunches":1');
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
