import type { ReactNode } from 'react';
import type { TextInputProps } from 'react-native';

export type PhoneNumber = { countryCode: string; number: string };

export type CorvantaPhoneInputProps = Omit<TextInputProps, 'onChange' | 'value'> & {
  name?: string;
  label?: string;
  /** Read once, when the field is first shown. */
  value?: Partial<PhoneNumber>;
  /**
   * Its first report is the untouched value, in which an unknown dial code has become the market's:
   * a form sends the stored number as it was until a later report differs.
   */
  onChange: (value: PhoneNumber) => void;
  isDisabled?: boolean;
  isError?: boolean;
  errorLabel?: string;
  endIcon?: ReactNode;
};

export function CorvantaPhoneInput(_props: CorvantaPhoneInputProps) {
  return null;
}
