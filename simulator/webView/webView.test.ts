/*
 * Tests the simulated web view from end to end: openPage is asked for a page as the app would ask,
 * and the address it returns is then requested over HTTP. Each test starts with a new world, in
 * which one access token opens a booking and a cookie carries that token. Tests that need another
 * booking change what the token opens and leave the cookie alone. `open` returns failures as they
 * are, while `openAddress` throws them.
 */
import { request } from 'node:http';
import { text } from 'node:stream/consumers';

import type { PageAnswer, PageQuestion } from '@/platform/webView/simulatedPage';

import { openPage } from '.';
import { makeBookings } from '../bookings';
import { makeBookingAccess } from '../bookings/access';
import { World } from '../world';
import { makeCookieJar } from './cookies';

/**
 * Tests build other addresses by replacing the reference, or everything from it to the end, so
 * those parts must stay as the tests spell them.
 */
const SEATS = 'https://www.corvanta.example/uk-en/manage-booking/NWTC42/seats/outbound';

/** Node's own `fetch`, since tests replace the global one. */
const send = (address: string, method: string, body?: string) =>
  new Promise<{ status?: number; body: string }>((resolve, reject) => {
    // Without a shared agent each request has its own connection, and no idle one is kept for
    // reuse.
    const question = request(address, { method, agent: false }, answer => {
      // A failure while the body is being read rejects here. The error handler below covers a
      // request that gets no answer.
      text(answer).then(content => resolve({ status: answer.statusCode, body: content }), reject);
    });
    question.on('error', reject);
    question.end(body);
  });

let world: World;

beforeEach(() => {
  world = new World();
  world.part(makeBookingAccess).set('opens-it', 'NWTC42');
  const value = JSON.stringify({ accessToken: 'opens-it' });
  const cookie = { name: 'cvBookingLogin', value, domain: '.corvanta.example' };
  world.part(makeCookieJar).set(cookie.name, cookie);
});

/**
 * `question` is spread over the defaults, so a `source` in it replaces the whole default source
 * and must repeat the address.
 */
async function open(uri: string, question: Partial<PageQuestion> = {}): Promise<PageAnswer> {
  const answer = await openPage(
    {
      method: 'POST',
      path: '',
      query: new URLSearchParams(),
      headers: { origin: 'http://127.0.0.1:8081' },
      body: JSON.stringify({
        source: { uri },
        userAgent: 'phone',
        incognito: false,
        enableApplePay: false,
        ...question,
      }),
    },
    world,
  );
  if (answer === 'silence') throw new Error('No answer');
  return JSON.parse(String(answer.body)) as PageAnswer;
}

async function openAddress(uri: string, question?: Partial<PageQuestion>): Promise<string> {
  const page = await open(uri, question);
  if ('failure' in page) throw new Error(page.failure);
  return page.address;
}

test('a page can be loaded once, with what the app has sent', async () => {
  const address = await openAddress(SEATS, {
    source: { uri: SEATS, headers: { _cvntaCID: 'MOB-1' } },
    injectedJavaScriptBeforeContentLoaded: 'window.isFirst = true;',
  });
  const { body } = await send(address, 'GET');
  expect(body).toContain('MOB-1');
  expect(body.indexOf('window.isFirst')).toBeLessThan(body.indexOf('<body>'));
  // The first GET has removed the document from the visit. The visit itself stays, so that the
  // page can still post to this address.
  expect((await send(address, 'GET')).status).toBe(404);
});

test('as on iPhones, a page with Apple Pay runs no script of the app', async () => {
  const address = await openAddress(SEATS, {
    enableApplePay: true,
    injectedJavaScriptBeforeContentLoaded: 'window.isFirst = true;',
    injectedJavaScript: 'window.isLast = true;',
  });
  const { body } = await send(address, 'GET');
  expect(body).toContain('Confirm seats');
  expect(body).not.toMatch(/isFirst|isLast/);
});

test('confirmed seats are stored in the booking, and no two passengers share one', async () => {
  const bookings = world.part(makeBookings);
  // Looks the booking up at each call, so that the seats after a request can be compared with
  // those before it.
  const getPlaces = () => bookings.get('GRPN99')?.booking.outbound[0]?.products ?? [];
  const getSeats = () => getPlaces().map(({ seat }) => seat);
  world.part(makeBookingAccess).set('opens-it', 'GRPN99');
  const address = await openAddress(SEATS.replace('NWTC42', 'GRPN99'));
  const [first, second] = getPlaces();
  const before = getSeats();

  // Each field is a ticket number with carriage and seat, so both passengers ask for seat 45 in
  // carriage 12.
  const shared = `${first?.ticketNumber}=12/45&${second?.ticketNumber}=12/45`;
  expect(JSON.parse((await send(address, 'POST', shared)).body)).toHaveProperty('problem');
  // A refused form stores nothing, not even the seat of the first passenger in it.
  expect(getSeats()).toEqual(before);

  await send(address, 'POST', `${first?.ticketNumber}=12/45`);
  expect(getSeats()[0]).toEqual({ carriage: '12', seatNumber: '45' });
  expect(getSeats().slice(1)).toEqual(before.slice(1));
});

test('cancelled seats can’t be refunded or changed again', async () => {
  world.part(makeBookingAccess).set('opens-it', 'RTNP61');
  const page = (name: string) =>
    openAddress(SEATS.replace('NWTC42/seats/outbound', `RTNP61/${name}`));
  const post = async (name: string, form: string) =>
    JSON.parse((await send(await page(name), 'POST', form)).body) as { problem?: string };
  const getPlaces = () =>
    (world.part(makeBookings).get('RTNP61')?.booking.inbound[0]?.products ?? []).map(
      ({ isCancelled }) => isCancelled,
    );

  expect(await post('refund', 'passenger=passenger_1')).not.toHaveProperty('problem');
  expect(await post('refund', 'passenger=passenger_1')).toHaveProperty('problem');
  // One passenger still travels, so the booking can be exchanged, and the cancelled place stays
  // cancelled.
  expect(await post('exchange', 'days=1')).not.toHaveProperty('problem');
  expect(getPlaces()).toEqual([true, false]);

  expect(await post('refund', 'passenger=passenger_2')).not.toHaveProperty('problem');
  // With both places cancelled, nothing is left to exchange.
  expect(await post('exchange', 'days=1')).toHaveProperty('problem');
  expect(getPlaces()).toEqual([true, true]);
});

test('each site has its own origin, and private pages have no cookies', async () => {
  const site = new URL(await openAddress(SEATS)).origin;
  const partner = new URL(await openAddress('https://luggage.example.com/')).origin;
  expect(new Set([site, partner, 'http://127.0.0.1:8081']).size).toBe(3);
  // A private page gets an empty cookie jar, so the site sees no login. Its 401 is still a page
  // with a status, not a failure.
  expect(await open(SEATS, { incognito: true })).toMatchObject({ status: 401 });
});

test('without a network no page loads', async () => {
  world.change({ offline: true });
  // openPage chooses this name by the `offline` setting. A request dropped while online gives
  // net::ERR_CONNECTION_RESET.
  expect(await open(SEATS)).toEqual({ failure: 'net::ERR_INTERNET_DISCONNECTED' });
});
