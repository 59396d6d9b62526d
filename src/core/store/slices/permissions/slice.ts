/*
 * Merges the flags of two permissions into one flat state. A payload replaces its own group of
 * flags and leaves the other group and the record of the attempted dialog as they are.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { initialPermissions } from './state';
import type { LocationPermission, NotificationPermission } from './state';

const permissionsSlice = createSlice({
  name: 'permissions',
  initialState: initialPermissions,
  reducers: {
    // The payload's type requires all three location flags, so none is left over from an earlier
    // answer.
    setLocationPermission: (state, { payload }: PayloadAction<LocationPermission>) => ({
      ...state,
      ...payload,
    }),
    setNotificationPermission: (state, { payload }: PayloadAction<NotificationPermission>) => ({
      ...state,
      ...payload,
    }),
    /** Also asks the system: see `notificationRequestMiddleware`. */
    notificationTryPermissions(state) {
      state.notificationAttemptedPermissionDialog = true;
    },
  },
});

export const { notificationTryPermissions, setLocationPermission, setNotificationPermission } =
  permissionsSlice.actions;

export default permissionsSlice.reducer;
