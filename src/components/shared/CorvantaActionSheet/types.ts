import type { ActionSheetProps } from 'react-native-actions-sheet';

export type CorvantaActionSheetProps = Omit<ActionSheetProps, 'onClose'> & {
  isVisible?: boolean;
  title?: string;
  /**
   * The close button only calls `onClose`. The sheet closes when its parent sets `isVisible` to
   * false.
   */
  showCloseButton?: boolean;
  /** Called once each time the sheet closes, whatever closed it. */
  onClose?: () => void;
  fullHeight?: boolean;
  testID?: string;
};
