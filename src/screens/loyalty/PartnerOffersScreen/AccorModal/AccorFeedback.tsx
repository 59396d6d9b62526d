import { StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';

const ICON_SIZE = 64;

const looks = {
  moved: {
    icon: 'tickInCircleFilled',
    colour: Colours.Messaging.SuccessGreen,
    title: 'accorModal.success',
  },
  failed: {
    icon: 'exclamationFilled',
    colour: Colours.Messaging.WarningOrange,
    title: 'accorModal.error',
  },
} as const;

type AccorFeedbackProps = {
  outcome: keyof typeof looks;
  message: string;
  onClose: () => void;
  tryAgain: () => void;
};

/** The outcome of an exchange, in place of the form. */
export function AccorFeedback({ outcome, message, onClose, tryAgain }: AccorFeedbackProps) {
  const { icon, colour, title } = looks[outcome];
  useAnnouncement(`${i18n.t(title)}. ${message}`);
  const button =
    outcome === 'failed'
      ? {
          testId: 'feedback-error',
          text: i18n.t('accorModal.errorCTA'),
          onPressHandler: tryAgain,
        }
      : {
          testId: 'feedback-success',
          text: i18n.t('accorModal.successCTA'),
          onPressHandler: onClose,
        };

  return (
    <View role="alert" style={styles.feedback}>
      <Icon icon={icon} width={ICON_SIZE} height={ICON_SIZE} color={colour} />
      <CorvantaText
        role="heading"
        variant="FunctionalHeadingS"
        colour={Colours.Core.CoreNavy}
        textAlign="center"
        margin={0}
      >
        {i18n.t(title)}
      </CorvantaText>
      <CorvantaText textAlign="center">{message}</CorvantaText>
      <Button {...button} variant={ButtonTypes.SECONDARY} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  feedback: { alignItems: 'center', gap: spaceTokens.m },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.xs },
});
