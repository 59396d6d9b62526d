import type { ReactNode, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export type CorvantaTextInputProps = TextInputProps & {
  /** Names the field in test ids. */
  name?: string;
  label?: string;
  isDisabled?: boolean;
  isError?: boolean;
  /** Shown only while `isError` is set. */
  errorLabel?: string;
  endIcon?: ReactNode;
  passwordStrength?: boolean;
  removeMargin?: boolean;
  ref?: Ref<TextInput>;
};

export function CorvantaTextInput(_props: CorvantaTextInputProps) {
  return null;
}
