import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { useWayOut } from '@/components/shared/InformationSheet/useWayOut';
import { ScrollingSheet } from '@/components/shared/ScrollingSheet';
import { spaceTokens } from '@/components/shared/tokens';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { i18n } from '@/localisation';
import { useIsSheetOpen } from '@/screens/loyalty/hooks/useIsSheetOpen';
import { describeMove } from '@/screens/loyalty/movePoints';
import type { MoveOutcome } from '@/screens/loyalty/movePoints';

import { AccorFeedback } from './AccorFeedback';
import { AccorForm, useExchangeForm } from './AccorForm';
import { exchangePoints } from './exchange';
import type { Exchange } from './exchange';

type AccorModalProps = {
  isVisible: boolean;
  onClose: () => void;
  /** Called if the balance can't be refreshed. */
  onError: () => void;
};

/** Exchanges points with the loyalty programme of a hotel group. */
export function AccorModal({ isVisible, onClose, onError }: AccorModalProps) {
  const isSheetOpen = useIsSheetOpen(isVisible);
  const { setFeedbackState } = useFeedbackState();
  const form = useExchangeForm(isVisible);
  /** In words from the start: by the next drawing, the network may be back. */
  const [outcome, setOutcome] = useState<{ state: MoveOutcome['state']; message: string }>();
  // Kept here, since closing the sheet ends the form but not the request.
  const [isExchanging, setIsExchanging] = useState(false);

  const close = () => {
    onClose();
    setOutcome(undefined);
  };
  const { sheet, leave } = useWayOut(isVisible, close);
  const giveUp = useEffectEvent(() => {
    close();
    onError();
  });

  // Opening needs the current balance. Even a failed exchange may have changed it, and the network
  // may only be back when she tries again.
  useEffect(() => {
    refetchCustomer({ afterChange: true }).catch(giveUp);
  }, [isVisible, outcome]);

  const exchange = async (values: Exchange) => {
    setIsExchanging(true);
    const answer = await exchangePoints(values);
    setIsExchanging(false);
    if (answer.state === 'cancelled') return;
    const { state } = answer;
    const message = describeExchange(answer);
    if (isSheetOpen()) {
      setOutcome({ state, message });
    } else {
      setFeedbackState({ message, isError: state === 'failed' });
      void refetchCustomer({ afterChange: true });
    }
  };

  return (
    <ScrollingSheet
      {...sheet}
      fullHeight
      title={i18n.t('accorModal.title')}
      contentContainerStyle={styles.content}
    >
      {outcome ? (
        <AccorFeedback
          outcome={outcome.state}
          message={outcome.message}
          onClose={leave}
          tryAgain={() => setOutcome(undefined)}
        />
      ) : (
        <AccorForm form={form} loading={isExchanging} onSubmit={exchange} />
      )}
    </ScrollingSheet>
  );
}

const describeExchange = (outcome: MoveOutcome) =>
  describeMove(outcome, { moved: 'accorModal.successText', failed: 'accorModal.errorText' });

const styles = StyleSheet.create({
  content: { paddingTop: spaceTokens.xl },
});
