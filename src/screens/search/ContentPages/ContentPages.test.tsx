/*
 * Opens content screens on a simulated phone and inspects the props that reach its web view:
 * address, consent, headers and user agent. The last test makes the web view fail, to check what
 * is reported about it.
 */
import { screen, waitFor } from '@testing-library/react-native';

import type { ScreenName } from '@/core/navigation/names';
import { toUncheckedScreen } from '@/core/navigation/navigator';
import { setLocale } from '@/core/store/actions/setLocale';
import {
  storeAnalyticsFlag,
  storeAppVersion,
  storeCid,
  storeSessionId,
} from '@/core/store/slices/app/actions';
import type { MarketCode } from '@/localisation';
import * as webView from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/contract';

import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

// Recognisable values, looked for later in the `_cvntaCID` header, the page's query and the user
// agent.
beforeEach(() => {
  phone.store.dispatch(storeCid('MOB-1'));
  phone.store.dispatch(storeSessionId('session'));
  phone.store.dispatch(storeAppVersion('10.0.0'));
});

/** The props that the screen passes to the phone's web view. */
async function open(name: ScreenName, market: MarketCode): Promise<WebViewProps> {
  // Set before the screen is shown, because market and language decide the address.
  phone.store.dispatch(setLocale(market));
  await phone.show({ stack: [toUncheckedScreen({ name })] });
  return (await screen.findByTestId('webview')).props as WebViewProps;
}

const SITE = 'https://www.corvanta.example';
/**
 * The session goes to the page together with consent. A page that isn't counted is told
 * `consent=false`.
 */
const COUNTED = 'consent=true&user_joined_session_id=session';
const NOT_COUNTED = 'consent=false';

// The paths of most pages differ by language, while travel news keeps its English path after the
// market, also in `de-de`.
test.each<[ScreenName, MarketCode, address: string, consent: string]>([
  ['LiveTrainTimesScreen', 'be-fr', `${SITE}/be-fr/voyage/horaires`, COUNTED],
  ['TravelNewsScreen', 'de-de', `${SITE}/de-de/travel-info/travel-updates`, NOT_COUNTED],
  ['CookiePolicyScreen', 'de-de', `${SITE}/de-de/cookies-personenbezogene-daten`, COUNTED],
  ['PrivacyPolicyScreen', 'de-de', `${SITE}/de-de/datenschutzpolitik`, COUNTED],
  ['VerdelScreen', 'nl-nl', `${SITE}/nl-nl/over-corvanta/corvanta-verdel-gaan-samen`, COUNTED],
])(
  '%s in %s opens the operator’s page and identifies the traveller',
  async (name, market, page, consent) => {
    const { source } = await open(name, market);
    expect(source.uri).toContain(`${page}?`);
    expect(source.uri).toContain(consent);
    expect(source.headers).toMatchObject({ _cvntaCID: 'MOB-1' });
  },
);

test.each<[ScreenName, address: string, consent: string]>([
  [
    'TessarineMagazineScreen',
    'https://magazine.corvanta.example/issues/winter-2023/tessarine?app_webview=true',
    NOT_COUNTED,
  ],
  [
    'LuggageScreen',
    'https://luggage.example.com/?utm_source=mobile&utm_medium=widget&utm_campaign=row&app_webview=true',
    COUNTED,
  ],
])('%s belongs to another company, which gets no headers', async (name, page, consent) => {
  const { source, applicationNameForUserAgent } = await open(name, 'rw-en');
  expect(source.uri).toContain(page);
  expect(source.uri).toContain(consent);
  // Sending the operator's headers would hand the traveller's identifier to the other company.
  expect(source.headers ?? {}).toEqual({});
  expect(applicationNameForUserAgent).toBe('App version/10.0.0');
});

test.each<ScreenName>(['BPAScreen', 'LFFScreen', 'LuggageScreen', 'VerdelScreen'])(
  '%s reports only with consent that it can’t be drawn, and gives its name',
  async name => {
    // React prints errors thrown while rendering, which would fill the test output.
    jest.spyOn(console, 'error').mockReturnValue();
    // Throws while rendering, which is what an error boundary catches.
    jest.spyOn(webView, 'WebView').mockImplementation(() => {
      throw new Error('no web view');
    });
    const crash = async (hasConsent: boolean) => {
      phone.store.dispatch(storeAnalyticsFlag(hasConsent));
      // `BPAScreen` needs the address to get as far as the web view. Without it, it shows its own
      // error view and nothing crashes.
      await phone.show({ stack: [toUncheckedScreen({ name, passProps: { vireoUri: SITE } })] });
      await screen.findByText('Sorry, please close and then open the app again');
      screen.unmount();
    };
    // The crash without consent comes first. One report in the end, after two crashes, means that
    // the first sent none.
    await crash(false);
    await crash(true);
    jest.restoreAllMocks();

    await waitFor(async () => {
      const records = await phone.server.getRecords();
      // The crash service also records its own start, which is no report.
      const reports = records.filter(
        ({ service, name: report }) => service === 'crashReports' && report !== 'start',
      );
      expect(reports).toEqual([
        expect.objectContaining({ name: expect.stringContaining(`screen=${name},`) }),
      ]);
    });
  },
);
