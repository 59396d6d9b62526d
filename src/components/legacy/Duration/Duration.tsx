/*
 * Turns a number of minutes into a localised text of hours and minutes. Only whole numbers are
 * split up. Texts and fractions are drawn as they come.
 */
import { StyleSheet } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { i18n } from '@/localisation';

type DurationProps = {
  /** In minutes. A text is shown unchanged. */
  duration?: number | string | null;
  textStyles?: StyleProp<TextStyle>;
  testId: string;
};

/**
 * Only exactly 1 takes the singular, so zero reads as a plural: 60 minutes give "1hr 0mins".
 */
const getHours = (count: number) =>
  count + i18n.t(count === 1 ? 'common.duration.hour' : 'common.duration.hours');

const getMinutes = (count: number) =>
  count + i18n.t(count === 1 ? 'common.duration.minute' : 'common.duration.minutes');

export function Duration({ duration, textStyles, testId }: DurationProps) {
  // Zero is treated like a missing duration and draws nothing, not "0hrs 0mins".
  if (!duration) return null;

  const style = [styles.text, textStyles];
  if (typeof duration === 'string' || !Number.isInteger(duration))
    return <LegacyCorvantaText style={style}>{duration}</LegacyCorvantaText>;

  // For 135, the whole hours are floor(135 / 60) = 2 and the rest is 135 % 60 = 15. Only this
  // branch carries the test id.
  return (
    <LegacyCorvantaText style={style} testID={testId}>
      {`${getHours(Math.floor(duration / 60))} ${getMinutes(duration % 60)}`}
    </LegacyCorvantaText>
  );
}

const styles = StyleSheet.create({
  text: {
    fontSize: 14,
    marginHorizontal: 5,
    color: TEXT_COLOUR_PRIMARY,
    alignSelf: 'center',
    textAlign: 'center',
  },
});
