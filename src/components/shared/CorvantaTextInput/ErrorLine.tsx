import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';

import { styles } from './CorvantaTextInput.styles';

const { ErrorRed } = Colours.Messaging;

type ErrorLineProps = {
  name?: string;
  marginRight?: number;
  /** For browsers. A field that is focused with its error says it itself. */
  role?: 'alert';
  children?: string;
};

/** The error below a field. Draws nothing without a message. */
export function ErrorLine({ name, marginRight, role, children }: ErrorLineProps) {
  if (!children) return null;
  return (
    <View role={role} testID={`error-label-${name}`} style={[styles.errorLabel, { marginRight }]}>
      <View style={styles.iconWrapper}>
        <Icon icon="exclamation" width={16} color={ErrorRed} />
      </View>
      <CorvantaText
        testID={`error-${name}`}
        variant="BodyMCollapsed"
        colour={ErrorRed}
        style={styles.label}
      >
        {children}
      </CorvantaText>
    </View>
  );
}
