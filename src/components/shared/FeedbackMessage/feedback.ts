export type FeedbackRecord = {
  message?: string | null;
  isError?: boolean;
  /** The screen stands on the tab bar, which keeps the toast clear of the home indicator. */
  hasBottomTabs?: boolean;
  /** Turns on links in the message; receives every address that is no web address. */
  onPressHyperLink?: ((address: string) => void) | null;
  link?: { text: string; action: () => void };
};
