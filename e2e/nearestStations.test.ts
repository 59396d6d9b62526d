/*
 * Follows the question for the phone's position from the first tap to the list of nearest
 * stations, on an iPhone and on an Android phone. Both tests start with openNearby, which grants
 * the browser's own permission and sets a fixed position. What is allowed or refused afterwards is
 * therefore the app's question on the page, not a browser prompt.
 */
import { changePermissions, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

const BRUSSELS = { latitude: 50.8357, longitude: 4.3365 };

async function openNearby(traveller: Traveller) {
  await traveller.page.context().grantPermissions(['geolocation']);
  await traveller.page.context().setGeolocation(BRUSSELS);
  await traveller.press('tab', 'Book');
  await traveller.page.getByTestId('destination-touchable').click();
  // Returned without being pressed, so that each test makes the first tap itself.
  return traveller.find('button', 'Use my current location');
}

test('an iPhone asks for the position at the first tap', async t => {
  const traveller = await startAsGuest(t);
  const banner = await openNearby(traveller);
  await banner.click();
  await traveller.press('button', 'Allow');
  await traveller.see('NEAREST');
  await traveller.find('button', /^Brussels Midi.*yards$/).waitFor();
});

test('an Android phone asks at the first tap, and after two refusals only its settings help', async t => {
  const traveller = await startAsGuest(t, { address: { platform: 'android' } });
  const banner = await openNearby(traveller);
  // The first refusal leaves the question open for a second tap, and the second refusal is final.
  for (const _ of ['refused', 'refused for good']) {
    await banner.click();
    await traveller.press('button', 'Don’t allow');
  }
  // The next tap must come after this is saved, since it should show the card instead of asking
  // again.
  await untilSaved(traveller, 'permissions', '"locationNeverAskAgain":true');
  await banner.click();
  const card = traveller.page.getByText('Location services are turned off');
  await card.waitFor();
  await traveller.press('button', 'Go to phone settings');
  await traveller.findRecord('analytics', 'launch_app_settings_for_location');

  await changePermissions(traveller, { location: 'granted' });
  // The card goes away through the changed permission alone, without a press.
  await card.waitFor({ state: 'hidden' });
  await banner.click();
  await traveller.see('NEAREST');
});
