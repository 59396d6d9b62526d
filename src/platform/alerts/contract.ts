export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertOptions = {
  /** Whether a press beside the dialog, or "back", closes it without an answer. */
  cancelable?: boolean;
  onDismiss?: () => void;
};

/** The system's dialog over everything else. Without buttons it has "OK". */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
