import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { dispatch, getState } from '@/core/store/access';

import { storeJourneyAlerts, storeOffers } from './actions';

/** Sends the event when the action is created, so dispatch the action right away. */
export function setJourneyAlertsFlag(enabled: boolean) {
  void sendDataLayer({
    event: enabled
      ? ANALYTICS_EVENT.ENABLE_NOTIFICATION_JOURNEY_ALERTS
      : ANALYTICS_EVENT.DISABLE_NOTIFICATION_JOURNEY_ALERTS,
  });
  return storeJourneyAlerts(enabled);
}

export function setOffersAndDealsAlertsFlag(enabled: boolean) {
  void sendDataLayer({
    event: enabled
      ? ANALYTICS_EVENT.ENABLE_NOTIFICATION_OFFERS
      : ANALYTICS_EVENT.DISABLE_NOTIFICATION_OFFERS,
  });
  return storeOffers(enabled);
}

/** Sets both options to the system's permission, journey alerts first. */
export function resetAppNotificationOptions(enabled: boolean): void {
  const { journeyAlerts, offers } = getState().app.notificationsEnabled;
  if (journeyAlerts !== enabled) dispatch(setJourneyAlertsFlag(enabled));
  if (offers !== enabled) dispatch(setOffersAndDealsAlertsFlag(enabled));
}
