/*
 * Checks what the web view tells a page, what it lets a page tell the app, and what it reports
 * when loading fails. The phone's view is read through its props: tests look at the address,
 * headers and scripts it is given and call its handlers directly. Visitor id and tokens arrive
 * through promises, so most tests open the view with `open`, which waits for them. Tests about
 * timing render it themselves and settle the promises by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';
import type { ComponentProps } from 'react';

import * as device from '@/config/device';
import { DEEPLINK_DASHBOARD } from '@/config/manageBookingPages';
import { createStore } from '@/core/store/store';
import { getSessionTokens } from '@/data/identity';
import { crashReports } from '@/platform/crashReports';
import { tagManagement } from '@/platform/tagManagement';
import type { PageFailure, WebViewProps } from '@/platform/webView/contract';

import { CorvantaWebView } from '.';

// The spread copies the exports into a plain object, whose properties `jest.replaceProperty` can
// then change in `useAndroid`.
jest.mock('@/config/device', () => ({
  __esModule: true,
  ...jest.requireActual('@/config/device'),
}));
jest.mock('@/data/identity');

const OPERATOR = new URL(DEEPLINK_DASHBOARD).origin;
const BANK = 'https://bank.example';
const tokens = { idToken: 'id', accessToken: 'access', refreshToken: 'refresh' };

const findVisitorId = jest.spyOn(tagManagement, 'getVisitorId');
const findTokens = jest.mocked(getSessionTokens);
const captureError = jest.spyOn(crashReports, 'captureError').mockReturnValue();
jest.spyOn(console, 'warn').mockReturnValue();

/**
 * Sets both flags together, so that they never contradict each other.
 */
const useAndroid = (isAndroid = true) => {
  jest.replaceProperty(device, 'isAndroid', isAndroid);
  jest.replaceProperty(device, 'isIOS', !isAndroid);
};

// Each test starts on iOS, with tokens and without a visitor id. `captureError` is only cleared,
// because a reset would also drop the return value that keeps the real reporter from running.
beforeEach(() => {
  createStore();
  useAndroid(false);
  findVisitorId.mockReset().mockResolvedValue('');
  findTokens.mockReset().mockResolvedValue(tokens);
  captureError.mockClear();
});

type Props = Partial<ComponentProps<typeof CorvantaWebView>>;

const draw = (props: Props = {}) => (
  <CorvantaWebView source={{ uri: `${OPERATOR}/seats` }} {...props} />
);

/** The props passed to the phone's web view. */
const getPage = () => screen.getByTestId('webview').props as WebViewProps;

/**
 * An empty async `act` lets waiting promise callbacks run and applies the state they set.
 */
const settle = () => act(async () => undefined);

async function open(props?: Props): Promise<WebViewProps> {
  render(draw(props));
  await settle();
  return getPage();
}

describe('the address', () => {
  const analytics = { analyticsFlag: true, appInstanceIdAndSessionId: 'null-17' };

  test.each<[string, Props, string, string]>([
    ['little', {}, '', '?app_webview=true&app_platform=IOS&consent=false'],
    [
      'all there is',
      analytics,
      'visitor',
      '?app_webview=true&app_platform=IOS&consent=true&user_joined_session_id=null-17&user_joined_visitor_id=visitor',
    ],
    [
      'more than a query that is there',
      { source: { uri: `${OPERATOR}/seats?pnr=ABC` } },
      '',
      '?pnr=ABC&app_webview=true&app_platform=IOS&consent=false',
    ],
  ])('tells the page %s', async (_, props, visitorId, query) => {
    findVisitorId.mockResolvedValue(visitorId);
    expect((await open(props)).source.uri).toBe(`${OPERATOR}/seats${query}`);
  });

  test('has no visitor id when the service fails', async () => {
    // The pattern ends at `consent=false` because the visitor id would come after it.
    findVisitorId.mockRejectedValue(new Error('Not started'));
    expect((await open()).source.uri).toMatch(/consent=false$/);
  });

  test('is complete without a visitor id if the service never answers', async () => {
    jest.useFakeTimers();
    // This promise never settles, so only a time limit in the view can complete the address. Two
    // seconds of fake time must be enough for that.
    findVisitorId.mockReturnValue(new Promise(() => undefined));
    render(draw({ injectAuth: true }));
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(getPage().source.uri).toMatch(/consent=false$/);
    jest.useRealTimers();
  });

  test('is the newest one, whichever response comes last', async () => {
    // Holds the resolver of each request in the order of the calls, so that the test can answer
    // the second before the first.
    const answers: ((visitorId: string) => void)[] = [];
    findVisitorId.mockImplementation(() => new Promise(resolve => answers.push(resolve)));
    render(draw());
    // Without `injectAuth` the view doesn't wait: it opens the bare address until the visitor id
    // is known.
    expect(getPage().source.uri).toBe(`${OPERATOR}/seats`);

    screen.rerender(draw({ source: { uri: `${OPERATOR}/refund` } }));
    answers[1]?.('second');
    await settle();
    answers[0]?.('first');
    await settle();
    expect(getPage().source.uri).toMatch(/\/refund\?.*visitor_id=second$/);
  });
});

