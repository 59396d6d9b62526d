import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { test } from 'node:test';
import { promisify } from 'node:util';
import { Script } from 'node:vm';

import { REGISTERED_SCREENS } from '@/core/navigation/names';

import { sampleCustomers, SAMPLE_PASSWORD } from '../simulator/samples/customers';
import { findLinked } from './linked';
import type { Platform } from './linked';
import { startPhone } from './phone';
import type { App, Phone } from './phone';
import { emptyDisk } from './storage';

const { EXPORTED_PHONES = '', SERVICES_ADDRESS } = process.env;

const booking = { reference: 'WHLC38', lastName: 'Carvalho', passenger: 'Ines Carvalho' };

async function signIn(phone: Phone): Promise<void> {
  await phone.press('tab-MoreScreen');
  await phone.press('button-action-loginButton');
  await phone.type('Email', sampleCustomers.tier2.email);
  await phone.type('input-password', SAMPLE_PASSWORD);
  await phone.press('button-action-login');
  await phone.see('Log out');
}

async function addTickets(phone: Phone): Promise<void> {
  await phone.press('Enter a booking reference');
  await phone.type('Booking reference', booking.reference);
  await phone.type('Last name (of any passenger)', booking.lastName);
  await phone.press('Search');
  await phone.press('View your booking');
  await phone.press('Download tickets');
  await phone.see(booking.passenger);
}

/** What most screens need to show more than an apology. */
const passProps = {
  pnr: booking.reference,
  lastName: booking.lastName,
  searchType: 'UPCOMING_BOOKINGS',
  url: 'https://www.corvanta.example/uk-en/manage-booking/WHLC38',
  vireoUri: 'https://www.corvanta.example/uk-en/search',
};

async function openAllScreens(phone: Phone): Promise<void> {
  for (const name of REGISTERED_SCREENS) {
    // The tab bar has a name like a screen, but is none.
    if (name === 'NavBar') continue;
    await phone.openScreen(name, passProps);
    await phone.returnTo('YourBookingsScreen');
    phone.check(name);
  }
}

/** The booking with its tickets, and the list that names it. */
const areTicketsSaved = (texts: string[]) => {
  const [one, another] = texts.filter(text => text.includes(booking.reference));
  return another !== undefined && `${one}${another}`.includes('barcodeImage');
};

async function openSavedTickets(phone: Phone): Promise<void> {
  await phone.press('tab-YourBookingsScreen');
  await phone.press(`upcomingBooking-${booking.reference}`);
  await phone.press('View your tickets');
  await phone.see(booking.passenger);
}

/** One screen at a time, and out of the app from the home tab. */
async function leaveByBackButton(phone: Phone): Promise<void> {
  const goBackTo = async (screen: string) => {
    phone.pressBack();
    await phone.until(`${screen} after the back button`, () => phone.getLastShown() === screen);
  };
  await goBackTo('BookingDetailsScreen');
  await goBackTo('YourBookingsScreen');
  await phone.press('tab-DashboardScreen');
  await phone.openScreen('AppSettingsScreen', {});
  await goBackTo('DashboardScreen');
  phone.pressBack();
  await phone.until('The end of the app', phone.hasLeft);
  phone.check('Back button');
}

/** Makes bytecode for Hermes, the engine of both phones. */
const compiler = join(
  __dirname,
  '../node_modules/hermes-compiler/hermesc',
  { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as string] ?? 'linux64-bin',
  'hermesc',
);

/** Build settings are plain texts in a bundle, so one export serves both kinds of build. */
const withoutKeys = (code: string) => code.replace(/"[^"\n]*samplekey[^"\n]*"/g, '""');

/** From the first start to a restart without a network. */
async function travel(app: App): Promise<void> {
  const online = await startPhone(app, emptyDisk, SERVICES_ADDRESS);
  await online.press('OK');
  await online.press('Not now');
  online.check('First start');
  await signIn(online);
  await addTickets(online);
  online.check('Sign-in and tickets');
  await openAllScreens(online);
  await online.until('The saved tickets', () => areTicketsSaved(online.getSavedTexts()));
  const disk = online.end();

  const offline = await startPhone(app, disk);
  await openSavedTickets(offline);
  offline.check('Restart without a network');
  if (app.platform === 'android') await leaveByBackButton(offline);
  offline.end();
}

export function testPhone(platform: Platform): void {
  const folder = join(EXPORTED_PHONES, '_expo/static/js', platform);
  const file = join(folder, readdirSync(folder)[0] ?? '');
  const code = readFileSync(file, 'utf8');

  for (const [services, settings, script] of [
    ['all outside services', 'phones/services.env', code],
    ['no outside service', '.env.example', withoutKeys(code)],
  ] as const) {
    void test(`${platform}, ${services}: every screen opens, and tickets outlive a restart`, async () => {
      process.env.SETTINGS_FILE = settings;
      const linked = await findLinked(platform);
      await travel({
        platform,
        linked,
        script: new Script(script, { filename: `${platform}.js` }),
      });
    });
  }

  void test(`${platform}: the phone's engine understands the code`, async t => {
    // Expo's own fetch takes half an answer for a whole one when an Android phone loses its network.
    assert.ok(!code.includes('ExpoFetchModule'));
    // Not the null device: the compiler writes beside its target, and then replaces it.
    const output = join(mkdtempSync(join(tmpdir(), 'bytecode-')), 'app.hbc');
    t.after(() => rmSync(dirname(output), { recursive: true }));
    await promisify(execFile)(compiler, ['-emit-binary', '-O0', '-w', '-out', output, file]);
  });
}
