/*
 * Checks which screen views the app reports, in which order, and what remains when tracking is
 * refused. Two kinds of record are compared: TealiumView, read in order of time by readViews, and
 * the analytics record screen_view. Most tests move with visit, which waits for the view it
 * caused, so the records are complete up to that point when they are read.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import type { RecordedItem } from '../simulator/world';
import { changePermissions, signIn, startAsGuest } from './steps';
import { test, Traveller, waitFor } from './traveller';

const fieldsOf = ({ data }: RecordedItem) => data as Record<string, unknown>;

const readViews = async (traveller: Traveller) =>
  (await traveller.readRecords())
    .filter(({ name }) => name === 'TealiumView')
    // Sorted by time, since requests can arrive in a different order.
    .toSorted((one, other) => one.at - other.at)
    .map(fieldsOf);

/** Opens a tab and waits until its view has been reported. */
async function visit(traveller: Traveller, tab: string, screen_name: string) {
  const isOfTab = (view: Record<string, unknown>) => view.screen_name === screen_name;
  // Earlier visits leave views with the same name, so they are counted first. With two of them,
  // at(2) is undefined until the third arrives, and that new view is returned.
  const before = (await readViews(traveller)).filter(isOfTab).length;
  await traveller.press('tab', tab);
  return waitFor(`the view of "${tab}"`, async () =>
    (await readViews(traveller)).filter(isOfTab).at(before),
  );
}

test('each screen is reported when it appears, and again when the traveller returns to it', async t => {
  const traveller = await startAsGuest(t);
  // An iPhone reports the bookings tab when it is built, a moment after the first screen.
  await waitFor('the bookings tab', async () =>
    (await readViews(traveller)).find(view => /UpcomingBookings/.test(String(view.screen_name))),
  );
  await visit(traveller, 'Book', '/Book');
  // Opening and closing the station list gives two views: the list, and then the Book screen that
  // appears again below it.
  await traveller.page.getByTestId('destination-touchable').click();
  await traveller.press('button', 'Close');
  await visit(traveller, 'Home', '/Content/Homepage');

  const seen = (await readViews(traveller)).map(({ screen_name }) => screen_name);
  // Starts at the first visit to Book and leaves out the views of the start, whose order isn't
  // tested here.
  assert.deepEqual(seen.slice(seen.indexOf('/Book')), [
    '/Book',
    '/Book/DestinationSelector',
    '/Book',
    '/Content/Homepage',
  ]);
});

test('if the phone refuses tracking, only tag management continues, and says so', async t => {
  const traveller = await Traveller.arrive(t, {
    world: { phone: { permissions: { tracking: 'denied' } } },
  });
  await traveller.press('button', 'OK');
  await traveller.press('button', 'Not now');
  const view = await visit(traveller, 'Book', '/Book');

  // This field is text, not a boolean, unlike isLoggedIn in the last test.
  assert.equal(view?.analytics_enabled, 'false');
  const screens = (await traveller.readRecords()).filter(({ name }) => name === 'screen_view');
  // Visiting Book sent a TealiumView but added no screen_view, so only the one from the start is
  // left.
  assert.deepEqual(
    screens.map(item => fieldsOf(item).screen_name),
    ['GDPRSplashScreen'],
  );
});

test('who refuses tracking in the settings of an iPhone isn’t tracked from then on', async t => {
  const traveller = await startAsGuest(t);
  await visit(traveller, 'Book', '/Book');
  await changePermissions(traveller, { tracking: 'blocked' });
  // Its time separates the views that were allowed from those that are not.
  const refusal = await traveller.findRecord('analytics', 'setCollectionEnabled');
  // Gives the app an occasion to report after the refusal. Without it the empty list below would
  // prove nothing.
  const view = await visit(traveller, 'Home', '/Content/Homepage');
  assert.equal(view?.analytics_enabled, 'false');
  const records = await traveller.readRecords();
  // Views from before the refusal are expected and must not count.
  const tracked = records.filter(({ name, at }) => name === 'screen_view' && at > refusal.at);
  assert.deepEqual(tracked, []);
});

test('the home tab reports whether the next trip’s passenger information is complete', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, sampleCustomers.tier2);
  await traveller.press('tab', 'Your bookings');
  // The bookings have to be loaded before the home tab is visited, since its view describes the
  // next trip.
  await traveller.page
    .getByTestId(/upcoming/i)
    .first()
    .waitFor();
  const view = await visit(traveller, 'Home', '/Content/Homepage');

  assert.equal(view?.isLoggedIn, true);
  // Only the type is checked, so the test holds whether or not the information is complete.
  assert.equal(typeof view?.advancePassengerInformationAvailable, 'boolean');
  assert.equal(typeof view?.passengerInformation, 'boolean');
});
