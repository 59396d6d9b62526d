/*
 * Tests how an in-app link turns into navigator calls, and how values are put into an address
 * template. The navigator is mocked, so the tests look at which function was called and with what.
 * The store and the played network are real enough to show whether an invalid link gets reported.
 */
import * as navigator from '@/core/navigation/navigator';
import { dispatch } from '@/core/store/access';
import { storeAnalyticsFlag } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { i18n } from '@/localisation';
import { playNetwork } from '@/platform/recorder/testNetwork';

import { IN_APP_DEEPLINK_URL, navigateToScreen } from './deepLinks';
import { interpolateUrl } from './interpolateUrl';

// Jest moves this above the imports, so deepLinks.ts receives these three mocks as well.
jest.mock('@/core/navigation/navigator', () => ({
  pushOnce: jest.fn(),
  showModal: jest.fn(),
  popToRoot: jest.fn(),
}));

const { pushOnce, showModal, popToRoot } = jest.mocked(navigator);

beforeEach(() => {
  // The mocks are shared by all tests; without this, earlier calls would break the checks that
  // nothing was opened.
  jest.clearAllMocks();
  createStore();
});

const titled = (text: string) => ({ options: { topBar: { title: { text } } } });

test('a link opens its screen on the given stack, and only the terms get a title', () => {
  // Splitting the rest of the link gives "push", "PrivacyPolicyScreen" and "more". Only the first
  // two are read.
  navigateToScreen(`${IN_APP_DEEPLINK_URL}/push/PrivacyPolicyScreen/more`, 'HomeScreen');
  navigateToScreen(`${IN_APP_DEEPLINK_URL}/push/TermsAndConditionsScreen`, 'HomeScreen');
  // A modal doesn't belong to a stack, so the component id may be empty here.
  navigateToScreen(`${IN_APP_DEEPLINK_URL}/showModal/LoginScreen`, '', { from: 'link' });

  expect(pushOnce.mock.calls).toMatchObject([
    ['HomeScreen', { name: 'PrivacyPolicyScreen', ...titled('') }],
    ['HomeScreen', { name: 'TermsAndConditionsScreen', ...titled(i18n.t('tandc.label.tandc')) }],
  ]);
  expect(showModal).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'LoginScreen', passProps: { from: 'link' } }),
  );
});

// The first two rows lack a known screen name. The last two name a real screen, but their
// commands, "setRoot" and an empty one, match neither push nor showModal.
test.each(['push/', 'push/NoSuchScreen', 'setRoot/LoginScreen', '/LoginScreen'])(
  'a link to "%s" opens nothing, but still returns the stack to its first screen',
  route => {
    navigateToScreen(`${IN_APP_DEEPLINK_URL}/${route}`, 'HomeScreen', {}, true);
    expect(popToRoot).toHaveBeenCalledWith('HomeScreen');
    expect(pushOnce).not.toHaveBeenCalled();
    expect(showModal).not.toHaveBeenCalled();
  },
);

test('a web address opens nothing, and is reported if the traveller consents', async () => {
  const network = playNetwork();
  navigateToScreen('https://example.com', 'HomeScreen', {}, true);
  dispatch(storeAnalyticsFlag(false));
  navigateToScreen('https://example.com', 'HomeScreen', {}, true);

  // Without the in-app prefix the function returns before it reaches fromRoot, so the stack stays
  // as it is.
  expect(popToRoot).not.toHaveBeenCalled();
  // The array's length is compared too: two calls, one report, so the call after the flag turned
  // false must add none.
  expect(await network.recorded('crashReports')).toMatchObject([
    { name: 'User enabled error: "Invalid deeplink with url: https://example.com"' },
  ]);
});

const template = 'https://example.com/{pnr}?name={surname}';

// Characters that would end or split the value are encoded: a bare "&" in "A&b" would start a new
// parameter. An empty or missing value leaves its placeholder in the address.
test.each([
  ['a blank and foreign letters', 'de la Cruz Muñoz', 'de%20la%20Cruz%20Mu%C3%B1oz'],
  ['what would end the value', 'A&b=1#?+%', 'A%26b%3D1%23%3F%2B%25'],
  ['what may stay', 'a/b,c:d;e$f@g', 'a/b,c:d;e$f@g'],
  ['an empty value', '', '{surname}'],
  ['a missing value', undefined, '{surname}'],
])('an address keeps its format with %s', (_, surname, expected) => {
  expect(interpolateUrl(template, { pnr: 'ABC123', surname })).toBe(
    `https://example.com/ABC123?name=${expected}`,
  );
});
