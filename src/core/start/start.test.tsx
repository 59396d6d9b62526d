/*
 * Plays starts of the app on a simulated phone. Root is mounted before each test; the test then
 * prepares the store, the server or the platform's answers, runs startAfterRehydration through the
 * start helper, and reads from phone.shown which screens came up and in what order. Two tests skip
 * the start and call updateBookings or shouldShowWhatsNew directly.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import {
  CookiePolicyScreen,
  DashboardScreen,
  EnableNotificationsScreen,
  GDPRSplashScreen,
  LoginScreen,
  LoginSplashScreen,
  WhatsNewScreen,
} from '@/core/navigation/names';
import { isVisible, listenTo, pop, push } from '@/core/navigation/navigator';
import type * as navigator from '@/core/navigation/navigator';
import { initialLoad, setGDPRAccepted, setWhatsNewViewed } from '@/core/store/slices/launch/slice';
import { updateLocaleState } from '@/core/store/slices/locale/slice';
import { incrementLaunchCount } from '@/core/store/slices/loginSplash/slice';
import { addManualBooking } from '@/data/bookings/slice';
import { logIn, logout } from '@/data/identity';
import type { MarketCode } from '@/localisation';
import { analytics } from '@/platform/analytics';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { splash } from '@/platform/splash';
import { sampleManualBooking } from '@/screens/settings/RebrandScreen/samples/sampleManualBooking';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { aPhone } from '../../../tests/aPhone';
import { Root } from './Root';
import { shouldShowWhatsNew } from './shouldShowWhatsNew';
import { startAfterRehydration } from './startAfterRehydration';
import { updateBookings } from './updateBookings';

// The navigator keeps its real behaviour. Only listenTo is wrapped, so that its recorded results
// give afterEach the functions that end the listening.
jest.mock('@/core/navigation/navigator', () => {
  const actual = jest.requireActual<typeof navigator>('@/core/navigation/navigator');
  return { ...actual, listenTo: jest.fn(actual.listenTo) };
});

const phone = aPhone();

beforeEach(() => {
  jest.spyOn(splash, 'hide').mockImplementation();
  render(<Root />);
});
afterEach(() => {
  // A start follows the navigator for as long as the app runs, which here is one test.
  for (const { value: stopListening } of jest.mocked(listenTo).mock.results) stopListening();
  jest.restoreAllMocks();
});

/**
 * Begins where the stored state has already been read: nothing is left to restore, and the
 * splash's time counts from now. Fonts are ready at once unless a test passes its own promise.
 */
const start = (fonts: Promise<unknown> = Promise.resolve()) =>
  act(() =>
    startAfterRehydration(phone.store, {
      startedAt: Date.now(),
      restoreRest: async () => {},
      fonts,
    }),
  );

const getNames = () => phone.shown.map(({ componentName }) => componentName);

test('whatever fails on the way, a new traveller is asked for consent, in the market for the rest of the world', async () => {
  jest.spyOn(device, 'getRegion').mockRejectedValue(new Error('no region'));
  jest.spyOn(device, 'getAppVersion').mockRejectedValue(new Error('no version'));
  jest.spyOn(splash, 'hide').mockImplementation(() => {
    throw new Error('no splash');
  });
  await start();

  await waitFor(() => expect(getNames()).toEqual([GDPRSplashScreen]));
  const { launch, locale, loginSplash } = phone.store.getState();
  expect(locale.locale).toBe('rw-en');
  expect(launch.initial).toBe(false);
  // A start that ends at the consent question doesn't count as a launch.
  expect(loginSplash.numberOfLaunches).toBe(0);
  const events = (await phone.server.getRecords()).map(({ name }) => name);
  // The launch event carries the phone's region, so without one it isn't sent.
  expect(events).not.toContain('launch');
});

test('the first screen is drawn with its fonts', async () => {
  let shownBefore: unknown;
  // Notes what is on show at the moment the fonts arrive, 400 ms into the start. An empty list
  // means that the start waited for them.
  const fonts = new Promise(resolve => setTimeout(resolve, 400)).then(() => {
    shownBefore = getNames();
  });
  await start(fonts);
  expect(shownBefore).toEqual([]);
});

test('the first screen shows even if neither the network nor the fonts ever answer', async () => {
  await logIn({ email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD });
  // Requests are held and the fonts' promise never settles, so only the start's own time limits
  // can bring up the first screen.
  await phone.server.change({ faults: [{ kind: 'hold' }] });
  await start(new Promise(() => undefined));
  await waitFor(() => expect(getNames()).toEqual([GDPRSplashScreen]));
  await phone.server.letGo();
  logout();
});

