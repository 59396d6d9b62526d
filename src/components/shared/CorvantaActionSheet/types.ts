import type { ActionSheetProps } from 'react-native-actions-sheet';

export type CorvantaActionSheetProps = Omit<ActionSheetProps, 'onClose'> & {
  isVisible?: boolean;
  title?: string;
  /** The cross only calls `onClose`: the sheet goes when its owner turns `isVisible` off. */
  showCloseButton?: boolean;
  /** Called once for each closing, by whatever way. */
  onClose?: () => void;
  fullHeight?: boolean;
  testID?: string;
};
