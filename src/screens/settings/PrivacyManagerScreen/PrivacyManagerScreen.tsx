/*
 * Explains the use of data and lets the traveller switch analytics on or off. The switch shows the
 * flag in the store, but how a press reaches that flag depends on the platform. On Android
 * `onTogglePress` sets it directly and reports the change; on iOS it only opens the privacy
 * settings, and the tracking permission is followed when the app is back in the foreground. The
 * iOS switch is disabled for versions without a page to open, such as 14.0.
 */
import { StyleSheet, View } from 'react-native';

import {
  ANALYTICS_EVENT,
  PRIVACY_MANAGER_SCREEN,
  sendDataLayer,
  useTrackScreenView,
} from '@/analytics';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { TextWithSwitch } from '@/components/shared/TextWithSwitch';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { isIOS, PLATFORM_VERSION } from '@/config/device';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { followTrackingPermission, openPrivacySettings } from '@/core/services/permissions';
import { useInForeground } from '@/core/services/useInForeground';
import { useAppSelector } from '@/core/store/hooks';
import { setAnalyticsFlag } from '@/core/store/slices/app/analyticsConsent';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { SettingsPage } from '@/screens/settings/components/SettingsPage';

import { hasTrackingPage } from './hasTrackingPage';

/**
 * On iOS `isOn` is ignored, since the choice is made in the phone's settings and not here.
 * Elsewhere, switching off sends the event and then clears the flag, while switching on sets the
 * flag and then sends the event.
 */
function onTogglePress(isOn: boolean): void {
  if (isIOS) {
    void openPrivacySettings();
    return;
  }
  // Events are only sent with consent, so the last one goes out before it ends.
  if (!isOn) void sendDataLayer({ event: ANALYTICS_EVENT.DISABLE_ANALYTICS });
  // Has to stay between the two events: if it moved up, the one for switching off would be sent
  // without consent, and if it moved down, the one for switching on would be.
  setAnalyticsFlag(isOn);
  if (isOn) void sendDataLayer({ event: ANALYTICS_EVENT.ENABLE_ANALYTICS });
}

export const PrivacyManagerScreen: ScreenComponent<'PrivacyManagerScreen'> = () => {
  useTrackScreenView(PRIVACY_MANAGER_SCREEN);
  // Picks up what was chosen in the settings that `onTogglePress` opened, or in a visit there
  // outside the app.
  useInForeground(followTrackingPermission);
  const isAnalyticsOn = useAppSelector(state => state.app.analyticsFlag);

  return (
    <SettingsPage>
      <Heading text="privacyManagerScreen.label.descriptionHeader" />
      <CorvantaText>{i18n.t('privacyManagerScreen.label.descriptionCopy1')}</CorvantaText>
      <CorvantaText>{i18n.t('privacyManagerScreen.label.descriptionCopy2')}</CorvantaText>
      <View style={styles.secondHeading}>
        <Heading text="privacyManagerScreen.label.privacyHeader" />
      </View>
      <TextWithSwitch
        title={i18n.t('privacyManagerScreen.label.analyticsToggleTitle')}
        titleVariant="BodyXLBold"
        active={isAnalyticsOn}
        updateBasedOnActiveParam
        ignoreActiveParam
        disableSwitch={isIOS && !hasTrackingPage(PLATFORM_VERSION)}
        onSwitch={onTogglePress}
      >
        <CorvantaText>{i18n.t('privacyManagerScreen.label.analyticsToggleSubtitle')}</CorvantaText>
      </TextWithSwitch>
      <View style={styles.rule} />
      <SmallPrint
        text={
          isIOS
            ? 'privacyManagerScreen.label.footer1.ios'
            : 'privacyManagerScreen.label.footer1.android'
        }
      />
      <SmallPrint text="privacyManagerScreen.label.footer2" />
    </SettingsPage>
  );
};

// A function, so that the title is translated when the screen is opened rather than at import.
PrivacyManagerScreen.options = () => ({
  topBar: {
    visible: true,
    drawBehind: false,
    title: { text: i18n.t('privacyManagerScreen.label.screenTitle') },
  },
});

/**
 * Takes a translation key instead of a text, so a mistyped key fails to compile. Being a constant,
 * it can stand below the screen only because the screen renders after the module has loaded.
 */
const Heading = ({ text }: { text: TranslationKey }) => (
  <CorvantaText
    role="heading"
    variant="FunctionalHeadingS"
    colour={Colours.Core.CoreNavy}
    margin={0}
  >
    {i18n.t(text)}
  </CorvantaText>
);

/**
 * Also expects a key, which lets the screen choose between the iOS and Android footers without
 * translating them itself.
 */
const SmallPrint = ({ text }: { text: TranslationKey }) => (
  <CorvantaText variant="BodyShortM" colour={Colours.Greyscale.SteelGrey}>
    {i18n.t(text)}
  </CorvantaText>
);

const styles = StyleSheet.create({
  secondHeading: { marginTop: spaceTokens.xs },
  rule: { height: 1, marginVertical: spaceTokens.xs, backgroundColor: Colours.Greyscale.MistGrey },
});
