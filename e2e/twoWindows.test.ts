import { startAsGuest, untilFirstStartSaved } from './steps';
import { test } from './traveller';

test('a second window waits until the first is closed, then opens what that one has saved', async t => {
  const traveller = await startAsGuest(t);
  await untilFirstStartSaved(traveller);
  const second = await traveller.page.context().newPage();
  await second.goto('/');
  await second
    .getByRole('heading', { name: 'Corvanta is already open in another window' })
    .waitFor();

  await traveller.page.close();
  await second.getByRole('button', { name: 'Continue as a guest' }).click();
  await second.getByRole('tab', { name: 'Home' }).waitFor();
});
