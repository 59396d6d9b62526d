/*
 * Fills in the registration with the keyboard, first with mistakes and then correctly, confirms
 * the email address and signs in with the new account. The first round relies on the return key to
 * move from field to field and to send the form, so the order of the typeInto calls must match the
 * order of the fields.
 */
import { confirmEmail, signIn, startAsGuest } from './steps';
import { test } from './traveller';

/**
 * Has 16 characters, above the minimum of 12, and is used again to sign in.
 */
const NEW_PASSWORD = 'LanternHarbour42';

test('an account is opened by keyboard alone, confirmed, and used', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await traveller.press('tab', 'More');
  await traveller.press('button', 'Create an account');
  await traveller.find('textbox', /^First name/).focus();
  const seeFocusOn = (field: string) => page.locator(`:focus[data-testid="${field}"]`).waitFor();
  /** The return key leads on, and with the last field submits the form. */
  const typeInto = async (field: string, text: string) => {
    // Typed keys go to the focused element, so typing must wait until the previous return key has
    // moved the focus.
    await seeFocusOn(field);
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  };
  await typeInto('text-input-firstName', 'Ada');
  await typeInto('text-input-lastName', 'Ashgrove');
  await typeInto('text-input-email', 'ada.ashgrove@example.com');
  await typeInto('text-input-emailConfirm', 'ada.ashgrove@example.org');
  // The last field, so its return key sends the form. Five characters are too few, the two emails
  // end differently and the age is not confirmed, which gives the three errors below.
  await typeInto('password-input-password', 'short');
  await traveller.see('Your emails don’t match. Please try again.');
  await traveller.see('At least 12 characters long');
  await traveller.see('You need to be 16 or over to join Club Corvanta');
  // The focus goes to the first field with an error, which comes before the password.
  await seeFocusOn('text-input-emailConfirm');
  // The button is far below the first error.
  await traveller.find('button', 'Register').press('Enter');
  // Pressing the button had moved the focus there, so this shows that it is brought back to the
  // error.
  await seeFocusOn('text-input-emailConfirm');

  await traveller.find('textbox', /^Confirm email/).fill('ada.ashgrove@example.com');
  await page.getByTestId('password-input-password').fill(NEW_PASSWORD);
  await traveller.find('button', 'I am 16 years or over').press('Space');
  await traveller.find('button', 'Register').press('Enter');
  await traveller.see('Verify your email address to complete your registration');
  await traveller.press('link', 'Send again');
  await traveller.see('An email has been sent');
  await confirmEmail(traveller);

  await signIn(traveller, { email: 'ada.ashgrove@example.com', password: NEW_PASSWORD });
  await traveller.see('Ada Ashgrove');
});
