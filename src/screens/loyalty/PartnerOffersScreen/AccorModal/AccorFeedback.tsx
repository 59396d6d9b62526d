import { StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

const { SuccessGreen, WarningOrange } = Colours.Messaging;

const ICON_SIZE = 64;

type AccorFeedbackProps = { error: boolean; onClose: () => void; tryAgain: () => void };

/** The outcome of an exchange, in place of the form. */
export function AccorFeedback({ error, onClose, tryAgain }: AccorFeedbackProps) {
  const { icon, colour, title, text, button } = error
    ? ({
        icon: 'exclamationFilled',
        colour: WarningOrange,
        title: i18n.t('accorModal.error'),
        text: i18n.t('accorModal.errorText'),
        button: {
          testId: 'feedback-error',
          text: i18n.t('accorModal.errorCTA'),
          onPressHandler: tryAgain,
        },
      } as const)
    : ({
        icon: 'tickInCircleFilled',
        colour: SuccessGreen,
        title: i18n.t('accorModal.success'),
        text: i18n.t('accorModal.successText'),
        button: {
          testId: 'feedback-success',
          text: i18n.t('accorModal.successCTA'),
          onPressHandler: onClose,
        },
      } as const);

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
        {title}
      </CorvantaText>
      <CorvantaText textAlign="center">{text}</CorvantaText>
      <Button {...button} variant={ButtonTypes.SECONDARY} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  feedback: { alignItems: 'center', gap: spaceTokens.m },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.xs },
});
