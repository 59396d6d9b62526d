import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';

import { CorvantaText } from '@/components/shared/CorvantaText';
import * as device from '@/config/device';
import { network } from '@/platform/network';

import { WebView } from '.';

jest.mock('@/config/device', () => ({
  __esModule: true,
  ...jest.requireActual('@/config/device'),
}));
// In tests the package is an empty view. This is what iPhones run.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({}));
jest.mock('react-native-webview', () => ({
  WebView: jest.requireActual('react-native-webview/lib/WebView.ios').default,
}));

const reload = jest.spyOn(Commands, 'reload').mockReturnValue();
const followNetwork = jest.spyOn(network, 'onChange');
const changeNetwork = (isLost = false) => act(() => followNetwork.mock.lastCall?.[0](isLost));

const getPage = () => screen.getByTestId('webview', { includeHiddenElements: true });
const load = () => fireEvent(getPage(), 'loadingFinish', { nativeEvent: {} });
const fail = () =>
  fireEvent(getPage(), 'loadingError', {
    nativeEvent: { domain: 'NSURLErrorDomain', code: -1009, description: 'Offline' },
    persist: () => undefined,
    isDefaultPrevented: () => false,
  });

const readTexts = () => screen.queryAllByText(/./).map(text => text.props.children as string);

beforeEach(() => {
  reload.mockClear();
  render(
    <WebView
      testID="webview"
      source={{ uri: 'https://www.corvanta.example' }}
      cacheEnabled={false}
      incognito={false}
      enableApplePay={false}
      renderLoading={() => <></>}
      renderFailure={() => <CorvantaText>No connection to Corvanta</CorvantaText>}
      onMessage={jest.fn()}
      onError={jest.fn()}
      onHttpError={jest.fn()}
    />,
  );
});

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

test.each([
  ['an iPhone shows the page before it again, and sends no form twice', true, [], 0],
  ['an Android phone asks for it again', false, ['No connection to Corvanta'], 1],
])('if a later page can’t be loaded, %s', (_, isIOS, texts, reloads) => {
  jest.replaceProperty(device, 'isIOS', isIOS);
  load();
  fail();
  changeNetwork(true);
  expect(readTexts()).toEqual(['No connection to Corvanta']);
  changeNetwork();
  expect(readTexts()).toEqual(texts);
  expect(reload).toHaveBeenCalledTimes(reloads);
});
