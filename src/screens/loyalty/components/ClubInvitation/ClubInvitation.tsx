import { ScrollView } from 'react-native';

import { CorvantaError } from '@/components/shared/CorvantaError';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

import { styles } from './ClubInvitation.styles';
import { JoinClubCorvantaHeader } from './JoinClubCorvantaHeader';
import { SignInBlock } from './SignInBlock';

/** Fills the members' pages for everybody else, since links open them for guests too. */
export function ClubInvitation() {
  const { account, isLoyaltyServiceUnavailable } = useAppSelector(state => state.user);
  // Members can't be told from other customers then.
  if (account && isLoyaltyServiceUnavailable) {
    return <CorvantaError title={i18n.t('loyalty.serviceUnavailable')} />;
  }
  return (
    <ScrollView style={styles.page}>
      {account ? <JoinClubCorvantaHeader /> : <SignInBlock />}
    </ScrollView>
  );
}
