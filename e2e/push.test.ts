/*
 * Sends notifications through the simulator's push service and checks what the app opens, reports
 * or refuses. The helper send returns the service's answer, which tells whether the message was
 * delivered, is waiting or was refused. What happened in the app is then read from the page and
 * from the records, and the state of the two switches from the push service itself.
 */
import assert from 'node:assert/strict';

import { startAsGuest, trackingAnswered, untilFirstStartSaved } from './steps';
import { seeEqual, test, Traveller } from './traveller';

/**
 * Covers two answers: outcome comes from sending, and contact describes what the service knows
 * about the phone.
 */
interface Push {
  outcome: string;
  contact: { attributes: Record<string, boolean> };
}

/** Sends a notification, as from the recorder page. */
async function send({ page }: Traveller, message: string, audience = 'phone'): Promise<string> {
  // Sent by the test and not by the app's own scripts, so it also works after closeApp. The
  // audience is the phone itself unless a test names another.
  const answer = await page.request.post('/_simulator/push/send', { data: { message, audience } });
  return ((await answer.json()) as Push).outcome;
}

/** The push service receives them separately. */
const seeSwitches = ({ page }: Traveller, isOn: boolean) =>
  seeEqual(async () => {
    const answer = await page.request.get('/_simulator/push/contact');
    const { attributes } = (await answer.json()) as Push['contact'];
    // The alerts come first and the offers second, and both must have the same value.
    return [attributes.NOTIFICATION_JOURNEY_ALERTS, attributes.NOTIFICATION_OFFERS];
  }, [isOn, isOn]);

const seeScreen = (traveller: Traveller, name: string) =>
  seeEqual(async () => {
    const { data } = await traveller.findRecord('analytics', 'screen_view');
    return (data as { screen_name: string }).screen_name;
  }, name);

test('a pressed notification opens its screen above the current one', async t => {
  const traveller = await startAsGuest(t);
  await traveller.press('tab', 'Book');
  // Opens the station list, so that the notification arrives above a screen other than a tab.
  await traveller.page.getByTestId('origin-touchable').click();
  await send(traveller, 'offer');
  await traveller.press('button', /^Amsterdam for less/);
  await traveller.find('heading', 'Where from?').waitFor({ state: 'hidden' });
  await seeScreen(traveller, 'LFFScreen');
});

test('a broken link opens nothing, and the reason is reported', async t => {
  const traveller = await startAsGuest(t);
  const broken = {
    webAddress: 'Airship - invalid deeplink: https://offers.example.com/spring',
    unknownAction: 'Airship - invalid action type: corvanta://dl/open/push/LFFScreen',
    unknownScreen: 'Airship - invalid navigation command: navigate/push/SpringSaleScreen',
  };
  // Each key is the message to send and each value the reason expected in the crash reports.
  for (const [message, reason] of Object.entries(broken)) {
    await send(traveller, message);
    await traveller.press('button', /^Amsterdam for less/);
    await traveller.findRecord('crashReports', reason);
  }
  // After three broken links the traveller is still on the first screen.
  await seeScreen(traveller, 'DashboardScreen');
});

test('a notification for a closed app is delivered when the app opens', async t => {
  const traveller = await startAsGuest(t);
  // The app has to save its first start before it is closed, or it would begin from nothing when
  // opened again.
  await untilFirstStartSaved(traveller);
  await traveller.closeApp();
  // The answer says that the message waits, and the notification below appears only after openApp.
  assert.equal(await send(traveller, 'delay'), 'Waits until the app is open and has a network.');
  await traveller.openApp();
  await traveller.press('button', 'Continue as a guest');
  await traveller.press('button', /^Your train is late/);
  await traveller.find('heading', 'Travel updates').waitFor();
});

test('both switches follow the phone’s notification setting, and alerts follow the switches', async t => {
  const traveller = await Traveller.arrive(t, { world: trackingAnswered });
  await traveller.press('button', 'OK');
  // The alerts are still off, so a message to their audience doesn't reach this phone.
  assert.match(await send(traveller, 'delay', 'journeyAlerts'), /^Not delivered/);

  await traveller.press('button', 'Enable notifications');
  await traveller.press('button', 'Allow');
  await traveller.findRecord('analytics', 'enable_notification_offers_and_deals');
  await seeSwitches(traveller, true);
  // The same message as before, which is now delivered because the switches are on.
  assert.doesNotMatch(await send(traveller, 'delay', 'journeyAlerts'), /^Not delivered/);
  await traveller.find('button', /^Your train is late/).waitFor();

  // Changed in the phone's settings and not in the app, which must notice it and turn off both
  // switches by itself.
  await traveller.changeWorld({ phone: { permissions: { notifications: 'blocked' } } });
  await traveller.findRecord('analytics', 'disable_notifications_journey_alerts');
  await traveller.findRecord('analytics', 'disable_notification_offers_and_deals');
  await seeSwitches(traveller, false);
  // This one is addressed to the phone itself, so the blocked setting stops more than the alerts.
  assert.match(await send(traveller, 'delay'), /^Not delivered/);
});
