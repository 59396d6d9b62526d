import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export type CorvantaClubNumberInputProps = Omit<TextInputProps, 'onChange'> & {
  name?: string;
  label?: string;
  hint?: string;
  isDisabled?: boolean;
  isError?: boolean;
  errorLabel?: string;
  /** Receives the typed digits, without the prefix that every number shares. */
  onChange?: (typed: string) => void;
  ref?: Ref<TextInput>;
};

export function CorvantaClubNumberInput(_props: CorvantaClubNumberInputProps) {
  return null;
}
