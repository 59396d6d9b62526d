/*
 * Runs the café menu screen on a simulated phone whose server can go offline, hold answers and
 * list its requests. The tests recognise the visible menu by the path given to the PDF view, which
 * contains the language and the type. They cover the first download, the change from English to
 * the traveller's language, and a document that can't be opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { OnboardMenuScreen } from '@/core/navigation/names';
import { setLocale } from '@/core/store/actions/setLocale';
import { downloadAllMenus } from '@/data/menus/thunks';
import { downloadFromNetwork } from '@/platform/documents/testDownloads';

import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

beforeAll(downloadFromNetwork);

const open = () => phone.show({ stack: [{ name: OnboardMenuScreen }] });

/** The path of the visible menu. */
const findCard = async () => (await screen.findByTestId('menu-document')).props.source as string;

test('without a network and without menus the traveller can try again', async () => {
  await phone.server.change({ offline: true });
  await open();
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });

  // The network must be back before the button is pressed, since the press starts the download at
  // once.
  await phone.server.change({ offline: false });
  fireEvent.press(tryAgain);
  expect(await findCard()).toMatch(/en\/drinks\.pdf$/);
});

test('English menus are shown until those in the traveller’s language are there, and offline', async () => {
  // English menus are stored before the locale changes, so the screen has something to fall back
  // on.
  await phone.store.dispatch(downloadAllMenus({ lang: 'en' }));
  phone.store.dispatch(setLocale('de-de'));
  // Holding the downloads keeps the German menus away long enough to see the English ones.
  await phone.server.change({ faults: [{ kind: 'hold', service: 'staticAssets' }] });
  await open();
  expect(await findCard()).toMatch(/en\/drinks\.pdf$/);

  await phone.server.change({ faults: [] });
  await phone.server.letGo();
  // The German document replaces the English one only when its tags reach the store, so the path
  // is checked repeatedly.
  await waitFor(async () => expect(await findCard()).toMatch(/de\/drinks\.pdf$/));
});

test('a menu that can’t be opened is downloaded again once automatically, then on request', async () => {
  await phone.store.dispatch(downloadAllMenus({ lang: 'en' }));
  await open();
  // Reports an error as the PDF view would. The card is looked up each time because the view is
  // mounted anew after a download.
  const fail = async () => {
    const card = await screen.findByTestId('menu-document');
    await act(() => card.props.onError());
  };

  // The menus were already requested during the setup. Without forgetting that, the check below
  // would pass even if nothing were downloaded again.
  await phone.server.forgetRecords();
  await fail();
  await findCard();
  const requests = await phone.server.getRequests();
  expect(requests).toContain('GET /corvanta_cafe_menu/en/drinks.pdf');

  // This copy has already been fetched anew, so a second error leads to the button instead of
  // another automatic download.
  await fail();
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await findCard()).toMatch(/en\/drinks\.pdf$/);
});
