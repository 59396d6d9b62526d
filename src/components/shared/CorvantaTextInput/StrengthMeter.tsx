/*
 * Draws the grade of a password as a translated word above three bars. The bars take their colours
 * by position from the rating, so `bars[0]` belongs to the one named `weak`. Without a rating the
 * untried one stands in, which reads as strong over grey bars. The text is a polite live region,
 * so browsers' screen readers announce a new grade without interrupting.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { styles } from './CorvantaTextInput.styles';
import type { PasswordStrength } from './passwordStrength';

const { SilverGrey } = Colours.Greyscale;

/** An empty field isn't rated as weak. */
const untried: PasswordStrength = { kind: 'strong', bars: [SilverGrey, SilverGrey, SilverGrey] };

type StrengthMeterProps = { name: string; strength?: PasswordStrength };

export function StrengthMeter({ name, strength = untried }: StrengthMeterProps) {
  const { kind, bars } = strength;
  return (
    <View testID="password-strength-container" style={styles.strengthContainer}>
      <CorvantaText
        testID={`${name}-strength-string`}
        variant="BodyS"
        margin={spaceTokens.xxs}
        aria-live="polite"
      >
        {i18n.t(`changePasswordScreen.strength.${kind}`)}
      </CorvantaText>
      <View style={styles.strenghtBarContainer}>
        {(['weak', 'medium', 'strong'] as const).map((bar, index) => (
          <View
            key={bar}
            testID={`password-strength-${bar}-bar`}
            style={[styles.strenghtBar, { backgroundColor: bars[index] }]}
          />
        ))}
      </View>
    </View>
  );
}
