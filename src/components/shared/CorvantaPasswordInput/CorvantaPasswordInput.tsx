import type { CorvantaTextInputProps } from '@/components/shared/CorvantaTextInput';

export type CorvantaPasswordInputProps = CorvantaTextInputProps;

export function CorvantaPasswordInput(_props: CorvantaPasswordInputProps) {
  return null;
}
