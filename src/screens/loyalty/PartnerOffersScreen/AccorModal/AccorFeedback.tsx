import { StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

const { SuccessGreen, WarningOrange } = Colours.Messaging;

const ICON_SIZE = 64;

type AccorFeedbackProps = {
  isError: boolean;
  message: string;
  onClose: () => void;
  tryAgain: () => void;
};

/** The outcome of an exchange, in place of the form. */
export function AccorFeedback({ isError, message, onClose, tryAgain }: AccorFeedbackProps) {
  const { icon, colour, title, button } = isError
    ? ({
        icon: 'exclamationFilled',
        colour: WarningOrange,
        title: i18n.t('accorModal.error'),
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
      <CorvantaText textAlign="center">{message}</CorvantaText>
      <Button {...button} variant={ButtonTypes.SECONDARY} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  feedback: { alignItems: 'center', gap: spaceTokens.m },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.xs },
});
