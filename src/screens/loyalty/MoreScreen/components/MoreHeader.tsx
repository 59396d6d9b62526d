/*
 * Chooses what stands above the menu. Without an account it is the block for signing in; with one
 * it is the name, followed by either the member's status or an invitation to join. Only MoreHeader
 * reads the store, and the two components below it draw from what they are given.
 */
import { View } from 'react-native';

import { Avatar } from '@/components/shared/Avatar';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { useAppSelector } from '@/core/store/hooks';
import type { Customer, Loyalty } from '@/data/customer/state';
import { JoinClubCorvantaHeader, SignInBlock } from '@/screens/loyalty/components/ClubInvitation';
import { isMember } from '@/screens/loyalty/rules/isMember';

import { ClubCorvantaStatusHeader } from './ClubCorvantaStatusHeader';
import { styles } from './MoreHeader.styles';

const { White } = Colours.Greyscale;

/**
 * While the loyalty service is unavailable the club part is left out altogether, so neither a
 * status nor an invitation appears, but the name stays.
 */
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

/**
 * Points that are missing count as 0, so the status header gets two numbers in any case.
 */
const ClubHeader = ({ loyalty }: { loyalty: Loyalty | null | undefined }) =>
  isMember(loyalty) ? (
    <ClubCorvantaStatusHeader
      tierCode={loyalty?.tier?.tierCode}
      points={{ reward: loyalty?.rewardPoints ?? 0, status: loyalty?.statusPoints ?? 0 }}
    />
  ) : (
    <JoinClubCorvantaHeader />
  );

/**
 * A missing name is replaced by an empty text, which keeps the words null and undefined off the
 * screen.
 */
const NameRow = ({ account }: { account: Customer }) => (
  <View testID="userAvatar-userName" style={styles.nameRow}>
    <Avatar account={account} size="md" />
    <CorvantaText variant="BodyLBold" colour={White} style={styles.name}>
      {`${account.firstName ?? ''} ${account.lastName ?? ''}`}
    </CorvantaText>
  </View>
);
