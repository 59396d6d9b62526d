import { View } from 'react-native';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { Avatar } from '@/components/shared/Avatar';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Spark } from '@/components/shared/Spark';
import { Colours } from '@/components/shared/tokens';
import { LoginScreen, RegisterScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import type { Customer, Loyalty } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { isMember } from '@/screens/loyalty/rules/isMember';

import { ClubCorvantaStatusHeader } from './ClubCorvantaStatusHeader';
import { JoinClubCorvantaHeader } from './JoinClubCorvantaHeader';
import { EDGE_HEIGHT, styles } from './MoreHeader.styles';

const { White } = Colours.Greyscale;

export const MoreHeader = () => {
  const { account, isLoyaltyServiceUnavailable } = useAppSelector(state => state.user);
  if (!account) return <SignInBlock />;
  return (
    <>
      <NameRow account={account} />
      {!isLoyaltyServiceUnavailable && <ClubHeader loyalty={account.profile?.loyalty} />}
    </>
  );
};

const ClubHeader = ({ loyalty }: { loyalty: Loyalty | null | undefined }) =>
  isMember(loyalty) ? (
    <ClubCorvantaStatusHeader
      tierCode={loyalty?.tier?.tierCode}
      points={{ reward: loyalty?.rewardPoints ?? 0, status: loyalty?.statusPoints ?? 0 }}
    />
  ) : (
    <JoinClubCorvantaHeader />
  );

const NameRow = ({ account }: { account: Customer }) => (
  <View testID="userAvatar-userName" style={styles.nameRow}>
    <Avatar account={account} size="md" />
    <CorvantaText variant="BodyLBold" colour={White} style={styles.name}>
      {`${account.firstName ?? ''} ${account.lastName ?? ''}`}
    </CorvantaText>
  </View>
);

const SignInBlock = () => {
  const { push } = useNavigation();
  const login = i18n.t('authScreen.CTA.login');
  const createAccount = i18n.t('registerScreen.CTA.submit');
  return (
    <View style={styles.signIn}>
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
};
