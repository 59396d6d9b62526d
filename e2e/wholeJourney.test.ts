/*
 * One traveller goes through the app from the first start to signing out, and each step builds on
 * what the earlier ones left behind. The account opened first is used to sign in and buy, and the
 * purchase returns the reference and both departure times. The reference then finds the booking
 * offline and claims the points, while the times set the clock for the ride and for the day after
 * the return. At the end, nothing personal may remain.
 */
import { hours, minutes } from '../simulator/samples/durations';
import {
  confirmEmail,
  fillInDocument,
  findCard,
  findShop,
  goToPayment,
  joinClub,
  openScreen,
  pay,
  readNewReference,
  saveInformation,
  searchReturnForTwo,
  seeBarcode,
  seeClaim,
  signIn,
  startAsGuest,
  trackingAnswered,
  travelTo,
  untilNoTraceOf,
  untilSaved,
} from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

const ines = { firstName: 'Ines', lastName: 'Marwell', email: 'ines@example.com' };
const milo = { firstName: 'Milo', lastName: 'Marwell' };
const password = 'LanternHarbour42';

async function lookRound(traveller: Traveller): Promise<void> {
  await traveller.page.getByTestId('dashboardCarousel-play').waitFor();
  await traveller.press('button', 'Book a journey');
  await traveller.see('Book your journey');
  await traveller.press('tab', 'Your bookings');
}

async function openAccount(traveller: Traveller): Promise<void> {
  await traveller.press('tab', 'More');
  await traveller.press('button', 'Create an account');
  // The patterns are tied to the start of a label only, so whatever follows these words doesn't
  // matter.
  await traveller.find('textbox', /^First name/).fill(ines.firstName);
  await traveller.find('textbox', /^Last name/).fill(ines.lastName);
  await traveller.find('textbox', /^Email/).fill(ines.email);
  await traveller.find('textbox', /^Confirm email/).fill(ines.email);
  await traveller.page.getByTestId('password-input-password').fill(password);
  await traveller.press('button', 'I am 16 years or over');
  await traveller.press('button', 'Register');
  await traveller.see('Verify your email address to complete your registration');
  await confirmEmail(traveller);
}

/** Returns the reference, and when the trains leave. */
async function buy(traveller: Traveller) {
  const shop = findShop(traveller);
  // The chosen radio button's value is the departure in milliseconds, which can be compared with
  // Date.now() later.
  const readDeparture = async (way: string) =>
    Number(await shop.locator(`input[name=${way}]:checked`).inputValue());
  // Both are read before going on to payment, while the choices are still on the screen.
  const outbound = await readDeparture('outbound');
  const inbound = await readDeparture('inbound');
  await goToPayment(traveller, ines.firstName, milo.firstName);
  await pay(traveller);
  await traveller.see('Payment accepted');
  const reference = await readNewReference(traveller);
  return { reference, outbound, inbound };
}

async function giveInformation(traveller: Traveller): Promise<void> {
  await traveller.page.getByTestId('button-action-go-to-booking').click();
  await traveller.press('button', 'Add passenger information');
  for (const passenger of [ines, milo]) {
    const name = `${passenger.firstName} ${passenger.lastName}`;
    // A pattern, unlike a string, also matches when the button's label holds more than the name.
    await traveller.press('button', new RegExp(name));
    await fillInDocument(traveller, passenger);
    await saveInformation(traveller, name);
  }
  // Either label will do, whether or not the tickets have been fetched by now.
  await traveller.press('button', /(Download|View) tickets/);
  await seeBarcode(traveller);
}

async function openTicketsOffline(traveller: Traveller, reference: string): Promise<void> {
  // Going offline before the barcode is stored would leave the reloaded app without it.
  await untilSaved(traveller, 'bookingsVireo', 'barcodeImage');
  await traveller.changeWorld({ offline: true });
  await traveller.page.reload();
  await traveller.press('tab', 'Your bookings');
  await (await findCard(traveller, reference)).click();
  await traveller.press('button', 'View your tickets');
  await seeBarcode(traveller);
  // The steps that follow need the network again.
  await traveller.changeWorld({ offline: false });
}

async function ride(traveller: Traveller, departure: number): Promise<void> {
  // Taken once from the test's own clock, which travelTo doesn't move, so both offsets below share
  // one starting point. For a train that leaves in 48 hours they are 48 hours 20 minutes, when it
  // is under way, and 51 hours, when the arrival is checked.
  const untilDeparture = departure - Date.now();
  await travelTo(traveller, untilDeparture + minutes(20));
  await traveller.see('En route');
  await travelTo(traveller, untilDeparture + hours(3));
  await traveller.page.getByTestId('Arrival').getByText('Brussels').waitFor();
}

async function claimPoints(traveller: Traveller, reference: string): Promise<void> {
  await openScreen(traveller, 'PointsStatementScreen');
  await traveller.press('button', 'Transaction missing?');
  await traveller.find('textbox', /^Booking reference/).fill(reference);
  await traveller.press('button', 'Claim points');
  await seeClaim(traveller, reference);
}

async function signOut(traveller: Traveller): Promise<void> {
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Log out');
  await traveller.see('Have an account?');
}

test('a traveller’s whole journey, from the first start to signing out', async t => {
  const traveller = await startAsGuest(t);
  // A new scenario also starts with a new phone.
  await traveller.changeWorld({ scenario: 'details-owed', ...trackingAnswered });
  await lookRound(traveller);
  await openAccount(traveller);
  // The account's email must have been confirmed by now, which openAccount does as its last step.
  await signIn(traveller, { ...ines, password });
  await joinClub(traveller);

  await searchReturnForTwo(traveller);
  const { reference, outbound, inbound } = await buy(traveller);
  await giveInformation(traveller);
  await openTicketsOffline(traveller, reference);

  await ride(traveller, outbound);
  // The offset is counted from the real present again, not added to the one that ride has set. If
  // the return leaves in 100 hours, the clock moves to 124 hours from now, a day after that
  // departure.
  await travelTo(traveller, inbound - Date.now() + hours(24));
  await claimPoints(traveller, reference);

  await signOut(traveller);
  // Both passengers share a last name, so it covers the two of them, and the companion's first
  // name is sought as well. This comes after the signed-out screen, and waits, since clearing may
  // go on in the background.
  await untilNoTraceOf(traveller, [ines.email, ines.lastName, milo.firstName, reference]);
});
