/*
 * Runs the menu thunks on a test phone with a store and a server, then compares the tags in the
 * store with the documents on the phone. Faults replace the server's answer to a single operation,
 * and its list of requests shows what was fetched.
 */
import { documents } from '@/platform/documents';
import { downloadFromNetwork } from '@/platform/documents/testDownloads';

import type { Fault } from '../../../simulator/faults';
import { aPhone } from '../../../tests/aPhone';
import { checkLatestMenu, downloadAllMenus, getMenuPath } from './thunks';

const phone = aPhone();
const lang = 'fr';
const DEALS = getMenuPath(lang, 'deals');

beforeAll(downloadFromNetwork);

/**
 * Null until a thunk is fulfilled for this language. A rejected one leaves the value as it was.
 */
const getTags = () => phone.store.getState().pdfs.onBoardMenu.menuEtags[lang];
const download = () => phone.store.dispatch(downloadAllMenus({ lang }));
const check = () => phone.store.dispatch(checkLatestMenu({ lang }));

/** The response to one request for the menu with the deals. */
const answerDeals = (method: string, answer: Extract<Fault, { kind: 'answer' }>['answer']) =>
  phone.server.change({ faults: [{ kind: 'answer', operation: `${method} /${DEALS}`, answer }] });

/**
 * HEAD requests, which only read the tags, are left out.
 */
const getFetched = async () =>
  (await phone.server.getRequests()).filter(name => name.startsWith('GET /corvanta'));

test('all menus of a language are loaded together, with tags to detect newer ones', async () => {
  expect(getTags()).toBeNull();
  await download();

  expect(getTags()).toEqual({
    menu: expect.any(String),
    drinks: expect.any(String),
    deals: expect.any(String),
  });
  expect(phone.store.getState().pdfs.onBoardMenu.directoriesCreated).toBe(true);
  expect(await documents.exists(DEALS)).toBe(true);
});

// The hotspot's page has status 200, so only the "%PDF" that the thunk expects at the beginning
// tells it from a menu.
test.each([
  ['an error', { status: 500, body: 'down' }],
  ['a page of the hotspot on board', { status: 200, body: '<html>Log in to the Wi-Fi</html>' }],
])('%s instead of a menu leaves the stored copy and its tags unchanged', async (_, answer) => {
  await download();
  const tags = getTags();

  await answerDeals('GET', answer);
  // A thunk's dispatch resolves even when the thunk fails, so the failure has to be read from the
  // result.
  expect((await download()).meta.requestStatus).toBe('rejected');
  // Each fulfilled download stores a new object, so the same reference proves that nothing was
  // written.
  expect(getTags()).toBe(tags);
  expect(await documents.exists(DEALS)).toBe(true);
});

test('a check only downloads what is new or missing', async () => {
  await download();
  await documents.remove(getMenuPath(lang, 'menu'));
  await answerDeals('HEAD', { headers: { ETag: '"newer"' } });
  // Otherwise the three GETs of the first download would be counted too.
  await phone.server.forgetRecords();
  await check();

  // Sorted, since the documents are requested at the same time. The drinks are absent because
  // their tag is unchanged and their copy is still there.
  expect((await getFetched()).sort()).toEqual([
    `GET /${DEALS}`,
    'GET /corvanta_cafe_menu/fr/menu.pdf',
  ]);
  expect(getTags()?.deals).toBe('"newer"');
  expect(await documents.exists(getMenuPath(lang, 'menu'))).toBe(true);
});

test('works with a server that has no entity tags', async () => {
  await answerDeals('HEAD', {});
  await download();
  // `toEqual` ignores keys that are undefined, as the tag of the deals is here.
  expect(getTags()).toEqual({ menu: expect.any(String), drinks: expect.any(String) });
});

test('a refused check reports the status', async () => {
  await answerDeals('HEAD', { status: 503 });
  expect(await check()).toMatchObject({
    error: { message: 'Onboard menu file error. Connection error. Status: 503' },
  });
  expect(getTags()).toBeNull();
});
