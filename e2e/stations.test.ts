/*
 * Checks the station picker: searching without accents, the groups of the list, the recent
 * stations and the names in other languages. The small readers return plain lists from the visible
 * page, which seeEqual compares with the expected ones while the list is still changing. The
 * picker is opened from a field, searched by typing and closed by a choice, and the two fields
 * then show the result. The language tests are made from a table, one for each market.
 */
import assert from 'node:assert/strict';

import { openScreen, startAsGuest } from './steps';
import { seeEqual, test } from './traveller';
import type { Traveller } from './traveller';

const DISNEYLAND = 'Disneyland Paris (Marne-la-Vallée Chessy)';

/** The station names in the list, without countries and distances. */
const readNames = ({ page }: Traveller) =>
  page
    .getByTestId(/^stationListItem-/)
    .filter({ visible: true })
    .evaluateAll(rows => rows.map(row => row.querySelector('[dir]')?.textContent ?? ''));

/** Only group headings are in capitals, and the last group contains all stations. */
async function readTitles(traveller: Traveller) {
  // Without this wait, the headings could be read before the list is there. The case is left open
  // because the accessible name need not be in capitals.
  await traveller.find('heading', /^all stations$/i).waitFor();
  const headings = traveller.page.getByRole('heading').filter({ visible: true });
  // The inner text is taken as it is displayed, capitals from the style sheet included. "POPULAR"
  // equals its own upper case and stays, while "Popular" would be left out.
  return (await headings.allInnerTexts()).filter(title => title === title.toUpperCase());
}

const openField = async (traveller: Traveller, end: 'origin' | 'destination') => {
  // The test id is made from the end of the trip, such as "origin-touchable".
  await traveller.page.getByTestId(`${end}-touchable`).click();
  await traveller.page.getByRole('textbox').waitFor();
};

const type = ({ page }: Traveller, text: string) =>
  page.getByRole('textbox').pressSequentially(text);

/**
 * The fields come in document order, the departure before the destination.
 */
const readFields = ({ page }: Traveller) => page.getByTestId(/-value$/).allInnerTexts();

test('a station is found while typing, also offline, and is the first of the recent ones next time', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  // Going offline before the tab is opened means that the search below works without the network.
  await traveller.changeWorld({ offline: true });
  await traveller.press('tab', 'Book');
  await seeEqual(() => readFields(traveller), ["London St Pancras Int'l", 'Paris Gare du Nord']);

  await openField(traveller, 'destination');
  await seeEqual(() => readTitles(traveller), ['POPULAR', 'ALL STATIONS']);
  // Typed without hyphens or the accent, yet it has to find "Marne-la-Vallée".
  await type(traveller, 'marne la vallee');
  // The match is exact, so the full station name doesn't satisfy it: the found part has to stand
  // apart in the row.
  await page.getByText('Marne-la-Vallée', { exact: true }).waitFor();
  await seeEqual(() => readNames(traveller), [DISNEYLAND]);
  // Typing adds to what is in the field, so it is emptied before the next search. That also has to
  // bring the groups back.
  await page.getByRole('textbox').fill('');
  await seeEqual(() => readTitles(traveller), ['POPULAR', 'ALL STATIONS']);

  await type(traveller, 'disney');
  // Until the list has followed, the station also stands in the list of all.
  await seeEqual(() => readNames(traveller), [DISNEYLAND]);
  await traveller.press('button', /^Disneyland Paris/);
  await page.getByRole('textbox').waitFor({ state: 'detached' });
  await seeEqual(() => readFields(traveller), ["London St Pancras Int'l", DISNEYLAND]);

  // After the swap the chosen station is the departure, yet it must come first among the recent
  // ones although it was chosen as a destination.
  await traveller.press('button', 'Swap departure and destination');
  await seeEqual(() => readFields(traveller), [DISNEYLAND, "London St Pancras Int'l"]);
  await openField(traveller, 'origin');
  await seeEqual(() => readTitles(traveller), ['RECENT', 'POPULAR', 'ALL STATIONS']);
  // The recent group is at the top, so the first name in the whole list is its first entry.
  assert.equal((await readNames(traveller))[0], DISNEYLAND);
});

const markets = [
  {
    market: 'France',
    book: 'Réserver',
    fields: ["Londres St Pancras Int'l", 'Paris Gare du Nord'],
    search: 'bruxelles',
    found: /^Bruxelles/,
    country: 'Belgique',
  },
  {
    market: 'Nederland',
    book: 'Boeken',
    fields: ["Londen St Pancras Int'l", 'Paris Gare du Nord'],
    search: 'brussel',
    found: /^Brussel/,
    country: 'België',
  },
  {
    market: 'Deutschland',
    book: 'Buchen',
    fields: ["London St Pancras Int'l", 'Paris Nord'],
    search: 'koln',
    found: /^Köln/,
    country: 'Deutschland',
  },
];

for (const { market, book, fields, search, found, country } of markets) {
  test(`stations speak the language of another market at once: ${market}`, async t => {
    const traveller = await startAsGuest(t);
    // The tab is opened once before the change, so its fields already show English names and have
    // to be translated in place.
    await traveller.press('tab', 'Book');
    await traveller.press('tab', 'More');
    await openScreen(traveller, 'MarketSelectorScreen');
    // Tied to the beginning only, so more text may follow the country in the option's name.
    await traveller.press('menuitemradio', new RegExp(`^${market}`));
    await traveller.press('tab', book);
    await seeEqual(() => readFields(traveller), fields);

    await openField(traveller, 'destination');
    await type(traveller, search);
    // The search text has no accent, while the pattern may: "koln" has to find "Köln".
    await traveller.find('button', found).first().waitFor();
    // The country is expected in the market's language too, such as "Belgique" for France and
    // "België" for Nederland.
    await traveller.see(country);
  });
}
