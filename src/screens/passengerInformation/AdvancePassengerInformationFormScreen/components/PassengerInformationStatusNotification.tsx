/*
 * Shows a coloured line that says whether passenger information is still missing. The flag picks
 * one of two fixed looks, and the markup is the same for both.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

const { ErrorRed, ErrorRedLight, SuccessGreen, SuccessGreenLight } = Colours.Messaging;

/**
 * Both looks need the same four keys, because the component destructures whichever one is chosen.
 * The const assertion keeps the icon and text as literal types instead of plain strings.
 */
const missing = {
  icon: 'warningTriangleFilled',
  colour: ErrorRed,
  background: ErrorRedLight,
  text: 'advancePassengerInformationForm.required',
} as const;

const complete = {
  icon: 'tickInCircleFilled',
  colour: SuccessGreen,
  background: SuccessGreenLight,
  text: 'advancePassengerInformationForm.complete',
} as const;

type Props = { hasMissingPassengerInformation: boolean };

export function PassengerInformationStatusNotification({ hasMissingPassengerInformation }: Props) {
  // The flag is true when something is missing, so true gives the red warning and false the green
  // tick.
  const { icon, colour, background, text } = hasMissingPassengerInformation ? missing : complete;
  return (
    <View style={[styles.line, { backgroundColor: background }]}>
      <Icon icon={icon} width={16} height={16} color={colour} />
      <CorvantaText variant="BodyMBold" style={styles.text}>
        {i18n.t(text)}
      </CorvantaText>
    </View>
  );
}

/**
 * flexShrink lets a long translation wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spaceTokens.xs,
    paddingHorizontal: spaceTokens.m,
  },
  text: { flexShrink: 1, marginLeft: spaceTokens.xs },
});
