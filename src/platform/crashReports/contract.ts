export type UncaughtErrorHandler = (error: unknown, isFatal?: boolean) => void;

export interface CrashReports {
  start: (settings: { address: string; environment: string; ignoreErrors: string[] }) => void;
  /** Sets a tag on all later reports. A report's own tags override it. */
  setTag: (name: string, value: string) => void;
  captureError: (
    error: Error,
    tags?: Record<string, string>,
    /** Additional data that is shown with the report but can't be searched. */
    extras?: Record<string, unknown>,
  ) => void;
  /** The platform's handler for uncaught errors. Undefined if it can't be replaced. */
  getUncaughtErrorHandler: () => UncaughtErrorHandler | undefined;
  setUncaughtErrorHandler: (handler: UncaughtErrorHandler) => void;
}
