/*
 * Checks how texts are encoded for cookies, which headers a page receives, that cookie changes run
 * in turn, and how addresses are built. The tokens and the phone's cookie functions are mocked, so
 * each test scripts their answers, while the encoding, the queue in cookies.ts and the store are
 * real. That queue lives as long as the module, so the cookie tests share it.
 */
import * as webPages from '@/config/webPages';
import { bindStore } from '@/core/store/access';
import { storeCid } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';
import { getSessionTokens } from '@/data/identity';
import { MarketCode } from '@/localisation';
import { cookies } from '@/platform/cookies';
import { playNetwork } from '@/platform/recorder/testNetwork';

import { sampleCustomers } from '../../../simulator/samples/customers';
import { buildLFFUrl, getCookieUrl, isBPAExternallLink } from './addresses';
import { removeSessionCookies, setPageCookies } from './cookies';
import { uriCookieKey, uriCookieValue } from './cookieText';
import { getHeaders } from './headers';

// Jest lifts this call above the imports, so headers.ts receives the same mocked getSessionTokens
// as this test.
jest.mock('@/data/identity');
jest.mock('@/platform/cookies', () => ({ cookies: { set: jest.fn(), removeSession: jest.fn() } }));

const findTokens = jest.mocked(getSessionTokens);

// Only what would break a value is encoded, the percent sign included, so that 100% becomes
// 100%25. The tab needs its leading zero, %09. The emoji has to be matched as one character,
// because encodeURIComponent throws on half a surrogate pair.
test.each([
  ['MOB-AB12c-9xYzW', 'MOB-AB12c-9xYzW'],
  ['a b,c;d', 'a%20b%2Cc%3Bd'],
  ['100% "so" \\ sure', '100%25%20%22so%22%20%5C%20sure'],
  ["!#$&'()*+-./:<=>?@[]^_`{|}~", "!#$&'()*+-./:<=>?@[]^_`{|}~"],
  ['\t\u007fé€😀', '%09%7F%C3%A9%E2%82%AC%F0%9F%98%80'],
  [true, 'true'],
])('a cookie stores %j as %s', (value, written) => {
  expect(uriCookieValue(value)).toBe(written);
});

test('a cookie’s name can contain fewer characters than its value', () => {
  expect(uriCookieKey("a-_.!~*'#$&+^`|")).toBe("a-_.!~*'#$&+^`|");
  // encodeURIComponent leaves round brackets alone, so uriCookieKey encodes them in a step of its
  // own. A value may keep "=", "/" and brackets.
  expect(uriCookieKey('(é=/)')).toBe('%28%C3%A9%3D%2F%29');
});

describe('headers', () => {
  test('a guest’s pages only identify the installation', async () => {
    findTokens.mockResolvedValue(undefined);
    expect(await getHeaders('MOB-1 2')).toEqual({ _cvntaMobile: 'true', _cvntaCID: 'MOB-1%202' });
  });

  test('a customer’s tokens come first', async () => {
    findTokens.mockResolvedValue({ idToken: 'id', accessToken: 'access', refreshToken: 'refresh' });
    // Compares entries because toEqual on objects ignores the order of their keys.
    expect(Object.entries(await getHeaders('MOB-1'))).toEqual([
      ['id_token', 'id'],
      ['access_token', 'access'],
      ['refresh_token', 'refresh'],
      ['_cvntaMobile', 'true'],
      ['_cvntaCID', 'MOB-1'],
    ]);
  });

  test('tokens that can’t be read are reported, and the page opens as for a guest', async () => {
    const network = playNetwork();
    createStore().dispatch(storeCid('MOB-1'));
    // readSessionTokens logs each failed attempt, and a second attempt needs an account in the
    // state, so one report is expected.
    findTokens.mockRejectedValue(new Error('Keystore locked'));
    expect(await getHeaders('MOB-1')).not.toHaveProperty('access_token');
    expect(await network.recorded('crashReports')).toHaveLength(1);
  });

  test('a customer doesn’t become a guest because one request failed', async () => {
    const store = createStore();
    // findSessionTokens reads the account through getState, so the store has to be bound before
    // the headers are built.
    bindStore(store);
    store.dispatch(updateUser({ data: sampleCustomers.tier1 }));
    // The first call gets this answer, the retry the one below.
    findTokens.mockResolvedValueOnce(undefined);
    findTokens.mockResolvedValue({ idToken: 'id', accessToken: 'access', refreshToken: 'refresh' });
    expect(await getHeaders('MOB-1')).toHaveProperty('access_token', 'access');
  });
});

// Without the queue, the removal would empty the jar during the first wait of 5 ms, and the
// cookies of both pages would be added afterwards.
test('a page that closes while its cookies are being set leaves none, and those of the next page stay', async () => {
  let jar: string[] = [];
  jest.mocked(cookies.set).mockImplementation(async (_, list) => {
    await new Promise(resolve => setTimeout(resolve, 5));
    jar.push(...list.map(({ value }) => value));
  });
  jest.mocked(cookies.removeSession).mockImplementation(async () => {
    jar = [];
  });
  const aCookie = (value: string) => [{ name: 'cvBookingLogin', domain: '.example', value }];

  await Promise.all([
    setPageCookies(aCookie('first page')),
    removeSessionCookies(),
    setPageCookies(aCookie('second page')),
  ]);
  expect(jar).toEqual(['second page']);
});

test('cookies that the phone never confirms don’t hold up the next page', async () => {
  jest.useFakeTimers();
  jest.mocked(cookies.set).mockReturnValueOnce(new Promise(() => undefined));
  // Catching at once turns the rejection into a value and keeps it from counting as unhandled
  // while the timers run.
  const failure = setPageCookies([]).catch((error: unknown) => error);
  const next = setPageCookies([]);
  await jest.runAllTimersAsync();
  expect(await failure).toEqual(new Error('No answer in time'));
  // Resolves because inTurn swallows a failure before the next change starts, although the caller
  // of the failed change still sees it.
  await next;
  jest.useRealTimers();
});

test('the page for the lowest fares opens with or without a search', () => {
  expect(buildLFFUrl('fr-fr')).toMatch(/\/fr-fr\/find-lowest-fares$/);
  expect(buildLFFUrl('fr-fr', 'a=b')).toMatch(/\/find-lowest-fares\?a=b$/);
});

test('every market has a cookie policy', () => {
  expect(Object.values(MarketCode).map(getCookieUrl)).not.toContain(undefined);
  expect(getCookieUrl('')).toBeUndefined();
});

test.each([
  ['https://www.breaks.partner.example/rome', true],
  ['https://www.corvanta.example/go?to=breaks.partner.example', true],
  ['https://www.corvanta.example', false],
  [undefined, false],
])('%s links to the partner: %s', (url, expected) => {
  expect(isBPAExternallLink(url)).toBe(expected);
});

// Every string includes the empty string, so without its first condition the function would take
// each link for the partner's.
test('without a partner no page is its own', () => {
  jest.replaceProperty(webPages, 'BPA_PARTNER_HOST', '');
  expect(isBPAExternallLink('https://www.corvanta.example')).toBe(false);
});
