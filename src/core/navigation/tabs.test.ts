/*
 * Checks that tab texts are looked up at each call and that each tab's first screen has its name
 * as its id.
 */
import { setTranslationsLocale } from '@/localisation';

import { getTabConfig, getTabs } from './tabs';

it('names the tabs in the current language', () => {
  setTranslationsLocale('en-GB');
  const english = getTabConfig().yourBookings.text;
  setTranslationsLocale('fr-FR');
  expect(getTabConfig().yourBookings.text).not.toBe(english);
});

it('lets any code address a tab by the name of its first screen', () => {
  const root = getTabs();
  // A root without tabs gives an empty list, which fails the count below.
  const firsts = 'bottomTabs' in root ? root.bottomTabs.map(({ stack: [first] }) => first) : [];
  expect(firsts).toHaveLength(4);
  for (const first of firsts) expect(first?.id).toBe(first?.name);
});
