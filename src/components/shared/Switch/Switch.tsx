import type { SwitchProps } from 'react-native';

export type { SwitchProps };

export function Switch(_props: SwitchProps) {
  return null;
}
