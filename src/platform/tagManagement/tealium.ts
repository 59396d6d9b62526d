/*
 * Passes tag management on to Tealium. The callback of `start` sets `hasStarted`, which
 * `getVisitorId` checks before it asks the service. Views and events don't check it, and their
 * failures are logged instead of reaching the caller.
 */
import Tealium from 'tealium-react-native';
import {
  Collectors,
  Dispatchers,
  LogLevel,
  TealiumEnvironment,
  TealiumEvent,
  TealiumView,
} from 'tealium-react-native/common';

import { unwatched } from '../unwatched';
import type { TagManagement } from './contract';

/** Before the service has started, iPhones don't answer any question. */
let hasStarted = false;

export const tealiumTags: TagManagement = {
  start: ({ account, profile, isProduction }) =>
    new Promise(resolve =>
      Tealium.initialize(
        {
          account,
          profile,
          environment: isProduction ? TealiumEnvironment.prod : TealiumEnvironment.dev,
          loglevel: isProduction ? LogLevel.prod : LogLevel.dev,
          dispatchers: [Dispatchers.RemoteCommands, Dispatchers.TagManagement],
          collectors: [
            Collectors.AppData,
            Collectors.DeviceData,
            Collectors.Lifecycle,
            Collectors.Connectivity,
          ],
          deepLinkTrackingEnabled: true,
          lifecycleAutotrackingEnabled: true,
          useRemoteLibrarySettings: true,
          visitorServiceEnabled: true,
        },
        (started: boolean) => {
          // Set before resolving, so that whoever awaited `start` can ask for the visitor id at
          // once.
          hasStarted = started;
          resolve(started);
        },
      ),
    ),
  // The flag is read on each call, so an empty id from before the start isn't final.
  getVisitorId: async () =>
    hasStarted ? new Promise<string>(resolve => Tealium.getVisitorId(resolve)) : '',
  // The view is built inside the callback, so that an error from its constructor is caught too.
  trackView: (name, dataLayer) => unwatched(() => Tealium.track(new TealiumView(name, dataLayer))),
  trackEvent: (name, dataLayer) =>
    unwatched(() => Tealium.track(new TealiumEvent(name, dataLayer))),
};
