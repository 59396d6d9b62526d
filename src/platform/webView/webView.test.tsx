/*
 * Drives the phone's `WebView` through the events that the native view would send, and observes
 * what it shows, reloads or opens. The package's iPhone component runs for real on top of mocked
 * native commands, so events pass through its own handlers first. Before each test `beforeEach`
 * renders a fresh view as on an iPhone; tests about Android then change only `isIOS` or the fields
 * of an event. The network and back button are reached through the listeners that the view
 * registered last.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';

import { CorvantaText } from '@/components/shared/CorvantaText';
import * as device from '@/config/device';
import { links } from '@/platform/links';
import { network } from '@/platform/network';

import { WebView } from '.';

// A plain copy of the module, so that `jest.replaceProperty` can change `isIOS` for a test.
jest.mock('@/config/device', () => ({
  __esModule: true,
  ...jest.requireActual('@/config/device'),
}));
// In tests the package is an empty view. This is what iPhones run.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  shouldStartLoadWithLockIdentifier: () => undefined,
}));
jest.mock('react-native-webview', () => ({
  WebView: jest.requireActual('react-native-webview/lib/WebView.ios').default,
}));

/**
 * The spy keeps the command from the native side, so a reload never finishes by itself: a test has
 * to send `load` or `fail` afterwards.
 */
const reload = jest.spyOn(Commands, 'reload').mockReturnValue();
const listen = jest.spyOn(BackHandler, 'addEventListener');
const followNetwork = jest.spyOn(network, 'onChange');
/**
 * Calls the newest listener directly. Without an argument it reports that the network is there.
 */
const changeNetwork = (isLost = false) => act(() => followNetwork.mock.lastCall?.[0](isLost));

/**
 * A failed page is hidden from screen readers, and ordinary queries skip it. Events must still
 * reach it.
 */
const getPage = () => screen.getByTestId('webview', { includeHiddenElements: true });
const load = () => fireEvent(getPage(), 'loadingFinish', { nativeEvent: {} });
const fail = () =>
  fireEvent(getPage(), 'loadingError', {
    nativeEvent: { domain: 'NSURLErrorDomain', code: -1009, description: 'Offline' },
    persist: () => undefined,
    isDefaultPrevented: () => false,
  });

/**
 * Matches every text that isn't empty, so an empty list means that the page is uncovered.
 */
const readTexts = () => screen.queryAllByText(/./).map(text => text.props.children as string);

const onShouldStartLoadWithRequest = jest.fn(() => true);

beforeEach(() => {
  // Comes before `render`, but a test may replace it again later, because the view reads `isIOS`
  // at the time of each event.
  jest.replaceProperty(device, 'isIOS', true);
  reload.mockClear();
  render(
    <WebView
      testID="webview"
      source={{ uri: 'https://www.corvanta.example' }}
      cacheEnabled={false}
      incognito={false}
      enableApplePay={false}
      renderLoading={() => <></>}
      Failure={({ onRetry }) => (
        <CorvantaText onPress={onRetry}>No connection to Corvanta</CorvantaText>
      )}
      takesBackButton
      onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
      onMessage={jest.fn()}
      onError={jest.fn()}
      onHttpError={jest.fn()}
    />,
  );
});

// Two rounds show that a second failure keeps the cover and still allows another attempt. After
// `load` a change of network must leave the count at 2.
test('a page that can’t be loaded is covered, and asked for again until it loads', () => {
  for (const attempts of [1, 2]) {
    fail();
    expect(readTexts()).toEqual(['No connection to Corvanta']);
    expect(screen.queryByTestId('webview')).toBeNull();
    changeNetwork();
    expect(reload).toHaveBeenCalledTimes(attempts);
  }
  load();
  expect(readTexts()).toEqual([]);
  changeNetwork();
  expect(reload).toHaveBeenCalledTimes(2);
});

