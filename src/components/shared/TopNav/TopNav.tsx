import type { IconName } from '@/components/shared/Icon';

export type TopNavProps = {
  title?: string;
  mode?: 'light' | 'dark';
  icon?: IconName;
  onClose?: () => void;
  hasInput?: boolean;
  inputValue?: string;
  inputName?: string;
  onChange?: (text: string) => void;
  onBlur?: () => void;
  onReset?: () => void;
  testID?: string;
};

export function TopNav(_props: TopNavProps) {
  return null;
}
