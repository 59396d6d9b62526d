import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { OnboardMenuScreen } from '@/core/navigation/names';
import { setLocale } from '@/core/store/actions/setLocale';
import { downloadAllMenus } from '@/data/menus/thunks';
import { downloadFromNetwork } from '@/platform/documents/testDownloads';

import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

beforeAll(downloadFromNetwork);

const open = () => phone.show({ stack: [{ name: OnboardMenuScreen }] });

/** The address of the card in view. */
const findCard = async () => (await screen.findByTestId('menu-document')).props.source as string;

test('without a network and without menus she can try again', async () => {
  await phone.server.change({ offline: true });
  await open();
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });

  await phone.server.change({ offline: false });
  fireEvent.press(tryAgain);
  expect(await findCard()).toMatch(/en\/drinks\.pdf$/);
});

test('English cards stand in for her language until it is there, and stay without a network', async () => {
  await phone.store.dispatch(downloadAllMenus({ lang: 'en' }));
  phone.store.dispatch(setLocale('de-de'));
  await phone.server.change({ faults: [{ kind: 'hold', service: 'staticAssets' }] });
  await open();
  expect(await findCard()).toMatch(/en\/drinks\.pdf$/);

  await phone.server.change({ faults: [] });
  await phone.server.letGo();
  await waitFor(async () => expect(await findCard()).toMatch(/de\/drinks\.pdf$/));
});

test('a card that doesn’t open is fetched once by itself, then when she asks', async () => {
  await phone.store.dispatch(downloadAllMenus({ lang: 'en' }));
  await open();
  const fail = async () => {
    const card = await screen.findByTestId('menu-document');
    await act(() => card.props.onError());
  };

  await phone.server.forgetRecords();
  await fail();
  await findCard();
  const requests = await phone.server.getRequests();
  expect(requests).toContain('GET /corvanta_cafe_menu/en/drinks.pdf');

  await fail();
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await findCard()).toMatch(/en\/drinks\.pdf$/);
});
