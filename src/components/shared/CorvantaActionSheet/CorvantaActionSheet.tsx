import type { ActionSheetProps } from 'react-native-actions-sheet';

export type CorvantaActionSheetProps = ActionSheetProps & {
  isVisible?: boolean;
  title?: string;
  showCloseButton?: boolean;
  fullHeight?: boolean;
  testID?: string;
};

export function CorvantaActionSheet(_props: CorvantaActionSheetProps) {
  return null;
}
