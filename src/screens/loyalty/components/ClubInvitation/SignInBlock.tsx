/*
 * Offers a guest two ways on, signing in or opening an account, each of which pushes its own
 * screen. The block keeps no state, and a decorative foot with a star and a slanted edge closes it
 * off.
 */
import { View } from 'react-native';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Spark } from '@/components/shared/Spark';
import { Colours } from '@/components/shared/tokens';
import { LoginScreen, RegisterScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';

import { EDGE_HEIGHT } from '../edgeHeight';
import { styles } from './ClubInvitation.styles';

const { White } = Colours.Greyscale;

/** Invites a guest to sign in or to open an account. */
export function SignInBlock() {
  const { push } = useNavigation();
  const login = i18n.t('authScreen.CTA.login');
  const createAccount = i18n.t('registerScreen.CTA.submit');
  // The star stands 20 above the bottom of the foot and is 64 in size, so it reaches up to 84,
  // while the edge takes the lowest 60. They overlap between 20 and 60, and the edge is drawn over
  // the star there because it comes later.
  return (
    <View style={styles.invitation}>
      <CorvantaText role="heading" variant="FunctionalHeadingM" colour={White} margin={0}>
        {i18n.t('authScreen.title')}
      </CorvantaText>
      <CorvantaText colour={White} style={styles.info}>
        {i18n.t('authScreen.info')}
      </CorvantaText>
      <Button
        testId="loginButton"
        text={login}
        accessibilityLabel={login}
        onPressHandler={() => void push({ name: LoginScreen })}
      />
      <Button
        testId="registerButton"
        variant={ButtonTypes.TERTIARY_WHITE}
        text={createAccount}
        accessibilityLabel={createAccount}
        onPressHandler={() => void push({ name: RegisterScreen })}
      />
      <View aria-hidden style={styles.foot}>
        <View style={styles.spark}>
          <Spark colour={Colours.Core.SecondaryYellow} size={64} />
        </View>
        <AngledEdge colour={Colours.Core.CoreNavy} height={EDGE_HEIGHT} />
      </View>
    </View>
  );
}
