/*
 * Lets a member give points to another one by membership number. The form checks its fields, then
 * the amount is compared with the balance, the points are sent, and the customer is refetched. The
 * result is put into words once and shown in a box, or as a feedback message if the screen is no
 * longer open. A ref keeps a second share from starting before the first has ended. After a
 * success the form is rebuilt with new amounts, and after a failure it keeps what was typed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SHARE_POINTS_SCREEN } from '@/analytics';
import clubSuccess from '@/assets/clubCorvanta/clubSuccess.png';
import { Form } from '@/components/legacy';
import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { KEYBOARD_AWARE_EXTRA_SCROLL } from '@/components/shared/device';
import { useFeedbackState, WithFeedback } from '@/components/shared/FeedbackMessage';
import { Colours } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useIsCovered } from '@/core/navigation/visibility';
import { UNEXPLAINED } from '@/core/services/errorCodes';
import { useAppSelector } from '@/core/store/hooks';
import { UnknownOutcome } from '@/data/clients';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { MembersOnly } from '@/screens/loyalty/components/MembersOnly';
import { useClubScreenView } from '@/screens/loyalty/hooks/useClubScreenView';
import { describeMove } from '@/screens/loyalty/movePoints';
import type { MoveOutcome } from '@/screens/loyalty/movePoints';

import { getShareForm } from './shareForm';
import { sharePoints } from './sharePoints';
import { SharePointsResponseLightbox } from './SharePointsResponseLightbox';

/**
 * The names have to match the fields of the form's schema, which hands its values over in this
 * shape.
 */
type Values = { amount: number | string; recipientMembershipNumber: string };
/**
 * The state is kept next to the words because only a success takes the form away.
 */
type Outcome = { state: MoveOutcome['state']; words: ReturnType<typeof describeOutcome> };

function ShareYourPoints() {
  useClubScreenView(SHARE_POINTS_SCREEN, 'none');
  return (
    <MembersOnly>
      <ShareForm />
    </MembersOnly>
  );
}

/**
 * Separate from the component above, so that its state starts when MembersOnly draws it. The list
 * of amounts begins with the balance of that moment.
 */
