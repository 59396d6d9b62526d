/*
 * Replaces a form with its result: an icon for success or failure, a title, a text and one button.
 * The caller decides which result it is and what the button does, and the same title and text are
 * also passed on as an announcement.
 */
import { StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import type { ButtonProps } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { useAnnouncement } from '@/platform/useAnnouncement';

const success = { icon: 'tickInCircleFilled', color: Colours.Messaging.SuccessGreen } as const;
const failure = { icon: 'exclamationFilled', color: Colours.Messaging.WarningOrange } as const;

type SheetOutcomeProps = {
  isError?: boolean;
  title: string;
  text: string;
  /**
   * The variant is left out because it is set after the spread, so the button is secondary
   * whatever the result.
   */
  button: Pick<ButtonProps, 'testId' | 'text' | 'onPressHandler'>;
};

/** What has become of a sheet's form, in its place. It is read out too. */
export function SheetOutcome({ isError = false, title, text, button }: SheetOutcomeProps) {
  // Joined into one message: `Sent` and `Thank you` become `Sent. Thank you`.
  useAnnouncement(`${title}. ${text}`);
  return (
    <View role="alert" style={styles.outcome}>
      <Icon {...(isError ? failure : success)} width={64} height={64} />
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
  outcome: { alignItems: 'center', gap: spaceTokens.m },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.xs },
});
