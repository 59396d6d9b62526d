export type FeedbackRecord = {
  message?: string | null;
  isError?: boolean;
  /** For failures to load what the screen shows: nobody needs to know once she has left it. */
  isOnlyForScreen?: boolean;
  /** Enables links in the message. Called with addresses that aren't web addresses. */
  onPressHyperLink?: ((address: string) => void) | null;
  link?: { text: string; action: () => void };
};
