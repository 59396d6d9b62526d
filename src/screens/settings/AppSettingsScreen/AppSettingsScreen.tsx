import { APP_SETTINGS_SCREEN, useTrackScreenView } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import { ENABLE_REBRAND_SCREEN } from '@/config/development';
import {
  LocationSettingsScreen,
  MarketSelectorScreen,
  NotificationSettingsScreen,
  PrivacyManagerScreen,
  RebrandScreen,
} from '@/core/navigation/names';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { FlagIcon } from '@/core/screens/MarketSelectorScreen/FlagIcon';
import { setLocationAndNotificationsPermissions } from '@/core/services/permissions';
import { useInForeground } from '@/core/services/useInForeground';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

import { locationText, notificationText } from './permissionTexts';

/** The menu of the app's settings. Each row says how things stand. */
export const AppSettingsScreen: ScreenComponent<'AppSettingsScreen'> = () => {
  useTrackScreenView(APP_SETTINGS_SCREEN);
  useInForeground(setLocationAndNotificationsPermissions);
  const { push } = useNavigation();
  const market = useAppSelector(state => state.locale.locale);
  const permissions = useAppSelector(state => state.permissions);
  const { journeyAlerts, offers } = useAppSelector(state => state.app.notificationsEnabled);

  return (
    <Menu
      theme="light"
      data={[
        {
          title: i18n.t('settings.label.countryAndLanguage'),
          subTitle: market && i18n.t(`countries.${market}.name`),
          leftIconComponent: <FlagIcon locale={market} />,
          onPress: () => void push({ name: MarketSelectorScreen }),
        },
        {
          title: i18n.t('settings.label.notifications'),
          subTitle: i18n.t(
            notificationText(permissions.notificationPermissionEnabled, journeyAlerts || offers),
          ),
          leftIcon: 'alarm',
          onPress: () => void push({ name: NotificationSettingsScreen }),
        },
        {
          title: i18n.t('settings.label.location'),
          subTitle: i18n.t(locationText(permissions)),
          leftIcon: 'locationFilled',
          onPress: () => void push({ name: LocationSettingsScreen }),
        },
        {
          title: i18n.t('privacyManagerScreen.label.screenTitle'),
          leftIcon: 'privacyFilled',
          onPress: () => void push({ name: PrivacyManagerScreen }),
        },
        ...(ENABLE_REBRAND_SCREEN
          ? [
              {
                title: i18n.t('settings.label.rebrand'),
                onPress: () => void push({ name: RebrandScreen }),
              },
            ]
          : []),
      ]}
    />
  );
};

AppSettingsScreen.options = () => ({
  topBar: { title: { text: i18n.t('more.vireo.label.appSettings') } },
  statusBar: { visible: true },
  bottomTab: getTabConfig().more,
});
