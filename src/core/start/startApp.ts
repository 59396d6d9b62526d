/*
 * Counts the launch, shows the tabs and then picks one follow-up from the stored state. The
 * invitation to sign in goes first, and only when it isn't due is the notification question
 * considered. That question may also end without a sheet, if it was asked before or isn't needed.
 */
import { ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT } from '@/config/device';
import { EnableNotificationsScreen, LoginSplashScreen } from '@/core/navigation/names';
import { setRoot, showModal } from '@/core/navigation/navigator';
import { getTabs } from '@/core/navigation/tabs';
import { incrementLaunchCount } from '@/core/store/slices/loginSplash/slice';
import { notificationTryPermissions } from '@/core/store/slices/permissions/slice';
import type { store as theStore } from '@/core/store/store';

/** Guests are invited to sign in once, at their second launch. */
const LOGIN_SPLASH_LAUNCH = 2;

function showLoginSplash(): void {
  void showModal({ name: LoginSplashScreen }, { presentation: 'pageSheet' });
}

function showNotificationSplash(store: typeof theStore): void {
  const {
    notificationPermissionEnabled,
    notificationNeverAskAgain,
    notificationAttemptedPermissionDialog,
  } = store.getState().permissions;
  // One attempt is enough: once it is stored, neither branch below runs at later launches.
  if (notificationAttemptedPermissionDialog) return;

  if (ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT) {
    store.dispatch(notificationTryPermissions());
  } else if (!notificationPermissionEnabled && !notificationNeverAskAgain) {
    void showModal({ name: EnableNotificationsScreen }, { presentation: 'pageSheet' });
  }
}

/** Shows the tabs, and at most one question above them. */
export function startApp(store: typeof theStore): void {
  store.dispatch(incrementLaunchCount());
  void setRoot(getTabs());

  // Read after the count was raised, so the comparison sees the current launch and not the
  // previous one.
  const { loginSplash, user } = store.getState();
  if (loginSplash.numberOfLaunches === LOGIN_SPLASH_LAUNCH && !user.account) showLoginSplash();
  else showNotificationSplash(store);
}
