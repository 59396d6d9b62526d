export type Feedback = {
  message?: string | null;
  isError?: boolean;
  hasBottomTabs?: boolean;
  /** Turns on links in the message; receives every address that is no web address. */
  onPressHyperLink?: ((address: string) => void) | null;
  link?: { text: string; action: () => void };
};