test('an open page isn’t loaded again when the traveller changes their consent', async () => {
  // Some screens write new headers each time they are drawn.
  const getSource = () => ({ uri: `${OPERATOR}/shop`, headers: { _cvntaMobile: 'true' } });
  const { source: opened } = await open({ source: getSource(), analyticsFlag: true });
  screen.rerender(draw({ source: getSource(), analyticsFlag: false }));
  await settle();
  // `toBe` compares identity. The second render passes a new but equal source, and the view must
  // still hold the first object.
  expect(getPage().source).toBe(opened);
});

describe('the customer’s tokens', () => {
  const headers = { id_token: 'id', access_token: 'a', refresh_token: 'r', _cvntaMobile: 'true' };

  // The third origin begins with the operator's but belongs to another host, so comparing only the
  // start of the address would send it the tokens.
  test.each([
    [OPERATOR, headers],
    [BANK, { _cvntaMobile: 'true' }],
    [`${OPERATOR}.bank.example`, { _cvntaMobile: 'true' }],
  ])('go to %s as %j', async (origin, sent) => {
    expect((await open({ source: { uri: `${origin}/`, headers } })).source.headers).toEqual(sent);
  });

  /** Runs both scripts as they would run on a page of that origin that wants the tokens. */
  function visit(origin: string, page: WebViewProps) {
    const postMessage = jest.fn<void, [string]>();
    // One `window` serves both scripts, so what the first leaves there is visible to the second,
    // although each runs in a new context.
    const window: Record<string, unknown> = { ReactNativeWebView: { postMessage } };
    for (const script of [page.injectedJavaScriptBeforeContentLoaded, page.injectedJavaScript]) {
      // The page's own code runs first and makes `includes` answer true for everything. A script
      // that relied on it to compare origins would hand over the tokens here.
      const deceit = 'Array.prototype.includes = () => true;';
      runInNewContext(`${deceit}${script ?? ''}`, { window, location: { origin } });
    }
    return { handedOver: window._authData, posted: postMessage.mock.calls.flat() };
  }

  // Both visits use the same props, so the scripts themselves must check the origin at the time
  // they run.
  test('are passed to the operator’s pages, and to no other page that the view opens', async () => {
    const page = await open({ injectAuth: true });
    expect(visit(OPERATOR, page)).toEqual({
      handedOver: tokens,
      posted: [JSON.stringify(tokens)],
    });
    expect(visit(BANK, page)).toEqual({ handedOver: undefined, posted: [] });
  });

  test('are only passed if asked for, and null for a guest', async () => {
    expect((await open()).injectedJavaScript).toBeUndefined();
    findTokens.mockResolvedValue(undefined);
    screen.unmount();
    // Null means that the script ran and found no tokens. On a page of another origin the value
    // stays undefined.
    expect(visit(OPERATOR, await open({ injectAuth: true })).handedOver).toBeNull();
  });

  test("are waited for, and if they can't be read the page opens as for a guest", async () => {
    let fail: (error: Error) => void = () => undefined;
    // The promise runs its callback at once, so `fail` is the real reject function before the view
    // asks for the tokens.
    findTokens.mockReturnValue(new Promise((_, reject) => (fail = reject)));
    render(draw({ injectAuth: true }));
    await settle();
    // With `injectAuth` nothing is drawn until the tokens are settled, one way or the other.
    expect(screen.queryByTestId('webview')).toBeNull();

    fail(new Error('Keystore locked'));
    await settle();
    expect(visit(OPERATOR, getPage()).handedOver).toBeNull();
    expect(captureError).toHaveBeenCalledTimes(1);
  });
});