test('a new window is filled, even if the phone closes the old one only then', async () => {
  await start();
  // Taken before the second render, after which screen refers to the new window.
  const closeOldWindow = screen.unmount;
  render(<Root />);
  closeOldWindow();
  await act(async () => fireEvent.press(await screen.findByRole('button', { name: 'OK' })));
  const inOldWindow = [GDPRSplashScreen];
  const inNewWindow = [GDPRSplashScreen, DashboardScreen, EnableNotificationsScreen];
  // The list keeps what the old window showed, so the consent splash is in it twice.
  await waitFor(() => expect(getNames()).toEqual([...inOldWindow, ...inNewWindow]));
});

test('the design gallery’s booking goes if the app ended while it was open', async () => {
  phone.store.dispatch(addManualBooking(sampleManualBooking));
  // Differs from the sample in its pnr alone, so the clean-up has to go by that.
  phone.store.dispatch(addManualBooking({ ...sampleManualBooking, pnr: 'OTHERS' }));
  await updateBookings(phone.store, false);
  const { upcoming, past } = phone.store.getState().bookingsVireo;
  // Both lists are merged, so the result doesn't depend on whether the sample's date has passed.
  expect(Object.keys({ ...upcoming.bookings, ...past.bookings })).toEqual(['OTHERS']);
});

test('a phone that has lost its market gets one again', async () => {
  // The first start is marked as over, so the region must be asked for because the market is
  // missing.
  phone.store.dispatch(initialLoad(false));
  phone.store.dispatch(updateLocaleState('' as MarketCode));
  jest.spyOn(device, 'getRegion').mockResolvedValue('FR');
  await start();
  await waitFor(() => expect(phone.store.getState().locale.locale).toBe('fr-fr'));
});

describe('who has agreed before', () => {
  // Consent and news read in 10.0.0 take appStarter past both of its splash screens, straight to
  // startApp.
  beforeEach(() => {
    phone.store.dispatch(setGDPRAccepted(true));
    phone.store.dispatch(setWhatsNewViewed('10.0.0'));
  });

  test.each([
    { launches: 'first', earlier: 0, sheet: EnableNotificationsScreen },
    { launches: 'second', earlier: 1, sheet: LoginSplashScreen },
    { launches: 'third', earlier: 2, sheet: EnableNotificationsScreen },
  ])('meets one question at the $launches launch', async ({ earlier, sheet }) => {
    // Earlier launches are only counted, not played: with earlier at 1, the start below is the
    // second launch and brings the invitation to sign in.
    for (let launch = 0; launch < earlier; launch += 1)
      phone.store.dispatch(incrementLaunchCount());
    await start();
    await waitFor(() => expect(getNames()).toEqual([DashboardScreen, sheet]));
  });

  test('opens one form with two quick presses in the invitation to sign in, also above a notification’s screen', async () => {
    phone.store.dispatch(incrementLaunchCount());
    await start();
    await waitFor(() => expect(getNames()).toContain(LoginSplashScreen));
    // Goes onto the dashboard's stack while the invitation is open, as a tapped notification would
    // do.
    await act(() => push(DashboardScreen, { name: CookiePolicyScreen, id: 'notified' }));
    const login = screen.getByRole('button', { name: 'Log in' });
    // Both presses share one act, so the second comes before the first has had time to change the
    // screen.
    await act(async () => [1, 2].forEach(() => fireEvent.press(login)));
    await waitFor(() => expect(getNames()).toContain(LoginScreen));
    // Closes a single form. If the presses had opened two, the other would still cover the
    // notification's screen.
    await act(() => pop(phone.shown.at(-1)?.componentId ?? ''));
    expect(isVisible('notified')).toBe(true);
  });

  test('and has refused tracking in the phone’s settings since, is no longer tracked', async () => {
    jest.spyOn(permissions, 'getTrackingStatus').mockResolvedValue('denied');
    const report = jest.spyOn(analytics, 'logScreenView');
    await start();
    await waitFor(() => expect(getNames()).toContain(DashboardScreen));
    // The dashboard has shown by now, so there was a screen view to report.
    expect(report).not.toHaveBeenCalled();
  });

  test('but knows an older version only, is told what is new', async () => {
    phone.store.dispatch(setWhatsNewViewed('9.10.0'));
    await start();
    await waitFor(() => expect(getNames()).toEqual([WhatsNewScreen]));
  });
});

// As text, '9.10.0' would sort after '10.0.0', so the rows need a comparison by number. '10.0'
// equals the release since its missing number counts as 0, while the hyphen alone makes
// '10.0.0-beta.2' older.
test.each([
  [null, true],
  ['', true],
  ['9.10.0', true],
  ['9.10', true],
  ['10.0.0-beta.2', true],
  ['10.0', false],
  ['10.0.0', false],
  ['10.0.1', false],
  ['11', false],
])('whoever last read what was new in %s is told again: %s', (viewed, isTold) => {
  expect(shouldShowWhatsNew(viewed)).toBe(isTold);
});
