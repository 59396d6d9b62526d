/*
 * Draws the empty page of past bookings for guests, with two ways on: a button that pushes the
 * login screen and, below the divider, a link that pushes the registration screen. It takes no
 * props and keeps no state, since PastBookings decides when it is shown.
 */
import { ScrollView } from 'react-native';

import { ArrowLink } from '@/components/shared/ArrowLink';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import { LoginScreen, RegisterScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';

import { OrDivider } from '../components/OrDivider';
import { listStyles as S } from '../listStyles';

/** Past bookings are only known for accounts, so guests are asked to sign in. */
export function NoPastBookings() {
  const { push } = useNavigation();
  // Used for both the visible text and the accessibility label, so that the two can't drift apart.
  const login = i18n.t('yourBookings.past.login');

  return (
    <ScrollView testID="noPastBookings" contentContainerStyle={S.emptyState}>
      <Pictogram icon="ticketDark" size={64} />
      <CorvantaText variant="BodyLBold" textAlign="center">
        {i18n.t('yourBookings.past.cantSeeYourBooking')}
      </CorvantaText>
      <Button
        variant={ButtonTypes.SECONDARY}
        text={login}
        accessibilityLabel={login}
        testId="login"
        onPressHandler={() => void push({ name: LoginScreen })}
        style={S.wide}
      />
      <OrDivider />
      <ArrowLink testId="create-account" onPress={() => void push({ name: RegisterScreen })}>
        {i18n.t('yourBookings.past.createAnAccount')}
      </ArrowLink>
    </ScrollView>
  );
}
