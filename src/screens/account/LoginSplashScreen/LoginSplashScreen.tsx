/*
 * Shows a full page that invites the traveller to log in, register or go on as a guest, and
 * updates the last seen time when it appears. Each of the three choices closes the modal. The
 * first two also push their screen onto the home tab, and a ref makes sure that only one such
 * press counts.
 */
import { useEffect, useRef } from 'react';

import { LOGIN_SPLASH_SCREEN, useTrackScreenView } from '@/analytics';
import background from '@/assets/loginSplashBackground.jpg';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { SplashPage, SplashTitle } from '@/components/shared/SplashPage';
import { Colours } from '@/components/shared/tokens';
import { DashboardScreen, LoginScreen, RegisterScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppDispatch } from '@/core/store/hooks';
import { updateLastSeenTime } from '@/core/store/slices/loginSplash/slice';
import { i18n } from '@/localisation';

import { styles } from './LoginSplashScreen.styles';
import { TrainDrawing } from './TrainDrawing';

const { White } = Colours.Greyscale;

/** Invites a guest to sign in or register, once per installation. */
export const LoginSplashScreen: ScreenComponent<'LoginSplashScreen'> = () => {
  const { dismissModal } = useNavigation();
  const dispatch = useAppDispatch();
  useTrackScreenView(LOGIN_SPLASH_SCREEN);
  // Runs when the page appears and not when it closes, so that the page counts as seen even if the
  // app is ended while it is open.
  useEffect(() => {
    dispatch(updateLastSeenTime());
  }, [dispatch]);

  const close = () => void dismissModal();
  // A ref changes at once, whereas state would keep its old value until the next render and let a
  // quick second press push another screen.
  const hasChosen = useRef(false);
  /** Opens the screen on the home tab before this sheet closes. It still takes presses meanwhile. */
  const openAtHome = (name: typeof LoginScreen | typeof RegisterScreen) => {
    if (hasChosen.current) return;
    hasChosen.current = true;
    // Names the home tab's screen as the place to push onto, since the new screen must outlive
    // this modal.
    void push(DashboardScreen, { name });
    close();
  };

  const login = i18n.t('authScreen.CTA.login');
  const joinNow = i18n.t('authScreen.CTA.registerNow');
  return (
    <SplashPage
      picture={background}
      drawing={<TrainDrawing />}
      refusal={{ text: i18n.t('loginSplash.continueAsGuest'), onPress: close }}
    >
      <SplashTitle text={i18n.t('loginSplash.title')} />
      <CorvantaText colour={White} textAlign="center" style={styles.info}>
        {i18n.t('loginSplash.info')}
      </CorvantaText>
      <Button
        text={login}
        accessibilityLabel={login}
        onPressHandler={() => openAtHome(LoginScreen)}
      />
      <Button
        variant={ButtonTypes.SECONDARY}
        text={joinNow}
        accessibilityLabel={joinNow}
        onPressHandler={() => openAtHome(RegisterScreen)}
      />
    </SplashPage>
  );
};

// Without a top bar there is no back button in it, so the page's own guest button is the way to
// decline.
LoginSplashScreen.options = () => ({
  topBar: { visible: false },
  layout: { background: Colours.Core.CoreNavy },
});
