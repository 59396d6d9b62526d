import type { TestContext } from 'node:test';

import { openScreen, trackingAnswered } from './steps';
import { Traveller } from './traveller';

/** Accepts the consent and answers the questions, with the design gallery above the home tab. */
export async function openGallery(t: TestContext, timeZone?: string): Promise<Traveller> {
  const traveller = await Traveller.arrive(t, { world: trackingAnswered, timeZone });
  await traveller.press('button', 'OK');
  await traveller.press('button', 'Not now');
  await openScreen(traveller, 'RebrandScreen');
  await traveller.find('heading', 'Rebrand').waitFor();
  return traveller;
}
