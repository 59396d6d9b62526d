import { openScreen, startAsGuest } from './steps';
import { test } from './traveller';

test('screens stand over each other, in modals and on other tabs, and going back uncovers them', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  /** Screens that are still to come show their name. */
  const see = (screen: string) => traveller.find('heading', screen).waitFor();

  await openScreen(traveller, 'SpendPointsScreen');
  await see('SpendPointsScreen');
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Help and feedback');
  await openScreen(traveller, 'ClubLevelsScreen');
  await see('ClubLevelsScreen');
  await openScreen(traveller, 'PartnerOffersScreen', {}, 'modal');
  await see('PartnerOffersScreen');
  await openScreen(traveller, 'PointsStatementScreen', {}, 'sheet');
  await see('PointsStatementScreen');

  await traveller.press('button', 'Close this screen');
  await see('PartnerOffersScreen');
  await traveller.press('button', 'Close this screen');
  await see('ClubLevelsScreen');
  await traveller.press('button', 'Go back');
  await see('Help and feedback');

  await traveller.press('tab', 'Home');
  await see('SpendPointsScreen');
  await page.goBack();
  await traveller.find('heading', 'SpendPointsScreen').waitFor({ state: 'hidden' });
  await traveller.press('tab', 'More');
  await see('Help and feedback');
});
