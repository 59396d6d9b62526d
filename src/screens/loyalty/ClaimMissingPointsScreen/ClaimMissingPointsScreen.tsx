/*
 * Lets a member claim the points of a booking by its reference. The form checks the length of the
 * reference and passes it to `claimPoints`, whose answer is kept as the one piece of state behind
 * both the notification on top of the page and the words read out. If the traveller has left the
 * screen by then, the answer goes to the app's feedback message instead.
 */
import { useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { object, string } from 'yup';

import { CLAIM_POINTS_SCREEN } from '@/analytics';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { CorvantaTextInput } from '@/components/shared/CorvantaTextInput';
import { KEYBOARD_AWARE_EXTRA_SCROLL } from '@/components/shared/device';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { checkWith, useSubmit, useTextField } from '@/components/shared/form';
import { Notification } from '@/components/shared/Notification';
import { spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { MembersOnly } from '@/screens/loyalty/components/MembersOnly';
import { useClubScreenView } from '@/screens/loyalty/hooks/useClubScreenView';

import { claimPoints } from './claimPoints';
import type { ClaimOutcome } from './claimPoints';

/**
 * The length is exact: `PST001` passes, while `PST01` and an empty field both get the same message
 * to enter a reference.
 */
const REFERENCE_LENGTH = 6;

/** Sent exactly as typed, since only the service knows which references exist. */
const claimSchema = ({ bookingRef }: { bookingRef: { enter: string } }) =>
  object({
    bookingRef: string().required(bookingRef.enter).length(REFERENCE_LENGTH, bookingRef.enter),
  });

/** In one sentence or two, also for travellers who have left the screen. */
const brief = {
  claimed: 'club.claimPoints.success.description',
  pending: 'club.claimPoints.pending',
  refused: 'accounts.feedback.generalError',
  failed: 'accounts.feedback.generalError',
  unknown: 'common.feedback.outcomeUnknown',
  offline: 'common.offline.msg',
} as const satisfies Record<ClaimOutcome, TranslationKey>;

/**
 * The form is a component of its own, so its state and hooks exist only while `MembersOnly`
 * renders it.
 */
export const ClaimMissingPointsScreen: ScreenComponent<'ClaimMissingPointsScreen'> = () => {
  useClubScreenView(CLAIM_POINTS_SCREEN);
  return (
    <MembersOnly>
      <ClaimForm />
    </MembersOnly>
  );
};

/**
 * The outcome is undefined before the first claim and again while a claim is running. No
 * notification is drawn then, and the announcement hook is given no words.
 */
function ClaimForm() {
  const page = useRef<ScrollHandle>(null);
  const { isOpen } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const [outcome, setOutcome] = useState<ClaimOutcome>();
  useAnnouncement(outcome && getWords(outcome));

  // After a failed check, typing doesn't check the field again; the next submit does. The schema
  // is built inside a function, so its messages are looked up when that function is called and not
  // when this module loads.
  const form = useForm({
    reValidateMode: 'onSubmit',
    defaultValues: { bookingRef: '' },
    resolver: checkWith(() => claimSchema(i18n.t('club.claimPoints.errors'))),
  });
  const { submit, isSubmitting } = useSubmit(form, async ({ bookingRef }) => {
    // Removes the last notification while the new claim runs. It also makes a second outcome of
    // the same kind a change of state, which it wouldn't be if the old value had stayed.
    setOutcome(undefined);
    const answer = await claimPoints(bookingRef);
    // With either answer the points are coming, so neither is shown as an error to someone who has
    // left. The other four outcomes are.
    const isOnItsWay = answer === 'claimed' || answer === 'pending';
    // Asked only after the wait, since the traveller can leave while the claim is running. An
    // earlier check would miss that, and the outcome would be set on a page nobody sees.
    if (!isOpen()) {
      setFeedbackState({ message: i18n.t(brief[answer]), isError: !isOnItsWay });
      return;
    }
    setOutcome(answer);
    // Otherwise the same reference has to be tried again.
    if (isOnItsWay || answer === 'refused') form.reset();
    // On a small phone the outcome would be above the visible part of the page.
    page.current?.scrollToPosition(0, 0);
  });

  // `claimed` and `refused` have notifications with a title of their own. The other four share one
  // with a single text: `pending` as information, and `failed`, `unknown` and `offline` as a
  // warning, because none of these three is a refusal.
  return (
    <CorvantaKeyboardAwareScrollView
      ref={page}
      extraScrollHeight={KEYBOARD_AWARE_EXTRA_SCROLL}
      enableOnAndroid
      contentContainerStyle={styles.page}
    >
      {outcome && (
        <View testID="notification">
          {outcome === 'claimed' && <Claimed />}
          {outcome === 'refused' && <Refused />}
          {outcome !== 'claimed' && outcome !== 'refused' && (
            <Notification variant={outcome === 'pending' ? 'info' : 'warning'}>
              <CorvantaText variant="BodyM">{i18n.t(brief[outcome])}</CorvantaText>
            </Notification>
          )}
        </View>
      )}
      <CorvantaText>{i18n.t('club.claimPoints.description.intro0')}</CorvantaText>
      <CorvantaText variant="BodyLBold">
        {i18n.t('club.claimPoints.description.intro')}
      </CorvantaText>
      <View style={styles.form}>
        <CorvantaTextInput
          {...useTextField(form, 'bookingRef')}
          label={i18n.t('club.claimPoints.label.pnr')}
          placeholder={i18n.t('club.claimPoints.placeholder.pnr')}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="send"
          onSubmitEditing={submit}
          removeMargin
        />
        <Button
          variant={ButtonTypes.SECONDARY}
          text={i18n.t('club.claimPoints.button.claim')}
          isLoading={isSubmitting}
          onPressHandler={submit}
        />
      </View>
    </CorvantaKeyboardAwareScrollView>
  );
}

/**
 * Shows the same two texts that `getWords` joins for reading out, so a change to one belongs in
 * the other too.
 */
const Claimed = () => (
  <Notification variant="success" title={i18n.t('club.claimPoints.success.title')}>
    <CorvantaText variant="BodyM">{i18n.t('club.claimPoints.success.description')}</CorvantaText>
  </Notification>
);

/**
 * Has to match the start of the translated lines, including the space. `getAdvice` takes it out of
 * the texts, so that it isn't read out, and `Refused` draws it again beside each line.
 */
const BULLET = '• ';

/** The texts are lines of one list. Its last line is followed by a remark. */
const getAdvice = () =>
  [
    i18n.t('club.claimPoints.errors.description.bulletPoint1'),
    i18n.t('club.claimPoints.errors.description.bulletPoint2'),
    i18n.t('club.claimPoints.errors.description.bulletPoint3'),
    i18n.t('club.claimPoints.errors.description.bulletPoint4'),
    i18n.t('club.claimPoints.errors.description.footer'),
  ]
    .join('')
    .split('\n')
    .map(line => line.replace(BULLET, ''));

/** What the notification says, to be read out. */
function getWords(outcome: ClaimOutcome): string {
  // The title and the lines of advice become one string, parted by spaces, as the notification
  // shows several texts but the hook takes one.
  if (outcome === 'refused')
    return [i18n.t('club.claimPoints.errors.title'), ...getAdvice()].join(' ');
  // A claim that went through is read as title, comma and description: "Success, Your points
  // appear 24 hours after travel." The others have no title, so their brief text is all there is
  // to say.
  const words = i18n.t(brief[outcome]);
  return outcome === 'claimed' ? `${i18n.t('club.claimPoints.success.title')}, ${words}` : words;
}

/**
 * Lines are split at the line breaks within the translations, so their number can differ by
 * language. Each line is also its own key and therefore has to be unique in the list.
 */
const Refused = () => (
  <Notification variant="error" title={i18n.t('club.claimPoints.errors.title')}>
    <View style={styles.advice}>
      {getAdvice().map(line => (
        <View key={line} style={styles.line}>
          <CorvantaText variant="BodyMCollapsed">{BULLET}</CorvantaText>
          <CorvantaText variant="BodyMCollapsed" style={styles.lineText}>
            {line}
          </CorvantaText>
        </View>
      ))}
    </View>
  </Notification>
);

// A function, so that the title is translated when the options are asked for.
ClaimMissingPointsScreen.options = () => ({
  topBar: { title: { text: i18n.t('club.link.claimPoints') } },
});

/**
 * `lineText` takes the width left beside the bullet, so a long line wraps under its own first word
 * and not under the bullet.
 */
const styles = StyleSheet.create({
  page: {
    gap: spaceTokens.l,
    paddingVertical: spaceTokens.l,
    paddingHorizontal: spaceTokens.m,
  },
  form: { gap: spaceTokens.s },
  advice: { gap: spaceTokens.xs, marginTop: spaceTokens.xs },
  line: { flexDirection: 'row' },
  lineText: { flex: 1 },
});
