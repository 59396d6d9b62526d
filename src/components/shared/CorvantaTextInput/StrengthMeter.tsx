import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { styles } from './CorvantaTextInput.styles';
import type { getPasswordStrength } from './passwordStrength';

type StrengthMeterProps = { name: string; strength: ReturnType<typeof getPasswordStrength> };

export function StrengthMeter({ name, strength: { kind, bars } }: StrengthMeterProps) {
  return (
    <View testID="password-strength-container" style={styles.StrengthContainer}>
      <CorvantaText
        testID={`${name}-strength-string`}
        variant="BodyS"
        margin={spaceTokens.xxs}
        aria-live="polite"
      >
        {i18n.t(`changePasswordScreen.strength.${kind}`)}
      </CorvantaText>
      <View style={styles.StrenghtBarContainer}>
        {(['weak', 'medium', 'strong'] as const).map((bar, index) => (
          <View
            key={bar}
            testID={`password-strength-${bar}-bar`}
            style={[styles.StrenghtBar, { backgroundColor: bars[index] }]}
          />
        ))}
      </View>
    </View>
  );
}
