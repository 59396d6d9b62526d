/*
 * Brings a new phone from the first start to a signed-in customer and hands over the page. The
 * caller ends it by closing the page's context.
 */
import type { Browser, Page } from 'playwright-core';

import { SAMPLE_PASSWORD } from '../simulator/samples/customers';
import { newPhone } from './stage';

/** Opens the app on a new phone and signs in, which ends on the More tab. */
export async function signIn(
  browser: Browser,
  address: string,
  { email }: { email: string },
): Promise<Page> {
  const page = await (await newPhone(browser)).newPage();
  await page.goto(address);
  // The questions appear one after the other, and each click waits for its button, so the order of
  // the names matters.
  for (const name of ['OK', 'Allow', 'Not now']) {
    await page.getByRole('button', { name, exact: true }).click();
  }
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByTestId('button-action-loginButton').click();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByTestId('input-password').fill(SAMPLE_PASSWORD);
  // A locator that matches several elements refuses to click, so hidden ones are left out.
  await page.getByTestId('button-action-login').filter({ visible: true }).click();
  await page.getByRole('menuitem', { name: 'Log out' }).waitFor();
  return page;
}