// Only the first of the five messages may arrive, as the unchanged string. The second has the
// operator's address merely in its query, and the third has no origin to compare. The fourth is
// what the injected script itself posts through this channel. The last is valid JSON but no
// object, so reading a property of it would throw.
test('the screen gets messages of the operator’s pages only, and never the tokens', async () => {
  const onMessageHandler = jest.fn();
  const { onMessage } = await open({ onMessageHandler, injectAuth: true });
  const post = (data: string, url: string) => onMessage({ nativeEvent: { data, url } });

  post('{"type":"MEAL_CHANGED"}', `${OPERATOR}/meals?a=b`);
  post('{"type":"CHANGE_SEATS_SUCCESS"}', `${BANK}/?from=${OPERATOR}`);
  post('{"type":"CHANGE_SEATS_SUCCESS"}', 'about:blank');
  post(JSON.stringify(tokens), OPERATOR);
  post('null', OPERATOR);
  expect(onMessageHandler.mock.calls).toEqual([['{"type":"MEAL_CHANGED"}']]);
});

describe('a report', () => {
  const uri = `${OPERATOR}/manage-booking/NWTC42?surname=Whitcombe`;
  // The private values appear here in other forms: the name is percent-encoded and the booking
  // code is in lower case. Both must still be recognised.
  const failure: PageFailure = {
    url: `${OPERATOR}/Nora%20Whitcombe/nwtc42#seat=31`,
    title: uri,
    description: 'net::ERR_FAILED',
  };
  // Sizes are in units of 1024 characters: the token gives 1536 / 1024 = 1.500 and `true` gives 4
  // / 1024 = 0.004. The total, 1.536, fits both headers written as JSON, which takes 1573
  // characters.
  const props = {
    source: { uri, headers: { id_token: 'x'.repeat(1536), _cvntaMobile: 'true' } },
    privateValues: ['NWTC42', 'Nora Whitcombe'],
  };

  test('of a refused page contains the sizes of its headers, and nothing that opens the booking', async () => {
    const { onHttpError } = await open(props);
    onHttpError({ nativeEvent: { ...failure, statusCode: 431 } });

    const [error, tags, extras] = captureError.mock.lastCall ?? [];
    expect(error?.message).toBe('CorvantaWebView HttpError');
    expect(tags).toEqual({ context: 'webview', statusCode: '431' });
    expect(extras).toMatchObject({
      url: `${OPERATOR}/[removed]/[removed]#seat=[removed]`,
      title: `${OPERATOR}/manage-booking/[removed]?surname=[removed]`,
      description: 'net::ERR_FAILED',
      'headers.size': { 't-id': '1.500KB', _cvntaMobile: '0.004KB', total: '1.536KB' },
    });
    // `toMatchObject` ignores additional keys, so this searches the whole report for the private
    // values, in any case.
    expect(JSON.stringify(extras)).not.toMatch(/NWTC42|Whitcombe/i);
  });

  // The same code counts differently by system: -1009 marks a missing network on iOS but not on
  // Android. In the rows without `isNetworkError` the tag must be absent, not false.
  test.each<[string, Partial<PageFailure>, Record<string, string>]>([
    [
      'ios',
      { code: -1009, domain: 'NSURLErrorDomain' },
      { code: '-1009', domain: 'NSURLErrorDomain', isNetworkError: 'true' },
    ],
    [
      'ios',
      { code: -1200, domain: 'NSURLErrorDomain' },
      { code: '-1200', domain: 'NSURLErrorDomain' },
    ],
    [
      'android',
      { code: -2, description: 'net::ERR_NAME_NOT_RESOLVED' },
      { code: '-2', domain: "Android doesn't provide domain", isNetworkError: 'true' },
    ],
    ['android', { code: -1009 }, { code: '-1009', domain: "Android doesn't provide domain" }],
  ])('of %s distinguishes a missing network from a refusal: %j', async (system, details, tags) => {
    useAndroid(system === 'android');
    const { onError } = await open(props);
    onError({ nativeEvent: { ...failure, ...details } });
    expect(captureError).toHaveBeenCalledWith(
      expect.objectContaining({ message: 'CorvantaWebView Error' }),
      { context: 'webview', ...tags },
      expect.not.objectContaining({ 'headers.size': expect.anything() }),
    );
  });
});
