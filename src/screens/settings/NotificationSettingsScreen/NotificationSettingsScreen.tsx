/*
 * Lets the traveller switch the kinds of notifications on and off, as far as the phone permits
 * notifications at all. The switches show the flags in the store, and a press goes through
 * `onTogglePress`, which dispatches either a first attempt at the permission or the new flag. The
 * permission state decides the rest: whether the switches are locked, which text stands above them
 * and whether there is a button to the phone's settings. That button only appears after the
 * permission has been asked for.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ANALYTICS_EVENT,
  NOTIFICATION_SCREEN,
  sendDataLayer,
  useTrackScreenView,
} from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { TextWithSwitch } from '@/components/shared/TextWithSwitch';
import { spaceTokens } from '@/components/shared/tokens';
import { ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT } from '@/config/device';
import type { ScreenComponent } from '@/core/navigation/navigator';
import {
  openAppSettings,
  setLocationAndNotificationsPermissions,
  setNotificationsPermissionStatus,
} from '@/core/services/permissions';
import { useInForeground } from '@/core/services/useInForeground';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  setJourneyAlertsFlag,
  setOffersAndDealsAlertsFlag,
} from '@/core/store/slices/app/notificationOptions';
import { notificationTryPermissions } from '@/core/store/slices/permissions/slice';
import { i18n } from '@/localisation';
import { PictogramHeading } from '@/screens/settings/components/PictogramHeading';
import { SettingsPage } from '@/screens/settings/components/SettingsPage';

import { NOTIFICATION_OPTION } from './options';
import type { NotificationOption } from './options';

/**
 * Holds translation keys, not texts, since the module loads before anything is rendered. `as
 * const` keeps the literal types, which `i18n.t` and the lookup in `setOption` rely on.
 */
const options = [
  {
    option: NOTIFICATION_OPTION.JOURNEY_ALERTS,
    title: 'notifications.toggle.journeyAlerts.title',
    subtitle: 'notifications.toggle.journeyAlerts.subtitle',
  },
  {
    option: NOTIFICATION_OPTION.OFFERS,
    title: 'notifications.toggle.offersAndDeals.title',
    subtitle: 'notifications.toggle.offersAndDeals.subtitle',
  },
] as const;

/**
 * Maps an option to the action creator for its flag. An option without an entry here fails to
 * compile where `onTogglePress` looks it up.
 */
const setOption = {
  [NOTIFICATION_OPTION.JOURNEY_ALERTS]: setJourneyAlertsFlag,
  [NOTIFICATION_OPTION.OFFERS]: setOffersAndDealsAlertsFlag,
};

export const NotificationSettingsScreen: ScreenComponent<'NotificationSettingsScreen'> = () => {
  useTrackScreenView(NOTIFICATION_SCREEN);
  const dispatch = useAppDispatch();
  const notificationsEnabled = useAppSelector(state => state.app.notificationsEnabled);
  const {
    notificationPermissionEnabled: isAllowed,
    notificationNeverAskAgain: neverAskAgain,
    notificationAttemptedPermissionDialog: hasAsked,
  } = useAppSelector(state => state.permissions);
  // A refusal only counts once the question has been asked. With `isAllowed` and `hasAsked` both
  // false the switches stay usable, because the first press has to bring up the question; after a
  // refusal they are locked.
  const isLocked = !isAllowed && hasAsked;

  // The traveller may have changed a permission in the phone's settings, so the state is brought
  // up to date on the return to the app.
  useInForeground(setLocationAndNotificationsPermissions);
  // In a split screen, the permission can be withdrawn while the app stays in the foreground.
  useEffect(() => void setNotificationsPermissionStatus(), [notificationsEnabled]);

  // Before the first question, a press on either switch dispatches the attempt alone, without the
  // option or `isOn`. With `hasAsked` true, switching offers on dispatches
  // `setOffersAndDealsAlertsFlag(true)`.
  const onTogglePress = (option: NotificationOption, isOn: boolean) => {
    // Where the permission is enabled by default there is nothing to ask, so the flag is set at
    // once.
    const hasToAsk = !ANDROID_PERMISSIONS_ENABLED_BY_DEFAULT && !hasAsked;
    dispatch(hasToAsk ? notificationTryPermissions() : setOption[option](isOn));
  };
  const openPhoneSettings = () => {
    // Neither promise is awaited, so the settings open without waiting for the event.
    void sendDataLayer({ event: ANALYTICS_EVENT.LAUNCH_APP_SETTINGS_FOR_NOTIFICATIONS });
    void openAppSettings();
  };

  const toPhoneSettings = i18n.t('popup.enableNotifications.cta');
  return (
    <SettingsPage>
      <PictogramHeading
        icon="notificationDark"
        text={i18n.t('notifications.label.notifications')}
      />
      <CorvantaText>
        {i18n.t(
          isLocked ? 'notifications.text.notificationsOff' : 'notifications.text.notificationsOn',
        )}
      </CorvantaText>
      {hasAsked && (!isAllowed || neverAskAgain) && (
        <Button
          text={toPhoneSettings}
          accessibilityLabel={toPhoneSettings}
          onPressHandler={openPhoneSettings}
        />
      )}
      <View style={styles.switches}>
        {options.map(({ option, title, subtitle }) => (
          <TextWithSwitch
            key={option}
            title={i18n.t(title)}
            titleVariant="BodyXLBold"
            active={notificationsEnabled[option]}
            updateBasedOnActiveParam
            ignoreActiveParam
            disableSwitch={isLocked}
            onSwitch={isOn => onTogglePress(option, isOn)}
          >
            <CorvantaText>{i18n.t(subtitle)}</CorvantaText>
          </TextWithSwitch>
        ))}
      </View>
    </SettingsPage>
  );
};

// Evaluated on demand, so the title follows the language in use at that time.
NotificationSettingsScreen.options = () => ({
  topBar: {
    visible: true,
    drawBehind: false,
    title: { text: i18n.t('settings.label.notifications') },
  },
});

const styles = StyleSheet.create({ switches: { marginTop: spaceTokens.xs, gap: spaceTokens.l } });
