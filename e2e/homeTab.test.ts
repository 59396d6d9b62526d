/*
 * Takes two customers through a trip on the home tab by moving the clock from moment to moment and
 * checking what the tab offers at each. The guest's test also swipes the pictures and loses the
 * network on the way, so the tickets have to be opened and saved before that. The member's test
 * starts with a disrupted train and opens its tickets only after the first arrival.
 */
import { sampleCustomers } from '../simulator/samples/customers';
import { momentsOfTrip } from '../simulator/samples/singleTrips';
import {
  addBooking,
  searchBooking,
  seeBarcode,
  signIn,
  startAsGuest,
  travelTo,
  untilSaved,
} from './steps';
import { seeEqual, test, waitFor } from './traveller';
import type { Traveller } from './traveller';

type Point = { x: number; y: number };

/** Moves a finger, which lies on the pictures at first. */
async function drag({ page }: Traveller, from: Point, to: Point): Promise<void> {
  // Many small moves make this a drag; a start and an end alone would be no movement between the
  // two points.
  const STEPS = 20;
  // Touches are sent through the DevTools protocol, which works only in Chromium.
  const devTools = await page.context().newCDPSession(page);
  // `touchEnd` is called without points, which sends an empty list: no finger is left on the
  // screen.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  for (let step = 1; step <= STEPS; step += 1) {
    // Goes in a straight line. From x 340 to 100, step 5 of 20 is at 340 + 0.25 * (100 - 340) =
    // 280, and the last step lies exactly on `to`.
    const follow = (axis: keyof Point) => from[axis] + (step / STEPS) * (to[axis] - from[axis]);
    await touch('touchMove', { x: follow('x'), y: follow('y') });
  }
  await touch('touchEnd');
}

/**
 * Drags twice from the pictures: to the left, which must change the place in the header, and then
 * upwards, which must scroll the page. Leaves the page scrolled down.
 */
async function moveByPictures(traveller: Traveller): Promise<void> {
  const { page } = traveller;
  await page.getByTestId('carousel-content-container').waitFor();
  const header = page.getByTestId('preBooking');
  // Has to be read before the drag, since the only sign of a new place is that this text changes.
  const firstPlace = await header.innerText();
  await drag(traveller, { x: 340, y: 350 }, { x: 100, y: 350 });
  await waitFor('the next place', async () => (await header.innerText()) !== firstPlace);

  await drag(traveller, { x: 195, y: 350 }, { x: 195, y: 150 });
  await waitFor('the page to scroll', () =>
    page.getByTestId('dashboardScrollview').evaluate(({ scrollTop }) => scrollTop > 0),
  );
}

test('the home tab follows a guest from the first idea to the day after the arrival', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await page.getByTestId('dashboardCarousel-play').waitFor();
  await traveller.press('button', 'Book a journey');
  await traveller.see('Book your journey');

  await traveller.press('tab', 'Home');
  await moveByPictures(traveller);
  await traveller.press('button', 'Enter a booking reference');
  await searchBooking(traveller, { reference: 'TRPL72', lastName: 'Castellan' });
  await traveller.press('button', 'View your booking');
  await traveller.press('tab', 'Home');
  await traveller.see('Your next trip');
  // `moveByPictures` left this page scrolled down, so this shows that it is back at the top once
  // there is a trip.
  await seeEqual(() => page.getByTestId('dashboardScrollview').evaluate(it => it.scrollTop), 0);

  // A click fails if several elements match, so hidden ones with the same test id are filtered
  // out.
  await page.getByTestId('button-action-download-tickets').filter({ visible: true }).click();
  await seeBarcode(traveller);
  // The barcode is shown again without a network further down, so its image must be stored before
  // the connection goes.
  await untilSaved(traveller, 'bookingsVireo', 'barcodeImage');
  await traveller.press('button', 'Go back');
  await page.getByTestId('corvantaText-seat-text').waitFor();

  await travelTo(traveller, momentsOfTrip.betweenTrains);
  await traveller.see('Your next trip');
  await traveller.changeWorld({ offline: true });
  await travelTo(traveller, momentsOfTrip.onSecondTrain);
  await traveller.see('En route');
  await traveller.press('button', 'View tickets');
  await seeBarcode(traveller);
  await traveller.press('button', 'Go back');
  await page.getByTestId('widget-taxi').click();
  await page.getByRole('alertdialog').getByRole('button').first().click();

  await traveller.changeWorld({ offline: false });
  await travelTo(traveller, momentsOfTrip.arrived);
  await page.getByTestId('Arrival').getByText('Amsterdam').waitFor();
  await traveller.press('button', 'View booking');
  await traveller.see('TRPL72');
  // The day after the arrival, the tab is back to the element that it showed before there was a
  // booking.
  await travelTo(traveller, momentsOfTrip.dayAfter);
  await page.getByTestId('dashboardCarousel-play').waitFor();
});

test('a member sees a disrupted train, and after an arrival the tickets for the way home load', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.oneReturn);
  await addBooking(traveller, { reference: 'DSRD13', lastName: 'Whitcombe' });
  await traveller.press('tab', 'Home');
  await traveller.press('button', /^Travel alert/);
  await traveller.see('DSRD13');
  await page.getByTestId('button-action-disruption-prr-change-date').waitFor();

  // The clock moves before any tickets are opened in this test, so the barcode below is loaded for
  // the first time after the arrival.
  await travelTo(traveller, momentsOfTrip.arrived);
  await page.getByTestId('Arrival').getByText('Paris').waitFor();
  await page.getByTestId('widget-digitalCard-Tier4').waitFor();
  await traveller.press('button', 'View booking');
  await traveller.press('button', 'Download tickets');
  await seeBarcode(traveller);

  await traveller.press('tab', 'Home');
  await traveller.press('button', 'Your account');
  // The button on the home tab has to lead to another tab, so the check is which tab is selected.
  await page.getByRole('tab', { name: 'More', selected: true }).waitFor();
});
