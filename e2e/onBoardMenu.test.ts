/*
 * Opens the on-board menus while the French files are still on their way, after they arrive, and
 * again without a network. The French download is held back on purpose, so that the state before
 * it can be seen reliably. Cards are recognised by a dish in their label.
 */
import { openScreen, trackingAnswered, untilSaved } from './steps';
import { test, Traveller } from './traveller';

/** A menu is a picture, and its label contains the whole text. */
const seeCard = async ({ page }: Traveller, tab: string, dish: string) => {
  await page.getByRole('tab', { name: tab }).click();
  // A text name matches any part of a label, so one dish is enough, and several pictures may
  // match.
  await page.getByRole('img', { name: dish }).first().waitFor();
};

test('the on-board menus open offline, and in French as soon as those are downloaded', async t => {
  const traveller = await Traveller.arrive(t, {
    address: { region: 'FR', language: 'fr' },
    world: trackingAnswered,
  });
  const { page } = traveller;
  await traveller.press('button', 'OK');
  const fetched = 'GET /corvanta_cafe_menu/fr/drinks.pdf';
  await untilSaved(traveller, 'pdfs', 'directoriesCreated":true');
  await traveller.changeWorld({ faults: [{ kind: 'hold', operation: fetched }] });

  await openScreen(traveller, 'OnboardMenuScreen');
  // The tab is already French, but the dish is still English because the French file is held.
  await seeCard(traveller, 'Boissons', 'Flat white');
  // Makes sure that the download was really requested before it is let go.
  await traveller.findHeldAnswer(fetched);
  await traveller.letGoAnswers();
  await seeCard(traveller, 'Boissons', 'Café crème');

  // Only what is saved by now can be shown after the offline reload.
  await untilSaved(traveller, 'pdfs', '"fr":{');
  await traveller.changeWorld({ offline: true });
  await page.reload();
  await openScreen(traveller, 'OnboardMenuScreen');
  await seeCard(traveller, 'Boissons', 'Café crème');
  await seeCard(traveller, 'Repas', 'Croissant au beurre');
  await seeCard(traveller, 'Formules', 'Déjeuner solo');
});
