/*
 * Wraps the control given as `children` and holds no state: the caller decides on the error and
 * supplies its text. `name` goes into the test ids of label and error, and the footer follows
 * last.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';

import { inputLabelStyles } from './styles';

export type LabelledProps = {
  name: string;
  /**
   * Only undefined leaves the label out; an empty string still takes up the label's padding.
   */
  label?: string;
  /**
   * Draws nothing alone: with an empty `errorLabel` there is no error line.
   */
  isError?: boolean;
  /** Shown only if `isError` is set. */
  errorLabel?: string;
};

/** The layout of the account forms: the label above the control, the error below. */
export function Labelled({
  name,
  label,
  isError = false,
  errorLabel,
  children,
  footer,
}: LabelledProps & { children: ReactNode; footer?: ReactNode }) {
  return (
    <View style={inputLabelStyles.wrapper}>
      {label !== undefined && (
        <LegacyCorvantaText
          testID={`label-${name}`}
          fontType="medium"
          style={inputLabelStyles.label}
        >
          {label}
        </LegacyCorvantaText>
      )}
      {children}
      {isError && Boolean(errorLabel) && (
        <LegacyCorvantaText
          testID={`error-label-${name}`}
          aria-live="polite"
          style={inputLabelStyles.error}
        >
          {errorLabel}
        </LegacyCorvantaText>
      )}
      {footer}
    </View>
  );
}
