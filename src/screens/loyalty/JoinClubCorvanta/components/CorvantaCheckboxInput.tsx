/*
 * Draws a checkbox with free content beside it and an error line below. A press flips a local
 * state, which drives the tick and what screen readers hear, and reports the new value to the
 * owner. The local state takes `checked` as its starting value.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorLine } from '@/components/shared/CorvantaTextInput/ErrorLine';
import { Icon } from '@/components/shared/Icon';
import { borderRadius, Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { pressBySpace } from '@/platform/pressBySpace';

type CorvantaCheckboxInputProps = {
  name: string;
  content: ReactNode;
  /**
   * Spoken in place of `content`, so both should say the same.
   */
  accessibilityLabel: string;
  checked: boolean;
  onPressHandler: (checked: boolean) => void;
  error?: string;
  testID?: string;
};

export function CorvantaCheckboxInput({
  name,
  content,
  accessibilityLabel,
  checked,
  onPressHandler,
  error,
  testID = `${name}-checkbox`,
}: CorvantaCheckboxInputProps) {
  // The tick answers the press at once, even if the form takes a moment.
  const [selected, setSelected] = useState(checked);

  // `selected` keeps its old value until the next render, so both calls get the same result: from
  // false, the state and the owner both receive true.
  const press = () => {
    setSelected(!selected);
    onPressHandler(!selected);
  };

  // The error style comes last in the list, so its colours win over those of a checked box. An
  // undefined or empty error leaves the box as it is.
  return (
    <View style={styles.input}>
      <Touchable
        role="checkbox"
        aria-checked={selected}
        aria-label={accessibilityLabel}
        testID={testID}
        {...pressBySpace(press)}
        onPress={press}
        style={styles.row}
      >
        <View style={[styles.box, checked && styles.checked, Boolean(error) && styles.invalid]}>
          {selected && <Icon icon="tick" width={16} height={16} color={Colours.Greyscale.White} />}
        </View>
        <View style={styles.content}>{content}</View>
      </Touchable>
      <ErrorLine name={name} role="alert">
        {error}
      </ErrorLine>
    </View>
  );
}

const { CoreBlue } = Colours.Core;
const { ErrorRed, ErrorRedLight } = Colours.Messaging;

/**
 * Declared below the component, which works because it is read only when rendering, after the
 * module has been evaluated.
 */
const styles = StyleSheet.create({
  input: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spaceTokens.xs },
  box: {
    width: spaceTokens.l,
    height: spaceTokens.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius,
    borderColor: Colours.Greyscale.CloudGrey,
  },
  checked: { borderColor: CoreBlue, backgroundColor: CoreBlue },
  invalid: { borderColor: ErrorRed, backgroundColor: ErrorRedLight },
  content: { flex: 1 },
});
