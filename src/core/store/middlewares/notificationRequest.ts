import type { Middleware } from '@reduxjs/toolkit';

import { push } from '@/platform/push';

import { notificationTryPermissions } from '../slices/permissions/slice';

/** May show the system's question about notifications. A reducer can't ask, so this does. */
export const notificationRequestMiddleware: Middleware = () => next => action => {
  const result = next(action);
  if (notificationTryPermissions.match(action)) push.setUserNotificationsEnabled(true);
  return result;
};
