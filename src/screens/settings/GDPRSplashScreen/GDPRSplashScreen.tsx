import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import {
  ANALYTICS_EVENT,
  GDPR_CONSENT_SCREEN,
  sendDataLayer,
  useLazyTrackScreenView,
} from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { Pictogram } from '@/components/shared/Pictogram';
import { NavBar } from '@/core/navigation/names';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { navigateToScreen } from '@/core/services/deepLinks';
import { logError } from '@/core/services/logError';
import { setTrackingTransparencyStatus } from '@/core/services/permissions';
import { useAppDispatch } from '@/core/store/hooks';
import { setGDPRAccepted } from '@/core/store/slices/launch/slice';
import { i18n } from '@/localisation';

import { styles } from './GDPRSplashScreen.styles';

export const GDPRSplashScreen: ScreenComponent<'GDPRSplashScreen'> = ({
  componentId,
  onContinue,
}) => {
  const dispatch = useAppDispatch();
  const { dismissModal, isOpen } = useNavigation();
  /** Prevents a double tap from starting the app twice. */
  const [isClosing, setIsClosing] = useState(false);
  const trackScreenView = useLazyTrackScreenView(GDPR_CONSENT_SCREEN);
  useEffect(trackScreenView, [trackScreenView]);

  const onHyperlinkPress = (deeplink: string) => {
    void sendDataLayer({ event: ANALYTICS_EVENT.GDPR_COMPLIANCE, deeplink });
    navigateToScreen(deeplink, componentId);
  };

  const onClose = async () => {
    setIsClosing(true);
    dispatch(setGDPRAccepted(true));
    void sendDataLayer({ event: ANALYTICS_EVENT.GDPR_COMPLIANCE, deeplink: 'Continue' });
    try {
      await setTrackingTransparencyStatus();
    } catch (error) {
      logError('Problem setting tracking transparency status', error);
    }
    // A required update may have replaced the splash meanwhile.
    if (!isOpen()) return;
    if (onContinue) onContinue();
    else void dismissModal();
  };

  const ok = i18n.t('grprScreen.label.ok');
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Pictogram icon="privacyDark" size={64} />
      <CorvantaText role="heading" variant="FunctionalHeadingS" style={styles.text}>
        {i18n.t('grprScreen.label.header')}
      </CorvantaText>
      <CorvantaText style={styles.text}>{i18n.t('grprScreen.label.context1')}</CorvantaText>
      <HyperLinkText
        string={i18n.t('grprScreen.label.context2')}
        onPress={onHyperlinkPress}
        style={styles.text}
      />
      <Button
        text={ok}
        accessibilityLabel={ok}
        isLoading={isClosing}
        onPressHandler={() => void onClose()}
        style={styles.button}
      />
    </ScrollView>
  );
};

GDPRSplashScreen.options = () => ({
  topBar: {
    visible: true,
    drawBehind: false,
    backButton: { visible: false },
    title: { component: NavBar },
  },
});
