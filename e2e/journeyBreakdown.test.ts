/*
 * Opens the breakdown of three bookings one after another in a single session, and checks the
 * stations, the number of times shown and the page of one station.
 */
import assert from 'node:assert/strict';

import { addBooking, startAsGuest } from './steps';
import { test } from './traveller';

test('a journey is shown station by station, with a change of trains and with a local train', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const openBreakdown = async (reference: string) => {
    await addBooking(traveller, { reference, lastName: 'Whitcombe' });
    await traveller.press('button', 'Journey breakdown');
    await traveller.find('button', /^One way/).waitFor();
  };
  // Counts only texts that are a time and nothing else, such as "08:31 (local)". It doesn't wait
  // for them, so each caller first waits for a text of the breakdown.
  const readTimes = () => page.getByText(/^\d\d:\d\d \(local\)$/).allInnerTexts();

  await openBreakdown('CHGB27');
  await traveller.see('Cologne Hbf');
  assert.equal((await readTimes()).length, 4);

  await openBreakdown('ADNB83');
  await traveller.see('Any Belgian station');
  await traveller.see(/valid on any local SNCB train/);
  assert.equal((await readTimes()).length, 2);

  await openBreakdown('NFNT15');
  await traveller.press('button', /Amsterdam Centraal/);
  await traveller.find('heading', 'Travelling from Amsterdam Centraal').waitFor();
});
