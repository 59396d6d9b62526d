import type { Middleware } from '@reduxjs/toolkit';

import { push } from '@/platform/push';

import { notificationTryPermissions } from '../slices/permissions/slice';

/** May open the system's question about notifications, which a reducer can't do. */
export const notificationRequestMiddleware: Middleware = () => next => action => {
  const result = next(action);
  if (notificationTryPermissions.match(action)) push.setUserNotificationsEnabled(true);
  return result;
};
