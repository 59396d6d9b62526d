/*
 * Draws a one-time code as a row of cells over a single text field. The parent owns the code:
 * typing and taps both go out through `onChange`, and the cells only change once the new `value`
 * comes back. An error colours the cells and adds a line below them.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import {
  CodeField as OneTimeCode,
  Cursor,
  useClearByFocusCell,
} from 'react-native-confirmation-code-field';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { ErrorLine } from '@/components/shared/CorvantaTextInput/ErrorLine';
import { getSpokenField } from '@/components/shared/CorvantaTextInput/spokenField';
import { spaceTokens } from '@/components/shared/tokens';
import { closeKeyboard } from '@/platform/keyboard';
import { TextInput } from '@/platform/text';

import { styles } from './CodeField.styles';

export type CodeFieldProps = {
  label?: string;
  cellCount?: number;
  value?: string;
  onChange?: (code: string) => void;
  onBlur?: () => void;
  /**
   * Becomes the label's test ID and the end of the field's, and is handed to the error line.
   */
  name?: string;
  /** Any text marks the cells as invalid. */
  error?: string;
};

export function CodeField({
  label,
  cellCount = 6,
  value = '',
  onChange = () => {},
  onBlur,
  name,
  error,
}: CodeFieldProps) {
  const isError = Boolean(error);
  // The hook finds the tapped cell from the layouts that `getCellLayoutHandler` collects, so each
  // cell must pass its own index. A tap on index 2 of "204816" calls `onChange` with "20".
  const [clearByTap, getCellLayoutHandler] = useClearByFocusCell({ value, setValue: onChange });

  const isComplete = value.length === cellCount;
  // Runs when completeness changes, not on each digit, and also on mounting with a full code.
  // Deleting a digit and typing it again closes the keyboard once more.
  useEffect(() => {
    if (isComplete) closeKeyboard();
  }, [isComplete]);

  // The spread props come first, so the explicit ones after them win. In a cell, an empty symbol
  // falls through to the cursor, which appears only where the next digit goes. `focusedCell` stays
  // last in the list, as it has to override `wrongCell`.
  return (
    <View style={styles.wrapper}>
      {label && (
        <CorvantaText testID={name} margin={spaceTokens.xs}>
          {label}
        </CorvantaText>
      )}
      <OneTimeCode
        {...clearByTap}
        {...getSpokenField({ label, isError, errorLabel: error })}
        testID={`code-field-${name}`}
        InputComponent={TextInput}
        value={value}
        onChangeText={onChange}
        onBlur={onBlur}
        cellCount={cellCount}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        // Otherwise "Done" above an iPhone's number keys leaves them open.
        submitBehavior="blurAndSubmit"
        // Without a caret Android doesn't offer to paste.
        caretHidden={false}
        renderCell={({ index, symbol, isFocused }) => (
          <PlainText
            key={index}
            testID={`code-field-text-${index}`}
            aria-hidden
            // Large anyway, and the cells share one line.
            allowFontScaling={false}
            onLayout={getCellLayoutHandler(index)}
            style={[
              styles.cell,
              index > 0 && styles.nextCell,
              isError && styles.wrongCell,
              isFocused && styles.focusedCell,
            ]}
          >
            {symbol || (isFocused && <Cursor />)}
          </PlainText>
        )}
      />
      {isError && <ErrorLine name={name}>{error}</ErrorLine>}
    </View>
  );
}
