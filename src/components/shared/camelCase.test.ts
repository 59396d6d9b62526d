/*
 * Checks the conversion with accents, an apostrophe, a symbol, a text already in camel case and an
 * empty one.
 */
import { toCamelCase } from './camelCase';

test.each([
  ['Reward Points', 'rewardPoints'],
  ['Personal information', 'personalInformation'],
  ["What's new?", 'whatsNew'],
  ['Préférences de compte', 'preferencesDeCompte'],
  ['FAQ & help', 'faqHelp'],
  ['myAccount', 'myAccount'],
  ['', ''],
])('%j gives %j', (text, key) => {
  expect(toCamelCase(text)).toBe(key);
});
