import type { Middleware } from '@reduxjs/toolkit';

import { push } from '@/platform/push';

import { storeJourneyAlerts, storeOffers } from '../slices/app/actions';

/** Tells the push service which of alerts and offers the traveller wants. */
export const permissionsMiddleware: Middleware = () => next => action => {
  if (storeJourneyAlerts.match(action)) {
    push.setChannelAttributes({ NOTIFICATION_JOURNEY_ALERTS: action.payload });
  }
  if (storeOffers.match(action)) {
    push.setChannelAttributes({ NOTIFICATION_OFFERS: action.payload });
  }
  return next(action);
};
