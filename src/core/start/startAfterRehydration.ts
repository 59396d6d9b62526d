import { initialiseTracking } from '@/analytics';
import { initialiseAirship } from '@/analytics/push';
import { fetchMotionSoon } from '@/components/shared/fetchedMotion';
import { setDefaultOptions, listenTo } from '@/core/navigation/navigator';
import { registerScreens, registerScreenVisibilityListener } from '@/core/navigation/registry';
import { NAVIGATOR_STYLE } from '@/core/screens/navigatorStyle';
import { setProfileUrlForABTesting } from '@/core/services/abTesting';
import { probeConnection } from '@/core/services/connectivity';
import { getLaunchDarklyClient } from '@/core/services/featureFlags';
import { followTrackingPermission } from '@/core/services/permissions';
import { generateCid, setAppInstanceIdAndSessionionId, setAppVersion } from '@/core/store/actions';
import { setDefaultStations } from '@/core/store/slices/bookingMagnet/slice';
import type { store as theStore } from '@/core/store/store';
import { getUserAgent } from '@/data/clients';
import { setIdentityUserAgent } from '@/data/identity';
import { downloadAllMenus } from '@/data/menus/thunks';
import { getLocale, setTranslationsLocale } from '@/localisation';
import { atMost } from '@/platform/atMost';
import { untilPainted } from '@/platform/quietMoment';
import { splash } from '@/platform/splash';
import { statusBar } from '@/platform/statusBar';
import { setStationData } from '@/stations';

import { appStarter } from './appStarter';
import { attempt } from './attempt';
import { chooseFirstMarket } from './chooseFirstMarket';
import { offerScreens } from './offerScreens';
import { loadUpcomingDetails, updateBookings } from './updateBookings';

const SHORTEST_SPLASH_MS = 1400;

/**
 * A network that never answers must not keep the traveller from a ticket. The rest of the three
 * seconds goes into drawing the first screen.
 */
export const LONGEST_SPLASH_MS = 2500;

/** For what the first screen should be drawn with, but can do without. */
const LONGEST_LAST_WAIT_MS = 500;

async function waitUntil(time: number): Promise<void> {
  const left = time - Date.now();
  // A timer that has run out still waits for everything that the first screen puts off.
  if (left <= 0) return;
  await new Promise<void>(resolve => {
    setTimeout(resolve, left);
  });
}

async function showFirstRoot(
  store: typeof theStore,
  { earliest, latest }: { earliest: number; latest: number },
): Promise<void> {
  // Drawn behind the splash, the first screen is there the moment the splash goes.
  await attempt('first root', () => appStarter(store, latest));
  await waitUntil(earliest);
  void attempt('splash', splash.hide);
  offerScreens();
}

/** An iPhone's traveller can refuse tracking in its settings at any time. */
export async function followTracking(store: typeof theStore): Promise<void> {
  if (store.getState().launch.GDPRAccepted) await followTrackingPermission();
}

/** Started early, so that the flags are known by the time the first root depends on one. */
async function prepareFeatureFlags(): Promise<void> {
  await attempt('feature flags', getLaunchDarklyClient);
}

type Beginning = {
  /** When the app's code began to run. */
  startedAt: number;
  /** Brings back the bookings that the first screen can do without. */
  restoreRest: () => Promise<void>;
  /** Ends when they are loaded. */
  fonts: Promise<unknown>;
};

/** From the restored store to the first root. */
export async function startAfterRehydration(
  store: typeof theStore,
  { startedAt, restoreRest, fonts }: Beginning,
): Promise<void> {
  const { dispatch } = store;
  const getTimeLeft = () => Math.max(0, startedAt + LONGEST_SPLASH_MS - Date.now());
  // The system can close the window and open it again while the app's code keeps running.
  listenTo(
    'appLaunched',
    () => void showFirstRoot(store, { earliest: 0, latest: LONGEST_SPLASH_MS }),
  );
  registerScreens(store);
  registerScreenVisibilityListener();
  if (store.getState().connectionState.isConnected) void prepareFeatureFlags();
  await attempt('A/B testing', setProfileUrlForABTesting);
  void attempt('connection', () => probeConnection(dispatch));
  void setAppVersion(dispatch);
  await attempt('user agent', async () => setIdentityUserAgent(await getUserAgent()));

  // Read now, since the state may have changed during the wait.
  const { app, launch, locale, pdfs, user } = store.getState();
  const market = locale.locale;
  void attempt('push notifications', initialiseAirship);
  // The phone ends the app for a refusal, and then not even the first screen may be reported.
  const trackingRead = followTracking(store);

  const updated = attempt('bookings', () => updateBookings(store, Boolean(user.account)));
  await atMost(getTimeLeft(), updated);

  if (!app.cid) generateCid(dispatch);
  await attempt('stations', () => {
    dispatch(setStationData(market));
    dispatch(setDefaultStations(market));
  });
  if (!pdfs.onBoardMenu.menuEtags.en?.menu) void dispatch(downloadAllMenus({ lang: 'en' }));
  void attempt('tracking', initialiseTracking);
  void setAppInstanceIdAndSessionionId();
  if (launch.initial || !market) void attempt('market', () => chooseFirstMarket(store));
  else await attempt('language', () => setTranslationsLocale(getLocale(market)));

  setDefaultOptions(NAVIGATOR_STYLE);
  void attempt('status bar', () => statusBar.setStyle('light'));
  // On phones, a text that is drawn before its font has come stays in the system's.
  await atMost(LONGEST_LAST_WAIT_MS, Promise.all([fonts, trackingRead]));
  await showFirstRoot(store, {
    earliest: startedAt + SHORTEST_SPLASH_MS,
    latest: getTimeLeft(),
  });
  // Ten bookings to ask for and to store would hold up the drawing of the first screen.
  void Promise.all([updated, untilPainted().then(restoreRest)]).then(() =>
    loadUpcomingDetails(store),
  );
  fetchMotionSoon();
}