function ShareForm() {
  const { isOpen } = useNavigation();
  // True while another screen is in front. The box then waits, and appears once this screen is
  // visible again.
  const isCovered = useIsCovered();
  const { setFeedbackState } = useFeedbackState();
  // The current balance, which limits what can be sent. It can differ from `listedBalance`, which
  // only changes after a success.
  const redeemablePoints = useAppSelector(
    state => state.user.account?.profile?.loyalty?.points ?? 0,
  );
  // A refresh while somebody is typing doesn't change the list of amounts.
  const [listedBalance, setListedBalance] = useState(redeemablePoints);
  const [processing, setProcessing] = useState(false);
  /** Set at once, while `processing` takes a render: a second press must not send the points again. */
  const isBusy = useRef(false);
  /** In words from the start: by the next drawing, the network may be back. */
  const [outcome, setOutcome] = useState<Outcome>();
  // Apart from `outcome`, which stays after closing, so the box still has its words while it fades
  // out.
  const [isOutcomeVisible, setIsOutcomeVisible] = useState(false);
  const [refusals, setRefusals] = useState(0);
  // The sentence is the same at each refusal, so the count goes along to tell one refusal from the
  // next. Nothing is announced before the first.
  useAnnouncement(
    refusals > 0 ? i18n.t('club.sharePoints.validation.recipientNumber') : undefined,
    refusals,
  );
  // Turns false again when the box is closed, which brings back a new form.
  const isShared = isOutcomeVisible && outcome?.state === 'moved';

  const warn = (message: TranslationKey) =>
    setFeedbackState({ message: i18n.t(message), isError: true });

  // The words are chosen before the branch, so the box and the feedback message say the same.
  const tell = (answer: MoveOutcome) => {
    const { state } = answer;
    const words = describeOutcome(answer);
    if (isOpen()) {
      setOutcome({ state, words });
      setIsOutcomeVisible(true);
    } else {
      // A feedback message has no title or button, so only the content is used.
      setFeedbackState({ message: words.content, isError: state === 'failed' });
    }
  };

  // Goes through the checks, the transfer, the refresh and the outcome in this order. Each early
  // return comes before `isBusy` is set, so a refused amount doesn't block the next try.
  const share = async ({ amount, recipientMembershipNumber }: Values) => {
    // Browsers return the amount as a text.
    const points = Number(amount);
    if (isBusy.current) return;
    // Measured against the current balance and not the listed one: if it fell from 300 to 150
    // while the form was open, 200 is still on the list but refused here.
    if (points > redeemablePoints) return warn('club.sharePoints.errors.pointsLimit');
    // No amount chosen. With a balance of 0 this is still reached, since 0 isn't more than 0.
    if (points === 0) return warn('club.sharePoints.validation.transferAmount');

    // Before the first await, so a press that follows directly already finds it set.
    isBusy.current = true;
    setProcessing(true);
    const answer = await sharePoints({ recipient: recipientMembershipNumber, points });
    // Even after a failure, since that may be due to an outdated balance.
    const refresh = refetchCustomer({ afterChange: true });
    // Only a success waits for the refresh, as the next list of amounts depends on it. A failure
    // is told without delay.
    if (answer.state === 'moved') {
      const { customer } = await refresh;
      // If the refresh brings no balance, the points are subtracted from the known one: 1240 - 200
      // = 1040. So a failed refresh never makes a finished share look undone.
      setListedBalance(known => customer?.profile?.loyalty?.points ?? known - points);
    }
    // A cancelled share needs no message. The form simply becomes usable again.
    if (answer.state !== 'cancelled') tell(answer);
    setProcessing(false);
    // Released last, so the wait for the refresh is protected from a second press too.
    isBusy.current = false;
  };

  return (
    <CorvantaKeyboardAwareScrollView
      extraScrollHeight={KEYBOARD_AWARE_EXTRA_SCROLL}
      enableOnAndroid
    >
      <View style={styles.page}>
        {/* Gone after a success, so that the next form starts empty and with the new amounts. */}
        {!isShared && (
          <Form
            schema={getShareForm(listedBalance)}
            isLoading={processing}
            onErrorHandler={() => setRefusals(refusals + 1)}
            onSubmitHandler={(values: Values) => void share(values)}
          />
        )}
        {outcome && (
          <SharePointsResponseLightbox
            {...outcome.words}
            isVisible={isOutcomeVisible && !isCovered}
            onCtaPress={() => setIsOutcomeVisible(false)}
          />
        )}
      </View>
    </CorvantaKeyboardAwareScrollView>
  );
}

/**
 * Gives the texts for the box, already translated. Whatever isn't a failure gets the words of a
 * success, so a cancelled share has to be sorted out before, as `share` does.
 */
function describeOutcome(outcome: MoveOutcome) {
  const content = describeMove(outcome, {
    moved: 'club.sharePoints.transferSuccess.copy',
    failed: UNEXPLAINED,
  });
  // Without an icon, which is kept for the success.
  if (outcome.state === 'failed') {
    // Some languages say here that nothing was sent.
    const isUnknown = outcome.error instanceof UnknownOutcome;
    return {
      title: i18n.t(isUnknown ? 'common.somethingWentWrong' : 'club.sharePoints.sorry'),
      content,
      ctaText: i18n.t('club.sharePoints.tryAgain'),
    };
  }
  return {
    title: i18n.t('club.sharePoints.transferSuccess.title'),
    content,
    ctaText: i18n.t('club.sharePoints.transferSuccess.cta'),
    icon: clubSuccess,
  };
}

/**
 * The wrapper provides the feedback messages that the form sets, both for refused amounts and for
 * an outcome after the screen was left.
 */
export const ShareYourPointsScreen: ScreenComponent<'ShareYourPointsScreen'> = WithFeedback(
  ShareYourPoints,
  { background: Colours.Greyscale.White },
);

// Asked for as a function, so the title is in the language of that moment.
ShareYourPointsScreen.options = () => ({
  topBar: { title: { text: i18n.t('club.sharePoints.navTitle') } },
});

const styles = StyleSheet.create({
  page: { flex: 1, paddingVertical: 20, paddingHorizontal: 15 },
});
