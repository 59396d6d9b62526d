/*
 * Goes through the app's first starts as a new traveller, from the consent screen to the tabs, for
 * phones of different countries and languages. The table of phones links each region and language
 * to the expected market and to one of the four sets of texts, which several markets share. These
 * tests use Traveller.arrive and answer the questions themselves, because the questions are what
 * is being tested.
 */
import assert from 'node:assert/strict';

import { seeTabsAlone, trackingAnswered, untilFirstStartSaved } from './steps';
import { test, Traveller } from './traveller';

/**
 * The consent screen may not appear sooner than this after the page began to load.
 */
const SHORTEST_SPLASH_MS = 1400;

const english = {
  consent: 'We’ve updated our terms to protect your data',
  question: 'Be the first to know',
  notNow: 'Not now',
  tabs: ['Home', 'Book', 'Your bookings', 'More'],
  invitation: 'Save time on your bookings',
  asGuest: 'Continue as a guest',
};

const french = {
  consent: 'Nos conditions changent pour mieux protéger vos données',
  question: 'Ne manquez aucune info',
  notNow: 'Pas maintenant',
  tabs: ['Accueil', 'Réserver', 'Réservations', 'Plus'],
  invitation: 'Réservez plus vite',
  asGuest: 'Continuer sans compte',
};

const dutch = {
  consent: 'We hebben onze voorwaarden aangepast om je gegevens te beschermen',
  question: 'Als eerste op de hoogte',
  notNow: 'Niet nu',
  tabs: ['Home', 'Boeken', 'Je boekingen', 'Meer'],
  invitation: 'Boek voortaan sneller',
  asGuest: 'Doorgaan zonder account',
};

const german = {
  consent: 'Neue Bedingungen, besserer Schutz für Ihre Daten',
  question: 'Immer auf dem Laufenden',
  notNow: 'Jetzt nicht',
  tabs: ['Start', 'Buchen', 'Buchungen', 'Mehr'],
  invitation: 'Schneller zur nächsten Buchung',
  asGuest: 'Ohne Konto fortfahren',
};

/** The phone's language only matters in Belgium. Countries without a market get English. */
const phones = [
  { region: 'GB', language: 'en', market: 'uk-en', texts: english },
  { region: 'US', language: 'en', market: 'us-en', texts: english },
  { region: 'FR', language: 'en', market: 'fr-fr', texts: french },
  { region: 'NL', language: 'nl', market: 'nl-nl', texts: dutch },
  { region: 'DE', language: 'de', market: 'de-de', texts: german },
  { region: 'BE', language: 'en', market: 'be-en', texts: english },
  { region: 'BE', language: 'fr', market: 'be-fr', texts: french },
  { region: 'BE', language: 'nl', market: 'be-nl', texts: dutch },
  { region: 'CH', language: 'fr', market: 'rw-en', texts: english },
];

test('first and second start in every market: consent, then one question at a time', async t => {
  // The phones run side by side, each with a traveller of its own, so that no answer or saved
  // setting reaches another one.
  await Promise.all(
    phones.map(async ({ region, language, market, texts }) => {
      const traveller = await Traveller.arrive(t, {
        address: { region, language },
        world: trackingAnswered,
      });
      await traveller.see(texts.consent);
      const { data } = await traveller.findRecord('analytics', 'launch');
      // The launch event shows which market was chosen, which the texts alone can't: GB and US
      // share theirs. A phone in France set to English has to report fr-fr.
      assert.equal((data as { app_locale: string }).app_locale, market);
      // A double tap must start the app only once.
      await traveller.find('button', 'OK').dblclick();
      await traveller.see(texts.question);
      await traveller.press('button', texts.notNow);
      await seeTabsAlone(traveller, texts.tabs);

      // If the page were reloaded before the answers are saved, the second start would look like a
      // first one and ask for consent again.
      await untilFirstStartSaved(traveller);
      await traveller.page.reload();
      // The second start has a different question, the invitation to sign in, and must not repeat
      // the first two.
      await traveller.see(texts.invitation);
      await traveller.press('button', texts.asGuest);
      await seeTabsAlone(traveller, texts.tabs);
    }),
  );
});

test('a new traveller can read the policies before agreeing', async t => {
  const traveller = await Traveller.arrive(t, {
    address: { region: 'BE', language: 'nl' },
    world: trackingAnswered,
  });
  const { page } = traveller;
  const consent = traveller.find('heading', /^We hebben onze voorwaarden/);
  await consent.waitFor();
  // performance.now counts from the start of the page's navigation, so this is the time the
  // traveller has waited until now.
  assert.ok((await page.evaluate(() => performance.now())) >= SHORTEST_SPLASH_MS);

  for (const link of ['cookiebeleid', 'beheer je voorkeuren']) {
    await traveller.press('link', link);
    // Waiting until the consent is hidden shows that the link opened something. Otherwise the wait
    // after going back could be met by a consent screen that never left.
    await consent.waitFor({ state: 'hidden' });
    await page.getByTestId('back-button').click();
    await consent.waitFor();
  }
});
