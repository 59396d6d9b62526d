import { describeTraveller } from '@/analytics/push';
import { loadFonts } from '@/assets/fonts';
import { installFocusRing } from '@/components/shared/focusRing';
import { connectionStateListener } from '@/core/services/connectivity';
import { errorReportInit, startCrashReports } from '@/core/services/crashReporting';
import { onReturn, onReturnToApp } from '@/core/services/onReturn';
import { setLocale } from '@/core/store/actions/setLocale';
import type { SavedState } from '@/core/store/restored';
import { restoreStore, store } from '@/core/store/store';
import { loadNewBookings, refreshOutdatedBookings } from '@/data/bookings/thunks';
import { completeSignOut } from '@/data/customer/logoutUser';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { atMost } from '@/platform/atMost';
import { turnPagesByMouse } from '@/platform/mouse';
import { onlyWindow } from '@/platform/onlyWindow';
import { splash } from '@/platform/splash';
import { openStorage } from '@/platform/storage';

import { attempt } from './attempt';
import { followTracking, LONGEST_SPLASH_MS, startAfterRehydration } from './startAfterRehydration';
import { quietenKnownWarnings } from './warnings';

export { Root } from './Root';

const LONGEST_NOTE_MS = 500;

/** By now the start has chosen a market, and told the push service that nobody is signed in. */
function correctStart({ locale, user }: SavedState): void {
  if (locale?.locale) store.dispatch(setLocale(locale.locale));
  if (locale || user) describeTraveller();
}

/** Trips and points also change outside the app. */
function refreshAccount(): void {
  if (!store.getState().user.account) return;
  store.dispatch(loadNewBookings());
  void refetchCustomer({ onlyWithoutErrors: true });
}

/** Runs once, when the app's code is loaded. */
export async function start(): Promise<void> {
  splash.keep();
  void attempt('crash reports', startCrashReports);
  const startedAt = Date.now();
  // Asked for first, the stored texts arrive while the splash is being drawn.
  const isAlone = onlyWindow.enter();
  openStorage();
  void attempt('known warnings', quietenKnownWarnings);
  void attempt('uncaught errors', errorReportInit);
  void attempt('network changes', () => connectionStateListener(store.dispatch));
  void attempt('changed bookings', () => onReturn(() => store.dispatch(refreshOutdatedBookings())));
  void attempt('changed account', () => onReturnToApp(refreshAccount));
  void attempt('tracking permission', () => onReturnToApp(() => void followTracking(store)));
  void attempt('focus ring', installFocusRing);
  void attempt('mouse', turnPagesByMouse);
  const fonts = attempt('fonts', loadFonts);
  await isAlone;
  const restoreRest = await restoreStore({
    longestWait: LONGEST_SPLASH_MS,
    onReadLate: correctStart,
  });
  // A storage that never answers must not keep the traveller from the first screen.
  await atMost(
    LONGEST_NOTE_MS,
    attempt('sign-out', () => store.dispatch(completeSignOut())),
  );
  await startAfterRehydration(store, { startedAt, restoreRest, fonts });
}
