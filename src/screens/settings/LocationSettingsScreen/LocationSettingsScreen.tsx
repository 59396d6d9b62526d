/*
 * Shows whether the app may use the location and, if it may not, offers a button to change that.
 * The state comes from the permissions in the store, so a change there swaps `Allowed` and
 * `NotAllowed` without any local state. The button takes one of two paths: it asks for the
 * permission and closes the screen, or it opens the app's settings and leaves the screen where it
 * is.
 */
import {
  ANALYTICS_EVENT,
  LOCATION_SETTINGS_SCREEN,
  sendDataLayer,
  useTrackScreenView,
} from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { openAppSettings, triggerLocationPermission } from '@/core/services/permissions';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { PictogramHeading } from '@/screens/settings/components/PictogramHeading';
import { SettingsPage } from '@/screens/settings/components/SettingsPage';

export const LocationSettingsScreen: ScreenComponent<'LocationSettingsScreen'> = () => {
  useTrackScreenView(LOCATION_SETTINGS_SCREEN);
  const isAllowed = useAppSelector(state => state.permissions.locationPermissionEnabled);

  return (
    <SettingsPage>
      <PictogramHeading icon="locationDark" text={i18n.t('notifications.label.location')} />
      {isAllowed ? <Allowed /> : <NotAllowed />}
    </SettingsPage>
  );
};

// A function rather than an object, so the title is translated when the options are asked for, not
// when the module loads.
LocationSettingsScreen.options = () => ({
  topBar: { title: { text: i18n.t('settings.label.location') } },
  statusBar: { visible: true },
  bottomTab: getTabConfig().more,
});

/** There is no button, since the permission can only be withdrawn in the phone's settings. */
const Allowed = () => (
  <>
    <CorvantaText>{i18n.t('notifications.text.locationOn')}</CorvantaText>
    <CorvantaText variant="FunctionalHeadingM" margin={0}>
      {`${i18n.t('notifications.text.locationServices')} ${i18n.t('notifications.text.turnOn')}`}
    </CorvantaText>
    <CorvantaText>{i18n.t('notifications.location.change')}</CorvantaText>
  </>
);

function NotAllowed() {
  const { pop } = useNavigation();
  const neverAskAgain = useAppSelector(state => state.permissions.locationNeverAskAgain);

  const enable = async () => {
    // When asking again is ruled out, the only way left is through the settings. The early return
    // keeps the screen open for the traveller's return.
    if (neverAskAgain) {
      void sendDataLayer({ event: ANALYTICS_EVENT.LAUNCH_APP_SETTINGS_FOR_LOCATION });
      await openAppSettings();
      return;
    }
    // Not awaited, so the event does not hold up the request.
    void sendDataLayer({ event: ANALYTICS_EVENT.REQUEST_LOCATION_PERMISSIONS });
    await triggerLocationPermission();
    // Runs once the request has settled, whatever its result, which is not looked at. If the
    // request rejects, the screen stays open.
    await pop();
  };

  const label = i18n.t('notifications.location.enable');
  return (
    <>
      <CorvantaText>{i18n.t('notifications.text.locationOff')}</CorvantaText>
      <Button text={label} accessibilityLabel={label} onPressHandler={() => void enable()} />
    </>
  );
}
