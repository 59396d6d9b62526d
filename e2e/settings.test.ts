/*
 * Drives the settings pages and checks that their switches and labels agree with the phone's
 * permissions, with what the app has saved and with the calls it records. A test presses a
 * control, waits for the visible state, then looks at the records or changes a permission from
 * outside. Changes that must outlast a reload are awaited in storage first. Where platforms
 * differ, a test uses a separate traveller for each.
 */
import assert from 'node:assert/strict';

import { changePermissions, openScreen, startAsGuest, trackingAnswered, untilSaved } from './steps';
import { seeEqual, test, Traveller } from './traveller';

/**
 * Starts from the tab bar, so it needs the tabs to be visible, as they are after startAsGuest or
 * once a reload has been answered.
 */
async function openSettings(traveller: Traveller, row: string): Promise<void> {
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'App settings');
  await traveller.press('menuitem', row);
}

/** Waits until the switches stand like this, from top to bottom. */
const seeSwitches = ({ page }: Traveller, expected: { isOn: boolean; isLocked?: boolean }[]) =>
  seeEqual(
    () =>
      page
        .getByRole('switch')
        .evaluateAll(switches =>
          switches.map(({ ariaChecked, ariaDisabled }) => [ariaChecked, ariaDisabled === 'true']),
        ),
    expected.map(({ isOn, isLocked = false }) => [String(isOn), isLocked]),
  );

const seeLink = (traveller: Traveller, address: string) => traveller.findRecord('links', address);

test('notifications are allowed from a switch, chosen one by one, and follow the phone', async t => {
  const traveller = await startAsGuest(t);
  // A locator looks for its element when it is used, so it can be made before the page with the
  // button is open.
  const toPhoneSettings = traveller.find('button', 'Go to phone settings');
  await openSettings(traveller, 'Notifications');
  await seeSwitches(traveller, [{ isOn: false }, { isOn: false }]);
  await traveller.press('switch', 'Journey alerts');
  await traveller.press('button', 'Allow');
  // One press and one permission turn on both switches, including the one for offers, which wasn't
  // touched.
  await seeSwitches(traveller, [{ isOn: true }, { isOn: true }]);

  await traveller.press('switch', 'Offers and deals');
  await seeSwitches(traveller, [{ isOn: true }, { isOn: false }]);
  // The data names just the channel that changed; the journey alerts aren't sent along.
  await seeEqual(async () => (await traveller.findRecord('push', 'setChannelAttributes')).data, {
    NOTIFICATION_OFFERS: false,
  });
  await untilSaved(traveller, 'app', '"offers":false');
  await traveller.page.reload();
  // A later start asks something else than the first one, where startAsGuest presses "OK" and "Not
  // now".
  await traveller.press('button', 'Continue as a guest');
  await openSettings(traveller, 'Notifications');
  await seeSwitches(traveller, [{ isOn: true }, { isOn: false }]);

  await changePermissions(traveller, { notifications: 'blocked' });
  await toPhoneSettings.click();
  await seeSwitches(traveller, [
    { isOn: false, isLocked: true },
    { isOn: false, isLocked: true },
  ]);
  await seeLink(traveller, 'app-settings:');

  await changePermissions(traveller, { notifications: 'granted' });
  await toPhoneSettings.waitFor({ state: 'hidden' });
  // Offers are expected on again too, although they were switched off before the permission was
  // blocked.
  await seeSwitches(traveller, [{ isOn: true }, { isOn: true }]);
});

test('a refused location is allowed later: in an iPhone’s settings, or when Android asks again', async t => {
  const enable = 'Enable location services';
  // Brings a new traveller to the point where the platforms part: the question was refused once,
  // and the button is pressed a second time. The refusal leads back to the menu, so the Location
  // page has to be opened again in between.
  const refuse = async (platform: string) => {
    const traveller = await startAsGuest(t, { address: { platform } });
    await openSettings(traveller, 'Location');
    await traveller.press('button', enable);
    await traveller.press('button', 'Don’t allow');
    await traveller.press('menuitem', 'Location');
    await traveller.press('button', enable);
    return traveller;
  };
  // Without the exact match, "On" would also be found inside "Location", since text is otherwise
  // matched by part and regardless of case.
  const seeInMenu = async (traveller: Traveller, state: string) =>
    traveller.find('menuitem', 'Location').getByText(state, { exact: true }).waitFor();

  // On an iPhone the second press leads to the phone's settings, so the permission is changed
  // there, while the app is in the background.
  const withIPhone = await refuse('ios');
  await seeLink(withIPhone, 'app-settings:');
  await changePermissions(withIPhone, { location: 'granted' });
  await withIPhone.see('Location services: On');
  await withIPhone.press('button', 'Go back');
  await seeInMenu(withIPhone, 'While using the app');

  // On Android the second press brings the question back, and it can be answered in place.
  const withAndroid = await refuse('android');
  await withAndroid.press('button', 'Allow');
  await seeInMenu(withAndroid, 'On');
});

