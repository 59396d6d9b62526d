import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

export type FieldVariant = 'primary' | 'disabled' | 'error';

type FieldBoxProps = {
  variant?: FieldVariant;
  onPress?: () => void;
  label?: string;
  testID?: string;
  ref?: Ref<View>;
  children: ReactNode;
};

/** The height of all fields in the search form. */
export const FIELD_HEIGHT = 48;

/** The frame around each value of the search form. A button if it has a press handler. */
export function FieldBox({
  variant = 'primary',
  onPress,
  label,
  testID,
  ref,
  children,
}: FieldBoxProps) {
  const style = [styles.box, looks[variant]];
  if (!onPress || variant === 'disabled') {
    return (
      <View testID={testID} style={style}>
        {children}
      </View>
    );
  }
  return (
    <Touchable ref={ref} testID={testID} aria-label={label} onPress={onPress} style={style}>
      {children}
    </Touchable>
  );
}

const { CloudGrey, SilverGrey, White } = Colours.Greyscale;
const { ErrorRed, ErrorRedLight } = Colours.Messaging;

const styles = StyleSheet.create({
  box: {
    minHeight: FIELD_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spaceTokens.s,
    borderWidth: 1,
    borderRadius: 8,
  },
});

const looks = StyleSheet.create<Record<FieldVariant, object>>({
  primary: { borderColor: CloudGrey, backgroundColor: White },
  disabled: { borderColor: SilverGrey, backgroundColor: SilverGrey },
  error: { borderColor: ErrorRed, backgroundColor: ErrorRedLight },
});