// Both have loaded a page before. The iPhone then only removes the cover, with 0 reloads; Android
// reloads once and stays covered, since no `load` follows here.
test.each([
  ['an iPhone shows the page before it again, and sends no form twice', true, [], 0],
  ['an Android phone asks for it again', false, ['No connection to Corvanta'], 1],
])('if a later page can’t be loaded, %s', (_, isIOS, texts, reloads) => {
  jest.replaceProperty(device, 'isIOS', isIOS);
  load();
  fail();
  // The loss is reported after the failure and must not start an attempt.
  changeNetwork(true);
  expect(readTexts()).toEqual(['No connection to Corvanta']);
  changeNetwork();
  expect(readTexts()).toEqual(texts);
  expect(reload).toHaveBeenCalledTimes(reloads);
});

test('a weak signal recovers without a change of network, so the traveller can try again', () => {
  fail();
  fireEvent.press(screen.getByText('No connection to Corvanta'));
  expect(reload).toHaveBeenCalledTimes(1);
});

test('a page whose process the phone has ended opens anew from its first address', () => {
  load();
  fail();
  // This changes the key of `Page`, which mounts a new one without the cover and without the
  // memory of an earlier load.
  fireEvent(getPage(), 'contentProcessDidTerminate', { nativeEvent: {} });
  expect(readTexts()).toEqual([]);
  expect(reload).not.toHaveBeenCalled();
  // An iPhone that still had the old page would only uncover it.
  fail();
  // Had `hasLoaded` survived, this would remove the cover with 0 reloads.
  changeNetwork();
  expect(reload).toHaveBeenCalledTimes(1);
});

test('the back button goes back within the page first', () => {
  const goBack = jest.spyOn(Commands, 'goBack').mockReturnValue();
  // Returns what the handler answers to the system: true means that the page has used the press,
  // false leaves it to the app.
  const pressBack = () => listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 });
  expect(pressBack()).toBe(false);
  fireEvent(getPage(), 'loadingStart', { nativeEvent: { canGoBack: true } });
  expect(pressBack()).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
});

const FRAME = { isTopFrame: false, navigationType: 'other' };
/** Android's event has neither. */
const ANDROID = { isTopFrame: undefined, navigationType: undefined };

function follow(url: string, from: object) {
  const openApp = jest.spyOn(links, 'open').mockResolvedValue();
  // Spying again on `links.open` returns the same mock, so calls from an earlier row would still
  // count.
  openApp.mockClear();
  onShouldStartLoadWithRequest.mockClear();
  // `from` comes last so that it overrides the defaults, also with undefined. `openApp` then
  // treats the missing `isTopFrame` as true.
  const request = { url, isTopFrame: true, navigationType: 'other', lockIdentifier: 1, ...from };
  fireEvent(getPage(), 'shouldStartLoadWithRequest', { nativeEvent: request });
  return openApp;
}

// `about:blank` is refused only in the top frame. An app's address in a frame needs a click, while
// at the top it opens without one.
test.each([
  ['https://bank.example/pay', {}, 'page'],
  ['about:srcdoc', FRAME, 'page'],
  ['about:blank', FRAME, 'page'],
  ['about:blank', {}, 'nothing'],
  ['bank://confirm?id=1', {}, 'app'],
  ['advertisement://install', FRAME, 'nothing'],
  ['bank://confirm?id=1', { ...FRAME, navigationType: 'click' }, 'app'],
  ['tel:+4412345', ANDROID, 'app'],
])('a link to %s from %j opens in the %s', (url, from, place) => {
  const openApp = follow(url, from);
  expect(openApp).toHaveBeenCalledTimes(place === 'app' ? 1 : 0);
  expect(onShouldStartLoadWithRequest).toHaveBeenCalledTimes(place === 'page' ? 1 : 0);
});

// The scheme may stand before or after the package. In the last row only the final `#Intent;` is
// cut off, so `pay#1` keeps its own `#`.
test.each([
  ['intent://pay?id=1#Intent;scheme=bank;package=com.bank;end', 'bank://pay?id=1'],
  ['intent://pay#Intent;package=com.bank;scheme=bank;end;', 'bank://pay'],
  ['intent:pay#1#Intent;scheme=bank;end', 'bank:pay#1'],
])('Android opens the address inside %s', (url, address) => {
  expect(follow(url, ANDROID)).toHaveBeenCalledWith(address);
});
