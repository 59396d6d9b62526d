import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { useWayOut } from '@/components/shared/InformationSheet/useWayOut';
import { explainFailure } from '@/data/clients';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { i18n } from '@/localisation';
import { useIsSheetOpen } from '@/screens/loyalty/hooks/useIsSheetOpen';
import { joinClub } from '@/screens/loyalty/joinClub';

import { Joined } from './components/Joined';
import { JoinForm } from './components/JoinForm';
import { styles } from './JoinClubCorvanta.styles';

type JoinClubCorvantaProps = { isVisible: boolean; onClose: () => void };

/** The benefits of the club, and the form for joining it. */
export function JoinClubCorvanta({ isVisible, onClose }: JoinClubCorvantaProps) {
  const { setFeedbackState } = useFeedbackState();
  const isSheetOpen = useIsSheetOpen(isVisible);
  const { sheet, leave } = useWayOut(isVisible, onClose);
  // Kept here, since closing the sheet ends the form but not the request.
  const [isJoining, setIsJoining] = useState(false);
  const [hasJoined, setHasJoined] = useState(false);

  // Members aren't invited, so the new customer record removes the screen's part that contains this
  // sheet. Until it is closed, the record has to wait.
  useEffect(() => {
    if (!hasJoined || isVisible) return;
    // She may leave the club and join again while the screen stays open.
    void refetchCustomer({ afterChange: true }).then(() => setHasJoined(false));
  }, [hasJoined, isVisible]);

  const join = async () => {
    setIsJoining(true);
    try {
      await joinClub();
      if (isSheetOpen()) {
        setHasJoined(true);
      } else {
        setFeedbackState({ message: i18n.t('joinClubCorvanta.success.title') });
        void refetchCustomer({ afterChange: true });
      }
    } catch (error) {
      setFeedbackState({
        isError: true,
        message: i18n.t(explainFailure(error, 'leaveLoyalty.error.generic')),
      });
      leave();
    }
    setIsJoining(false);
  };

  return (
    <CorvantaActionSheet {...sheet} fullHeight showCloseButton>
      <ScrollView contentContainerStyle={styles.content}>
        {hasJoined ? <Joined onClose={leave} /> : <JoinForm isJoining={isJoining} onJoin={join} />}
      </ScrollView>
    </CorvantaActionSheet>
  );
}
