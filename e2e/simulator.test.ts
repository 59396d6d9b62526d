/*
 * Tests the simulator itself: its clock, network, faults, held answers and the recorder page
 * around the phone frame. Most tests change a traveller's world and then ask the gateway or the
 * page's clock directly, without going through the app's screens. The last two work on the
 * recorder page, where the app runs in a frame, so controls are looked for in the page and their
 * effects often in the frame.
 */
import assert from 'node:assert/strict';

import { SAMPLE_PASSWORD, sampleCustomers } from '../simulator/samples/customers';
import { seeEqual, test, Traveller } from './traveller';

const HOUR_MS = 3_600_000;
const WIDE = { width: 1366, height: 800 };

/** Sends a request to the gateway like the app, but with its own name, to tell them apart. */
const askGateway = ({ page }: Traveller) =>
  page.evaluate(() =>
    fetch('/_simulator/gateway/graphql', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ operationName: 'trial', query: 'query trial { __typename }' }),
    }).then(
      answer => answer.status,
      () => 'no network',
    ),
  );

/** How far the page's clock is ahead, in whole hours. */
const hoursAhead = async ({ page }: Traveller) =>
  Math.round(((await page.evaluate(() => new Date().getTime())) - Date.now()) / HOUR_MS);

test('the scenario in the address is active before the app runs, and a reload keeps later changes', async t => {
  const traveller = await Traveller.arrive(t, { address: { scenario: 'tomorrow' } });
  assert.equal(await hoursAhead(traveller), 24);

  await traveller.changeWorld({ clockOffset: 2 * HOUR_MS });
  // The new offset replaces the scenario's and isn't added to it: the page is 2 hours ahead, not
  // 26.
  assert.equal(await hoursAhead(traveller), 2);
  await traveller.page.reload();
  assert.equal(await hoursAhead(traveller), 2);
});

test('without a network the phone reports it and every request to a service fails', async t => {
  const traveller = await Traveller.arrive(t);
  const { page } = traveller;
  assert.equal(await askGateway(traveller), 200);

  // Not awaited yet: the listener has to be in place before the network goes, or the event would
  // be missed.
  const heard = page.evaluate(
    () =>
      new Promise(resolve => window.addEventListener('offline', () => resolve(navigator.onLine))),
  );
  await traveller.changeWorld({ offline: true });
  assert.equal(await heard, false);
  assert.equal(await askGateway(traveller), 'no network');
});

test('a fault affects one operation the given number of times, in one traveller’s world only', async t => {
  const [first, second] = await Promise.all([
    Traveller.arrive(t, {
      world: {
        faults: [
          {
            service: 'gateway',
            operation: 'trial',
            times: 1,
            kind: 'answer',
            answer: { status: 401 },
          },
        ],
      },
    }),
    Traveller.arrive(t),
  ]);
  // The second traveller asks first. If the worlds were shared, this request would use up the
  // single fault, and the first traveller wouldn't get the 401 below.
  assert.equal(await askGateway(second), 200);
  assert.equal(await askGateway(first), 401);
  // The fault was good for one time, so the same request is now answered normally.
  assert.equal(await askGateway(first), 200);
});

test('a held response waits until it is released', async t => {
  // The fault names neither a service nor an operation, and it still catches the trial request.
  const traveller = await Traveller.arrive(t, { world: { faults: [{ kind: 'hold' }] } });
  let answered = false;
  // Left unawaited, since it can't finish before the release; the flag shows whether it did so too
  // early.
  const answer = askGateway(traveller).finally(() => (answered = true));
  // Once the answer is known to be held, the flag below says something; before that, the request
  // might just not have arrived.
  await traveller.findHeldAnswer('trial');
  assert.equal(answered, false);
  await traveller.letGoAnswers();
  assert.equal(await answer, 200);
});

test('in a wide window the app is shown in a phone frame, next to the recorder', async t => {
  const traveller = await Traveller.arrive(t, { size: WIDE });
  const { page } = traveller;
  // The wide window leads from the app's address to the recorder, which holds the app in a frame.
  await page.waitForURL('**/_simulator/');
  const app = page.frames().find(frame => frame !== page.mainFrame());
  assert.ok(app);
  await app.waitForURL('**/');
  // The width is measured inside the frame, so it is the phone's and not that of the 1366 pixel
  // window.
  assert.equal(await app.evaluate(() => window.innerWidth), 390);

  await app.getByRole('button', { name: 'OK' }).waitFor();
  const open = page.getByRole('button', { name: 'Open', exact: true });
  await open.click();
  await app.getByRole('heading', { name: 'Payment accepted' }).waitFor();
  await page.getByLabel('Name').selectOption('ChangePasswordScreen');
  await open.click();
  const title = app.getByRole('heading', { name: 'Change password' });
  // The position is relative to the frame's own viewport, so the place of the phone on the page
  // doesn't count.
  const top = await title.evaluate(heading => heading.getBoundingClientRect().top);
  assert.ok(top > 47, 'the title stands below the status bar');

  await app.evaluate(() =>
    fetch('/_simulator/record', {
      method: 'POST',
      body: JSON.stringify({
        service: 'links',
        name: 'https://example.com/<b>help</b>',
        at: Date.now(),
      }),
    }),
  );
  // The tags have to be readable as characters. Inserted as markup, they would be missing from the
  // text.
  await traveller.see('https://example.com/<b>help</b>');

  await page.getByLabel('Customer').selectOption('Fifth tier');
  await traveller.see(sampleCustomers.tier5.email);
  await traveller.see(SAMPLE_PASSWORD);

  await page.getByLabel('Scenario').selectOption('Tomorrow');
  await page.getByText('Every clock is a day ahead.').waitFor();
  // Read in the app's frame, to show that the choice has reached the app and not just the
  // recorder: 24 × 3,600,000 = 86,400,000 milliseconds.
  await seeEqual(() => app.evaluate(() => window.__simulator.clockOffset), 24 * HOUR_MS);

  // As when the developer tools open beside it.
  await page.setViewportSize({ ...WIDE, width: 900 });
  await page.getByLabel('Time in the app').fill('2031-05-13T09:30');
  await page.keyboard.press('Enter');
  await page.getByText('09:30', { exact: true }).waitFor();
  await page.getByLabel('Region').selectOption('Belgium, Dutch');
  // The Dutch words are looked for in the frame, so the phone must still be there and follow the
  // controls in the narrower window.
  await app.getByText('onze voorwaarden').waitFor();
});

test('a phone appears once the window is wide enough, and stays after a reload', async t => {
  const traveller = await Traveller.arrive(t, { size: { ...WIDE, width: 900 } });
  const { page } = traveller;
  // At a width of 900 the recorder has to be opened by its address.
  await page.goto('/_simulator/');
  // The count below is taken at once and doesn't wait, so the page must have been drawn first.
  await page.getByRole('heading', { name: 'What the app sent' }).waitFor();
  const phone = page.getByTitle('Corvanta');
  assert.equal(await phone.count(), 0);
  await page.setViewportSize(WIDE);
  await phone.waitFor();

  await page.setViewportSize({ ...WIDE, width: 900 });
  await page.reload();
  // The width is 900 again, where there was no phone at first; now it has to be there, with the
  // app running in it.
  await phone.contentFrame().getByRole('button', { name: 'OK' }).waitFor();
});
