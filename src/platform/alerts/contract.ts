export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertOptions = {
  /**
   * Whether the traveller can close the dialog without answering: with a press beside it, or the
   * back button.
   */
  cancelable?: boolean;
  onDismiss?: () => void;
};

/** Shows a system dialog. Without buttons it has an "OK". */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
