import type { PressableProps } from 'react-native';

export type RadioButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  variant?: 'dark' | 'light';
  error?: boolean;
  checked?: boolean;
};

export function RadioButton(_props: RadioButtonProps) {
  return null;
}
