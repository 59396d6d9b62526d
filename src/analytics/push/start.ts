import { ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT, isIOS } from '@/config/device';
import { AIRSHIP_CONFIG } from '@/config/services';
import { onReturnToApp } from '@/core/services/onReturn';
import {
  noticeNotificationPermission,
  setLocationAndNotificationsPermissions,
} from '@/core/services/permissions';
import { getState, untilRead } from '@/core/store/access';
import { push } from '@/platform/push';

import { isProduction } from '../tracking/environment';
import { setPushLanguage } from './language';

/** Tells the service whether the phone allows notifications, and which ones the traveller wants. */
async function describeAlerts(): Promise<void> {
  // Before that, every start looks like the first one, and both switches as if they were off.
  await Promise.all([untilRead('permissions'), untilRead('loginSplash'), untilRead('app')]);
  const hasAsked = getState().permissions.notificationAttemptedPermissionDialog;
  if (hasAsked || ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT) {
    await setLocationAndNotificationsPermissions();
    return;
  }
  await noticeNotificationPermission();
  const { loginSplash, app } = getState();
  if (loginSplash.numberOfLaunches === 0) {
    // Nobody has used a switch yet, so the service has to be told their initial state.
    push.setChannelAttributes({
      NOTIFICATION_JOURNEY_ALERTS: app.notificationsEnabled.journeyAlerts,
      NOTIFICATION_OFFERS: app.notificationsEnabled.offers,
    });
  }
}

/** Called when the phone's notifications are switched on or off, in a dialog or in its settings. */
const followPermission = () => void describeAlerts();

/**
 * The service remembers the customer of the last session. Who is signed in is read when it
 * responds, since that may have changed meanwhile, and nobody should get somebody else's alerts.
 */
async function alignNamedUser(): Promise<void> {
  const namedUser = await push.getNamedUserId();
  const customerId = getState().user.account?.customerId;
  if (customerId && customerId !== namedUser) push.identify(customerId);
  if (!customerId && namedUser) push.reset();
}

/** Tells the service whose phone this is, and the language of the market. */
export function describeTraveller(): void {
  alignNamedUser().catch(() => undefined);
  setPushLanguage(getState().locale.locale);
}

/** The service counts what has come on the app's icon. Whoever opens the app has seen it. */
function followBadge(): void {
  const clear = () => push.setBadgeNumber(0);
  push.setAutobadgeEnabled(true);
  clear();
  onReturnToApp(clear);
}

/** Runs at each start of the app, without waiting for the service. */
export function initialiseAirship(): void {
  push.onNotificationStatusChanged(followPermission);
  push.start({
    appKey: AIRSHIP_CONFIG.APP_KEY,
    appSecret: AIRSHIP_CONFIG.SECRET,
    isProduction: isProduction(),
  });
  followPermission();
  describeTraveller();
  if (isIOS) followBadge();
}
