import { View } from 'react-native';

import { ENABLE_NOTIFICATION_SCREEN, useTrackScreenView } from '@/analytics';
import header from '@/assets/notificationsEnabledHeader.jpg';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import { SplashPage, SplashTitle } from '@/components/shared/SplashPage';
import { Colours } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppDispatch } from '@/core/store/hooks';
import {
  notificationTryPermissions,
  setNotificationPermission,
} from '@/core/store/slices/permissions/slice';
import { i18n } from '@/localisation';

import { styles } from './EnableNotificationsScreen.styles';
import { PhoneDrawing } from './PhoneDrawing';

const { White } = Colours.Greyscale;

/** Asks before the system does, since the system asks only once. */
export const EnableNotificationsScreen: ScreenComponent<'EnableNotificationsScreen'> = () => {
  const { dismissModal } = useNavigation();
  const dispatch = useAppDispatch();
  useTrackScreenView(ENABLE_NOTIFICATION_SCREEN);

  const close = () => void dismissModal();
  const handleSetupNotifications = () => {
    dispatch(notificationTryPermissions());
    close();
  };
  const handleSkip = () => {
    dispatch(
      setNotificationPermission({
        notificationPermissionEnabled: false,
        notificationNeverAskAgain: true,
      }),
    );
    close();
  };

  const enable = i18n.t('enableNotificationScreen.cta');
  return (
    <SplashPage
      picture={header}
      drawing={<PhoneDrawing />}
      refusal={{ text: i18n.t('enableNotificationScreen.notNow'), onPress: handleSkip }}
    >
      <View aria-hidden style={styles.bell}>
        <Pictogram icon="notificationLight" size={48} />
        <View style={styles.badge}>
          <CorvantaText variant="BodySBold" colour={Colours.Core.CoreNavy}>
            1
          </CorvantaText>
        </View>
      </View>
      <SplashTitle text={i18n.t('enableNotificationScreen.title')} />
      <CorvantaText colour={White} textAlign="center">
        {i18n.t('enableNotificationScreen.subTitle')}
      </CorvantaText>
      <CorvantaText variant="BodyS" colour={White} textAlign="center" style={styles.settings}>
        {i18n.t('enableNotificationScreen.settings')}
      </CorvantaText>
      <Button text={enable} accessibilityLabel={enable} onPressHandler={handleSetupNotifications} />
    </SplashPage>
  );
};

EnableNotificationsScreen.options = () => ({
  topBar: { visible: false },
  layout: { background: Colours.Core.CoreNavy },
});
