import Tealium from 'tealium-react-native';
import {
  Collectors,
  Dispatchers,
  LogLevel,
  TealiumEnvironment,
  TealiumEvent,
  TealiumView,
} from 'tealium-react-native/common';

import type { TagManagement } from './contract';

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
        resolve,
      ),
    ),
  getVisitorId: () => new Promise(resolve => Tealium.getVisitorId(resolve)),
  trackView: (name, dataLayer) => Tealium.track(new TealiumView(name, dataLayer)),
  trackEvent: (name, dataLayer) => Tealium.track(new TealiumEvent(name, dataLayer)),
};
