/*
 * Checks what the app tells assistive technology: the hints tied to controls, the chosen option,
 * the page language, and which element has the focus after a form is refused or a field is
 * cleared. The first test reads attributes while it moves through the tabs. The other two share
 * signInWrongly and differ in whether the device has touch. Steps act on the screen that the
 * previous one left open, so their order matters.
 */
import type { Locator } from 'playwright-core';

import { sampleCustomers } from '../simulator/samples/customers';
import { expectFocusOn, findOpenDays, openSignIn, startAsGuest, typeCredentials } from './steps';
import { seeEqual, test } from './traveller';
import type { Traveller } from './traveller';

/** What is read out after the name. */
const readHints = (controls: Locator) =>
  controls.evaluateAll(all =>
    all.map(control => {
      // A control whose hint element isn't found gives undefined and isn't dropped, so the list
      // keeps one entry per control in document order.
      const hint = document.getElementById(control.getAttribute('aria-describedby') ?? '');
      return hint?.textContent;
    }),
  );

test('a screen reader hears the app’s language, what is chosen, and whom a button is for', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await traveller.press('tab', 'Book');
  await page.getByTestId('bookingMagnet-passenger-field').click();
  const types = ['Adult', 'Youth', 'Child', 'Senior', 'Infant'];
  await seeEqual(() => readHints(traveller.find('button', 'Add passenger')), types);
  await seeEqual(() => readHints(traveller.find('button', 'Remove passenger')), types);
  await traveller.press('button', 'Confirm Passengers');

  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'App settings');
  await seeEqual(() => readHints(traveller.find('menuitem', 'Location')), ['Off']);
  await traveller.press('menuitem', 'Country and language');
  const chosen = page.getByRole('menuitemradio', { checked: true });
  await seeEqual(() => chosen.getAttribute('aria-label'), 'United Kingdom');
  await traveller.press('menuitemradio', 'Deutschland');
  await traveller.find('heading', 'App-Einstellungen').waitFor();
  await seeEqual(() => page.locator('html').getAttribute('lang'), 'de-DE');
});

const signInWrongly = async (traveller: Traveller) => {
  await openSignIn(traveller);
  // The password stands after the spread, so it wins over one in the sample customer.
  await typeCredentials(traveller, { ...sampleCustomers.tier1, password: 'Not-the-right-1' });
  // Filling a field leaves the focus in it, so Enter sends the form without a click that would
  // move the focus to the button.
  await traveller.page.keyboard.press('Enter');
  await traveller.hear("Sorry, we don't recognise that username or password.");
};

test('on a phone the keyboard closes, since it would cover why a form is refused', async t => {
  const traveller = await startAsGuest(t);
  await signInWrongly(traveller);
  // The body is the document's active element when nothing else has the focus.
  await expectFocusOn(traveller.page.locator('body'));
});

test('on a computer the focus stays in a refused form, and in a field that was cleared', async t => {
  const traveller = await startAsGuest(t, { hasTouch: false });
  const { page } = traveller;
  await signInWrongly(traveller);
  const password = page.getByTestId('input-password');
  await expectFocusOn(password);

  await traveller.changeWorld({
    faults: [
      {
        kind: 'answer',
        service: 'userPool',
        operation: 'InitiateAuth',
        answer: { status: 400, body: '{"__type":"PasswordResetRequiredException"}' },
      },
    ],
  });
  // The password field still has the focus, as just checked, so this sends the same form again.
  // This time the fault supplies the answer.
  await page.keyboard.press('Enter');
  await page.getByRole('dialog', { name: 'Please reset your password' }).press('Escape');
  await expectFocusOn(password);

  await traveller.press('tab', 'Book');
  await traveller.press('button', /^Outbound/);
  // Positions count from zero among the enabled buttons: the fourth here, the seventh for the
  // return.
  await findOpenDays(traveller).nth(3).click();
  const returnField = page.getByTestId('bookingMagnetField-primary-return');
  await returnField.click();
  await findOpenDays(traveller).nth(6).click();
  // Pressing a key through a locator focuses the button first, so the app has to move the focus
  // back to the field itself.
  await traveller.find('button', /^Clear/).press('Enter');
  await expectFocusOn(returnField);
});
