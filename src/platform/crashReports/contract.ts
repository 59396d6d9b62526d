export type UncaughtErrorHandler = (error: unknown, isFatal?: boolean) => void;

export interface CrashReports {
  start: (settings: { address: string; environment: string; ignoreErrors: string[] }) => void;
  /** A tag that every later report carries, unless it sets its own. */
  setTag: (name: string, value: string) => void;
  captureError: (
    error: Error,
    tags?: Record<string, string>,
    /** What is only read in the report and never searched for. */
    extras?: Record<string, unknown>,
  ) => void;
  /** What the platform does with an uncaught error; nothing when it can't be replaced. */
  getUncaughtErrorHandler: () => UncaughtErrorHandler | undefined;
  setUncaughtErrorHandler: (handler: UncaughtErrorHandler) => void;
}
