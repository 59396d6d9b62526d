/*
 * Switches a guest with one booking through four markets and compares the tab labels and the
 * booking's date after each change. The default stations are only compared after a reload, in the
 * last market. The imports at the top register the German, French and Dutch month names with
 * dayjs, which has English built in. Without them the expected dates would stay English.
 */
import 'dayjs/locale/de';
import 'dayjs/locale/fr';
import 'dayjs/locale/nl';

import dayjs from 'dayjs';

import { addBooking, openScreen, startAsGuest, untilSaved } from './steps';
import { seeEqual, test } from './traveller';

const trip = { reference: 'WHLC38', lastName: 'Carvalho' };

/** In the order in which they are chosen. */
const markets = [
  {
    country: 'Nederland',
    language: 'nl',
    tabs: ['Home', 'Boeken', 'Je boekingen', 'Meer'],
  },
  {
    country: 'Deutschland',
    language: 'de',
    tabs: ['Start', 'Buchen', 'Buchungen', 'Mehr'],
  },
  {
    country: 'United States',
    language: 'en',
    tabs: ['Home', 'Book', 'Your bookings', 'More'],
  },
  {
    country: 'France',
    language: 'fr',
    tabs: ['Accueil', 'Réserver', 'Réservations', 'Plus'],
  },
];

test('another market changes labels, titles and dates at once, and the default stations at the next start', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  // Found by test id, since the labels change with each market.
  const bookingsTab = page.getByTestId('tab-YourBookingsScreen');
  const moreTab = page.getByTestId('tab-MoreScreen');
  await addBooking(traveller, trip);
  await bookingsTab.click();
  const card = page.getByTestId(`upcomingBooking-${trip.reference}`);
  // Read before the first change, while the month is still English, because dayjs has to parse it
  // again for each language.
  const [date = ''] = /\d+ \w+ \d{4}/.exec(await card.innerText()) ?? [];

  await traveller.press('tab', 'More');
  for (const { country, language, tabs } of markets) {
    await openScreen(traveller, 'MarketSelectorScreen');
    await traveller.press('menuitemradio', new RegExp(`^${country}`));
    // The last tab's label differs in each market, so it shows that the new language has arrived
    // before all four are compared.
    await page.getByRole('tab', { name: tabs[3] }).waitFor();
    await seeEqual(() => page.getByRole('tab').allInnerTexts(), tabs);

    await bookingsTab.click();
    await card.getByText(dayjs(date).locale(language).format('D MMM YYYY')).waitFor();
    // Each round starts from this tab again.
    await moreTab.click();
  }
  await openScreen(traveller, 'MarketSelectorScreen');
  // France is the last market chosen, so this heading and everything after the reload must be
  // French.
  await traveller.find('heading', 'Pays et langue').waitFor();

  // A reload before this is saved could start in the previous market.
  await untilSaved(traveller, 'locale', 'fr-fr');
  await page.reload();
  await traveller.press('button', 'Continuer sans compte');
  await traveller.press('tab', 'Réserver');
  await seeEqual(
    () => page.getByTestId(/-value$/).allInnerTexts(),
    ['Paris Gare du Nord', "Londres St Pancras Int'l"],
  );
});