test('analytics falls silent when it is switched off, and stays silent after a reload', async t => {
  /** Without the instruction to stop collecting, which says nothing about the traveller. */
  const readEvents = async (traveller: Traveller) =>
    (await traveller.readRecords())
      .filter(({ service, name }) => service === 'analytics' && name !== 'setCollectionEnabled')
      .map(({ name }) => name);
  // Expects analytics to be off already. It notes the events so far, uses the app, reloads and
  // compares the whole list, so one additional event at any point fails the test.
  const staySilent = async (traveller: Traveller) => {
    const events = await readEvents(traveller);
    await traveller.press('tab', 'Book');
    // If the page were reloaded before the flag is stored, the app would start with the old
    // choice.
    await untilSaved(traveller, 'app', '"analyticsFlag":false');
    await traveller.page.reload();
    await traveller.press('button', 'Continue as a guest');
    await openSettings(traveller, 'Privacy manager');
    await seeSwitches(traveller, [{ isOn: false }]);
    assert.deepEqual(await readEvents(traveller), events);
  };

  // Arrives without startAsGuest, which would accept the consent, because the preferences are
  // reached from a link on that first page.
  const withAndroid = await Traveller.arrive(t, {
    address: { platform: 'android' },
    world: trackingAnswered,
  });
  await withAndroid.press('link', 'manage your preferences');
  await withAndroid.press('switch', 'Enable analytics');
  // Waiting for this record makes sure that it is in the list before staySilent notes the events.
  await withAndroid.findRecord('analytics', 'disable_analytics');
  await withAndroid.press('button', 'Go back');
  await withAndroid.press('button', 'OK');
  await withAndroid.press('button', 'Not now');
  await staySilent(withAndroid);
  assert.equal((await readEvents(withAndroid)).at(-1), 'disable_analytics');

  const withIPhone = await startAsGuest(t);
  await openSettings(withIPhone, 'Privacy manager');
  await withIPhone.press('switch', 'Enable analytics');
  // On an iPhone the press opens the phone's settings and leaves the switch on; it turns off when
  // tracking is denied there.
  await seeLink(withIPhone, 'App-Prefs:Privacy');
  await seeSwitches(withIPhone, [{ isOn: true }]);
  await changePermissions(withIPhone, { tracking: 'denied' });
  await seeSwitches(withIPhone, [{ isOn: false }]);
  await staySilent(withIPhone);
});

test('another country changes the open settings at once, and nothing else that is open is lost', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await traveller.press('tab', 'Your bookings');
  await openScreen(traveller, 'FindBookingScreen');
  // This unsent text is the state that must survive both changes of country; the last line of the
  // test reads it again.
  await traveller.find('textbox', /^Booking reference/).fill('NWTC42');
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'App settings');

  const choose = async (row: string, market: string) => {
    await traveller.press('menuitem', row);
    // The text of an option runs the country and the language together, as in "BelgiëNederlands",
    // so a part of that text is enough to find it.
    await page.getByRole('menuitemradio').filter({ hasText: market }).click();
  };
  const seeSettings = async (title: string, row: string, country: string, flag: RegExp) => {
    // The translated heading comes first, so that the row isn't looked for before the new language
    // is there.
    await traveller.find('heading', title).waitFor();
    const market = traveller.find('menuitem', row);
    await market.getByText(country).waitFor();
    // The pattern stays inside one attribute value, as it can't pass a quotation mark. In
    // "flags/be.png" the slash is the \W and "be." ends the match.
    assert.match(await market.innerHTML(), flag);
  };

  await choose('Country and language', 'BelgiëNederlands');
  await seeSettings('App-instellingen', 'Land en taal', 'België', /flags\W[^"]*be\./);
  // The other rows and the tab bar have to follow as well, not just the row that was used.
  await traveller.find('menuitem', 'Meldingen').waitFor();
  await traveller.find('tab', 'Je boekingen').waitFor();

  // The app is in Dutch now, so the row is found by its Dutch name.
  await choose('Land en taal', 'United Kingdom');
  await seeSettings('App settings', 'Country and language', 'United Kingdom', /flags\W[^"]*uk\./);
  await traveller.press('tab', 'Your bookings');
  assert.equal(await traveller.find('textbox', /^Booking reference/).inputValue(), 'NWTC42');
});
