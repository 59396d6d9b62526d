import 'dayjs/locale/de';
import 'dayjs/locale/fr';
import 'dayjs/locale/nl';

import dayjs from 'dayjs';
import assert from 'node:assert/strict';

import { addBooking, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';

const trip = { reference: 'WHLC38', lastName: 'Carvalho' };

/** In the order in which she chooses them. */
const markets = [
  {
    country: 'Nederland',
    language: 'nl',
    selector: 'Land en taal',
    tabs: ['Home', 'Boeken', 'Je boekingen', 'Meer'],
  },
  {
    country: 'Deutschland',
    language: 'de',
    selector: 'Land und Sprache',
    tabs: ['Start', 'Buchen', 'Buchungen', 'Mehr'],
  },
  {
    country: 'United States',
    language: 'en',
    selector: 'Country and language',
    tabs: ['Home', 'Book', 'Your bookings', 'More'],
  },
  {
    country: 'France',
    language: 'fr',
    selector: 'Pays et langue',
    tabs: ['Accueil', 'Réserver', 'Réservations', 'Plus'],
  },
];

test('another market is there at once: labels, titles and dates, and its stations at the next start', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const bookingsTab = page.getByTestId('tab-YourBookingsScreen');
  const moreTab = page.getByTestId('tab-MoreScreen');
  await addBooking(traveller, trip);
  await bookingsTab.click();
  const card = page.getByTestId(`upcomingBooking-${trip.reference}`);
  const [date = ''] = /\d+ \w+ \d{4}/.exec(await card.innerText()) ?? [];

  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'App settings');
  let openSelector = /MarketSelectorScreen|Country and language/;
  for (const { country, language, selector, tabs } of markets) {
    await traveller.press('button', openSelector);
    await traveller.press('menuitem', new RegExp(`^${country}`));
    await page.getByRole('tab', { name: tabs[3] }).waitFor();
    assert.deepEqual(await page.getByRole('tab').allInnerTexts(), tabs);

    await bookingsTab.click();
    await card.getByText(dayjs(date).locale(language).format('D MMM YYYY')).waitFor();
    await moreTab.click();
    openSelector = new RegExp(`MarketSelectorScreen|${selector}`);
  }
  await traveller.press('button', openSelector);
  await traveller.find('heading', 'Pays et langue').waitFor();

  await untilSaved(traveller, 'locale', 'fr-fr');
  await page.reload();
  await traveller.press('button', 'Continuer sans compte');
  await traveller.press('tab', 'Réserver');
  assert.deepEqual(await page.getByTestId(/-value$/).allInnerTexts(), [
    'Paris Gare du Nord',
    "Londres St Pancras Int'l",
  ]);
});
