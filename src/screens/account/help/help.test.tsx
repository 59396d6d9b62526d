/*
 * Walks through the help menu and on to the legal pages for each market, and compares the
 * addresses that would leave the app. `links.open` is replaced, so nothing is really opened and
 * its recorded calls are the result. Both menus are pressed by the same helper.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { DOTCOM_URL, HELP_URL } from '@/config/sites';
import { HelpAndFeedbackScreen } from '@/core/navigation/names';
import { setLocale } from '@/core/store/actions/setLocale';
import type { MarketCode } from '@/localisation';
import { links } from '@/platform/links';

import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();
const open = jest.spyOn(links, 'open').mockResolvedValue();

beforeEach(() => open.mockClear());

/** Returns the addresses that were opened outside the app. The last row of the help leads on. */
async function pressRows() {
  // The rows are collected before the first press, so those of the screen that the last row pushes
  // aren't pressed in this round.
  for (const row of screen.getAllByRole('menuitem')) await act(async () => fireEvent.press(row));
  return open.mock.calls.map(([address]) => address);
}

const english = ['conditions-carriage', 'privacy-policy', 'cookies-and-personal-data'];
const french = [
  'conditions-de-transport',
  'confidentialite-des-donnees',
  'utilisation-des-cookies',
];
const dutch = ['vervoersvoorwaarden', 'privacybeleid', 'ons-cookiebeleid'];
const german = ['befoerderungsbedingungen', 'datenschutzpolitik', 'cookies-personenbezogene-daten'];

test.each<[MarketCode, string, string[]]>([
  ['uk-en', 'en', english],
  ['us-en', 'en', english],
  ['rw-en', 'en', english],
  ['be-en', 'en', english],
  ['fr-fr', 'fr', french],
  ['be-fr', 'fr', french],
  ['nl-nl', 'nl', dutch],
  ['be-nl', 'nl', dutch],
  ['de-de', 'de', german],
])('help and legal pages of %s open in its language', async (market, language, pages) => {
  phone.store.dispatch(setLocale(market));
  await phone.show({ stack: [{ name: HelpAndFeedbackScreen }] });
  expect(await pressRows()).toEqual([
    `${HELP_URL}/faq/?language=${market}`,
    `${HELP_URL}/email?lang=${language}`,
    expect.stringMatching(/^itms-apps:.*action=write-review$/),
  ]);

  // Forgets the three help addresses, or they would precede the legal ones in the next comparison.
  open.mockClear();
  await screen.findByText(/^©/);
  expect(await pressRows()).toEqual(pages.map(page => `${DOTCOM_URL}/${market}/${page}`));
});
