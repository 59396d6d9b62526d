export type FeedbackRecord = {
  message?: string | null;
  isError?: boolean;
  /**
   * Whether there is a tab bar below the screen. Without one the toast leaves room for the home
   * bar.
   */
  hasBottomTabs?: boolean;
  /** Enables links in the message. Called with addresses that aren't web addresses. */
  onPressHyperLink?: ((address: string) => void) | null;
  link?: { text: string; action: () => void };
};
