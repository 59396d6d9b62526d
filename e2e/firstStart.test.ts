import assert from 'node:assert/strict';
import { seeTabsAlone, trackingAnswered } from './steps';
import { test, Traveller } from './traveller';

const SHORTEST_SPLASH_MS = 1400;

const languages = [
  {
    phone: { region: 'GB', language: 'en' },
    consent: 'We’ve updated our terms to protect your data',
    question: 'Be the first to know',
    notNow: 'Not now',
    tabs: ['Home', 'Book', 'Your bookings', 'More'],
    invitation: 'Save time on your bookings',
    asGuest: 'Continue as a guest',
  },
  {
    phone: { region: 'FR', language: 'fr' },
    consent: 'Nos conditions changent pour mieux protéger vos données',
    question: 'Ne manquez aucune info',
    notNow: 'Pas maintenant',
    tabs: ['Accueil', 'Réserver', 'Réservations', 'Plus'],
    invitation: 'Réservez plus vite',
    asGuest: 'Continuer sans compte',
  },
  {
    phone: { region: 'BE', language: 'nl' },
    consent: 'We hebben onze voorwaarden aangepast om je gegevens te beschermen',
    question: 'Weet het als eerste',
    notNow: 'Niet nu',
    tabs: ['Home', 'Boeken', 'Je boekingen', 'Meer'],
    invitation: 'Boek voortaan sneller',
    asGuest: 'Doorgaan zonder account',
  },
  {
    phone: { region: 'DE', language: 'de' },
    consent: 'Neue Bedingungen, besserer Schutz für Ihre Daten',
    question: 'Immer auf dem Laufenden',
    notNow: 'Jetzt nicht',
    tabs: ['Start', 'Buchen', 'Buchungen', 'Mehr'],
    invitation: 'Schneller zur nächsten Buchung',
    asGuest: 'Ohne Konto fortfahren',
  },
];

test('first and second start in every language: consent, then one question at a time', async t => {
  await Promise.all(
    languages.map(async ({ phone, consent, question, notNow, tabs, invitation, asGuest }) => {
      const traveller = await Traveller.arrive(t, { address: phone, world: trackingAnswered });
      await traveller.see(consent);
      await traveller.press('button', 'OK');
      await traveller.see(question);
      await traveller.press('button', notNow);
      await seeTabsAlone(traveller, tabs);

      await traveller.page.reload();
      await traveller.see(invitation);
      await traveller.press('button', asGuest);
      await seeTabsAlone(traveller, tabs);
    }),
  );
});

test('a new traveller reads what she agrees to, and gets the market of her phone', async t => {
  const traveller = await Traveller.arrive(t, {
    address: { region: 'BE', language: 'nl' },
    world: trackingAnswered,
  });
  const { page } = traveller;
  const consent = traveller.find('heading', /^We hebben onze voorwaarden/);
  await consent.waitFor();
  assert.ok((await page.evaluate(() => performance.now())) >= SHORTEST_SPLASH_MS);

  for (const link of ['cookiebeleid', 'beheer je voorkeuren']) {
    await traveller.press('link', link);
    await consent.waitFor({ state: 'hidden' });
    await page.getByTestId('back-button').click();
    await consent.waitFor();
  }
  const { data } = await traveller.findRecord('analytics', 'launch');
  assert.equal((data as { app_locale: string }).app_locale, 'be-nl');
});
