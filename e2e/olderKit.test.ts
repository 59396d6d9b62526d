/*
 * Tries the components of the older kit one at a time on a gallery page, without going through the
 * app's screens. Each test calls openPiece, which loads the page with a single component and
 * returns a finder for its specimens. A test then works within one specimen, so equal labels in
 * another can't be mixed up. Only the link and disruption tests also need the traveller, to read
 * records or change the world.
 */
import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';

import { seeEqual, test, Traveller } from './traveller';

/** Opens one component of the older kit on the gallery page. */
async function openPiece(t: TestContext, only: string, phone: Record<string, string> = {}) {
  // The entries of phone are spread last, so they add to the address or replace one of its
  // defaults, as with the platform in the button test.
  const traveller = await Traveller.arrive(t, {
    address: { gallery: 'legacy', market: 'uk-en', only, ...phone },
  });
  // For "Form" and "sharing points" the test id is "specimen: Form, sharing points".
  const find = (state: string) => traveller.page.getByTestId(`specimen: ${only}, ${state}`);
  await traveller.page.getByTestId('states-page').waitFor();
  return { traveller, find, page: traveller.page };
}

test('points are transferred to a valid number, and sent as a number', async t => {
  const { find } = await openPiece(t, 'Form');
  const form = find('sharing points');
  const number = form.getByRole('textbox');
  const values = form.getByTestId('values');

  await form.getByRole('button', { name: /How many points/ }).click();
  await form.getByRole('listbox').selectOption('200');
  await number.fill('1234567');
  await form.getByRole('button', { name: 'Send points' }).click();
  await form.getByText('Please double check the Club Corvanta number').waitFor();
  // The values are only shown after a valid form was sent. Seven digits are refused, so there is
  // nothing yet.
  assert.equal(await values.count(), 0);

  await number.fill('12345678');
  // The eighth digit makes the number valid, and this time the return key sends the form instead
  // of the button.
  await number.press('Enter');
  // The comparison is strict: the list was given the text "200", but the amount must arrive as the
  // number 200, while the membership number stays text.
  assert.deepEqual(JSON.parse((await values.textContent()) ?? ''), {
    introDescription: '',
    amount: 200,
    recipientMembershipNumber: '12345678',
    doubleCheckDescription: '',
  });
});

test('the return key moves through a form', async t => {
  const { find, page } = await openPiece(t, 'Form');
  const form = find('every type of field');
  // Gives the label of the focused field, or null if what has the focus has no label, as when the
  // keyboard is closed.
  const getPlace = () => page.evaluate(() => document.activeElement?.getAttribute('aria-label'));

  await form.getByRole('textbox', { name: 'Name' }).click();
  for (const [typed, next] of [
    ['Ada', 'Password'],
    ['secret', 'Date of birth'],
    // The next field is a tick box, so the key only closes the keyboard.
    ['12031990', null],
  ] as const) {
    // The keys go to whatever has the focus, so each entry lands in the right field only if the
    // previous return key moved on correctly.
    await page.keyboard.type(typed);
    await page.keyboard.press('Enter');
    await seeEqual(getPlace, next);
  }
  // Only digits were typed: 12031990 is shown as 12/03/1990, with the slashes added by the field.
  assert.equal(await form.getByTestId('dateInputText').inputValue(), '12/03/1990');
});

test('the fields of a registration show their errors below', async t => {
  const { find } = await openPiece(t, 'Registration');
  const form = find('new account');
  const password = form.getByTestId('password-input-password');

  await form.getByTestId('text-input-email').fill('ada');
  await password.fill('Secret');
  await form.getByText('Please enter a valid email address.').waitFor();
  // The age error appears although its button was not touched, and no button to send the form was
  // pressed.
  await form.getByText('You need to be 16 or over').waitFor();

  assert.equal(await password.getAttribute('type'), 'password');
  await form.getByRole('button', { name: 'Show password' }).click();
  assert.notEqual(await password.getAttribute('type'), 'password');

  await form.getByTestId('text-input-email').fill('ada@example.com');
  await form.getByRole('button', { name: 'I am 16 years or over' }).click();
  // count() doesn't wait, so both errors must be gone as soon as the click is done.
  assert.equal(await form.getByTestId(/^error-label/).count(), 0);
});

test('a password is graded while it is typed', async t => {
  const { find } = await openPiece(t, 'LegacyCorvantaPasswordInput');
  const field = find('checks what is typed');
  const guideline = field.getByTestId('passwordStengthGuideline');
  // The first has 6 characters and gets the advice on length. The second has exactly 8 and is
  // weak, and the third has 11 with a hyphen and is strong.
  for (const [typed, told] of [
    ['secret', /^Use at least 8 characters/],
    ['Secret12', /WEAK$/],
    ['Secret-1234', /STRONG$/],
  ] as const) {
    await field.getByRole('textbox').fill(typed);
    assert.match((await guideline.textContent()) ?? '', told);
  }
});

// The same four presses must all count on an iPhone, while Android takes them as one.
for (const [platform, count] of [
  ['ios', 4],
  ['android', 1],
] as const) {
  test(`four quick presses count ${count} times on ${platform}`, async t => {
    const { find } = await openPiece(t, 'LegacyButton', { platform });
    const sample = find('pressed quickly');
    // Pressed within the page, since a busy machine would slow down the double press.
    await sample.getByRole('button', { name: 'Count' }).evaluate(async (button: HTMLElement) => {
      for (let press = 0; press < 4; press += 1) {
        button.click();
        // Lets waiting promises continue between two presses, but no timer, so the four presses
        // follow each other with almost no time between them.
        await Promise.resolve();
      }
    });
    await seeEqual(() => sample.getByTestId('presses').textContent(), `Presses: ${count}`);
  });
}

test('a link in a message opens only allowed addresses', async t => {
  const { traveller } = await openPiece(t, 'RenderedHTML');
  await traveller.press('link', 'Nicht öffnen');
  // Pressed after the forbidden link, so when this address is recorded, the other link has already
  // had its turn and the list below would contain it.
  await traveller.press('link', 'neue Abfahrtszeit');

  const address = 'https://corvanta.example/fahrplan';
  await traveller.findRecord('links', address);
  const opened = (await traveller.readRecords()).filter(({ service }) => service === 'links');
  assert.deepEqual(
    opened.map(({ name }) => name),
    [address],
  );
});

test('a broken component is replaced by the notice, and the others keep working', async t => {
  const { find } = await openPiece(t, 'ErrorBoundary');
  await find('a part that breaks').getByRole('button', { name: 'Break it' }).click();
  await find('a part that breaks').getByText('Sorry, please close').waitFor();
  // The neighbouring specimen is still on the page, so the failure stayed within its own part.
  assert.ok(await find('notice without a bar above').isVisible());
});

test('a disruption notice appears by itself, and disappears when the disruption is over', async t => {
  const { traveller, find, page } = await openPiece(t, 'DisruptionWidget');
  const widget = find('while trains are disrupted');
  assert.equal(await widget.textContent(), '');

  await traveller.changeWorld({ scenario: 'long-disruption-notice' });
  // The component starts again and so meets the new scenario. Nothing is pressed to make the
  // notice appear.
  await page.reload();
  await widget.getByText('Engineering works near Lille').waitFor();
  await widget.getByRole('button', { name: 'Close' }).click();
  assert.equal(await widget.textContent(), '');
});
