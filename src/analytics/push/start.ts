import { ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT, isIOS } from '@/config/device';
import { AIRSHIP_CONFIG } from '@/config/services';
import { setLocationAndNotificationsPermissions } from '@/core/services/permissions';
import { getState } from '@/core/store/access';
import { push } from '@/platform/push';

import { isProduction } from '../tracking/environment';
import { setPushLanguage } from './language';

/** The traveller changed the phone's notifications, in a dialog or in the phone's settings. */
function followPermission(): void {
  const { permissions, loginSplash, app } = getState();
  if (permissions.notificationAttemptedPermissionDialog || ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT) {
    void setLocationAndNotificationsPermissions();
  } else if (loginSplash.numberOfLaunches === 0) {
    // Nobody has touched a switch yet, so nothing else would tell the service how they stand.
    push.setChannelAttributes({
      NOTIFICATION_JOURNEY_ALERTS: app.notificationsEnabled.journeyAlerts,
      NOTIFICATION_OFFERS: app.notificationsEnabled.offers,
    });
  }
}

/**
 * The service remembers whom it knew this phone by. Who is signed in is read when it answers:
 * meanwhile somebody else may be, and must not get the other's alerts.
 */
async function alignNamedUser(): Promise<void> {
  const namedUser = await push.getNamedUserId();
  const customerId = getState().user.account?.customerId;
  if (customerId && customerId !== namedUser) push.identify(customerId);
  if (!customerId && namedUser) push.reset();
}

/** Once at each start of the app; what the service does with it is not waited for. */
export function initialiseAirship(): void {
  push.onNotificationStatusChanged(followPermission);
  push.start({
    appKey: AIRSHIP_CONFIG.APP_KEY,
    appSecret: AIRSHIP_CONFIG.SECRET,
    isProduction: isProduction(),
  });
  alignNamedUser().catch(() => undefined);
  setPushLanguage(getState().locale.locale);
  if (isIOS) push.setAutobadgeEnabled(true);
}
