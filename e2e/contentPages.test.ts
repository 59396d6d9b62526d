/*
 * Opens web pages that the app shows in frames and checks their headings, first for a German
 * traveller before and after agreeing to the terms, then for a guest who loses the network. The
 * German test returns to the app after each page, so that the next one starts from a known screen.
 */
import { openScreen, startAsGuest, trackingAnswered } from './steps';
import { test, Traveller } from './traveller';

test('a traveller in Germany can read the policies before agreeing, and the other pages later', async t => {
  const traveller = await Traveller.arrive(t, {
    address: { region: 'DE', language: 'de' },
    world: trackingAnswered,
  });
  const { page } = traveller;
  // Other screens may keep their own frames, so only a visible one is searched. Going back at the
  // end is part of the step.
  const read = async (title: string) => {
    const site = page.frameLocator('iframe >> visible=true');
    await site.getByRole('heading', { name: title }).waitFor();
    await traveller.press('button', 'Zurück');
  };

  await traveller.press('link', 'Cookie-Richtlinie');
  await read('Cookies und personenbezogene Daten');
  await openScreen(traveller, 'PrivacyPolicyScreen');
  await read('Datenschutzerklärung');

  await traveller.press('button', 'OK');
  await traveller.press('button', 'Jetzt nicht');
  await traveller.press('tab', 'Mehr');
  await traveller.press('menuitem', 'Zugstatus und Fahrplan');
  await read('Zugstatus und Fahrplan');
  await traveller.press('menuitem', 'Aktuelle Reiseinfos');
  await read('Travel updates');
  await openScreen(traveller, 'TessarineMagazineScreen');
  await read('Tessarine');
  await openScreen(traveller, 'VerdelScreen');
  await read('Corvanta und Verdel vereinen Kräfte');

  await openScreen(traveller, 'LuggageScreen');
  await traveller.see('Diesen Gepäckservice gibt es in Ihrem Land nicht');
});

test('a page that can’t be loaded says so, and comes by itself when the network returns', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  // These locators are evaluated when they are waited for, so they can be defined before the page
  // is opened.
  const offline = page.getByRole('alert').filter({ hasText: 'There was a problem connecting' });
  const live = page.frameLocator('iframe').getByRole('heading', { name: 'Live train times' });

  await traveller.changeWorld({ offline: true });
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Live train status & timetables');
  await offline.waitFor();
  await traveller.changeWorld({ offline: false });
  // Nothing is pressed after the network returns, so the heading can only appear if the app loads
  // the page again by itself.
  await live.waitFor();
  await offline.waitFor({ state: 'detached' });
});
