import { startAsGuest } from './steps';
import { test } from './traveller';

test('screens stand over each other, in modals and on other tabs, and going back uncovers them', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  /** Screens that are still to come show their name and a list from which all others open. */
  const open = async (way: 'Here' | 'Modal' | 'Sheet' | 'Home', screen: string) => {
    await traveller.press('radio', way);
    await traveller.press('button', screen);
  };
  const see = (screen: string) => traveller.find('heading', screen).waitFor();

  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Help and feedback');
  await open('Here', 'ClubLevelsScreen');
  await see('ClubLevelsScreen');
  await open('Modal', 'PartnerOffersScreen');
  await see('PartnerOffersScreen');
  await open('Sheet', 'PointsStatementScreen');
  await see('PointsStatementScreen');
  await open('Home', 'SpendPointsScreen');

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
