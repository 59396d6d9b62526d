import Airship, { EventType, Feature, iOS } from '@ua/react-native-airship';

import { isIOS } from '@/config/device';

import { unwatched } from '../unwatched';
import type { Push } from './contract';
import { onDeepLink, openPushLink } from './links';

/** Without these an iPhone shows nothing that arrives while the app is open. */
const { Banner, List, Sound } = iOS.ForegroundPresentationOption;

export const airshipPush: Push = {
  start: ({ appKey, appSecret, isProduction }) =>
    unwatched(async () => {
      // For the whole run, since the service drops links as soon as its only listener is gone.
      Airship.addListener(EventType.DeepLink, ({ deepLink }) => openPushLink(deepLink));
      await Airship.takeOff({
        default: { appKey, appSecret, logLevel: isProduction ? 'none' : 'verbose' },
        site: 'eu',
        // Messages may open every address, but only the service's own pages may call its scripts.
        urlAllowListScopeOpenUrl: ['*'],
        inProduction: isProduction,
        isChannelCaptureEnabled: true,
        // Added to the Android project next to the app's own icon.
        android: { notificationConfig: { icon: 'notification_icon', accentColor: '#FF00286A' } },
        enabledFeatures: [
          Feature.Analytics,
          Feature.InAppAutomation,
          Feature.Push,
          Feature.TagsAndAttributes,
          Feature.MessageCenter,
          Feature.Contacts,
        ],
      });
      if (isIOS) await Airship.push.iOS.setForegroundPresentationOptions([Banner, List, Sound]);
    }),
  getNamedUserId: async () => (await Airship.contact.getNamedUserId()) ?? null,
  identify: namedUser => unwatched(() => Airship.contact.identify(namedUser)),
  reset: () => unwatched(() => Airship.contact.reset()),
  setLocale: locale => unwatched(() => Airship.locale.setLocaleOverride(locale)),
  setAutobadgeEnabled: enabled => unwatched(() => Airship.push.iOS.setAutobadgeEnabled(enabled)),
  setBadgeNumber: number => unwatched(() => Airship.push.iOS.setBadgeNumber(number)),
  setUserNotificationsEnabled: enabled =>
    unwatched(() => Airship.push.setUserNotificationsEnabled(enabled)),
  setChannelAttributes: attributes =>
    unwatched(() => {
      const edit = Airship.channel.editAttributes();
      for (const [name, value] of Object.entries(attributes)) edit.setAttribute(name, value);
      return edit.apply();
    }),
  associateIdentifier: (name, value) =>
    unwatched(() => Airship.analytics.associateIdentifier(name, value)),
  onNotificationStatusChanged: listener => {
    const subscription = Airship.addListener(
      EventType.PushNotificationStatusChangedStatus,
      listener,
    );
    return () => subscription.remove();
  },
  onDeepLink,
};
