import type { TestContext } from 'node:test';

import { openScreen, startAsGuest } from './steps';
import type { Traveller } from './traveller';

/** Starts as a guest, with the design gallery above the home tab. */
export async function openGallery(t: TestContext, timeZone?: string): Promise<Traveller> {
  const traveller = await startAsGuest(t, { timeZone });
  await openScreen(traveller, 'RebrandScreen');
  await traveller.find('heading', 'Rebrand').waitFor();
  return traveller;
}
