const PATIENCE_MS = 8000;

/**
 * Rejects with a text if the operation takes too long. The operation itself goes on, but its result
 * is ignored.
 */
export const requestTimeout =
  <Args extends unknown[], Result>(
    operation: (...args: Args) => Promise<Result>,
    limit = PATIENCE_MS,
  ) =>
  (...args: Args): Promise<Result> =>
    new Promise((resolve, reject) => {
      // oxlint-disable-next-line prefer-promise-reject-errors -- reports tell a time-out by its text
      const timer = setTimeout(() => reject(`Request timed out after ${limit}ms!`), limit);
      operation(...args)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    });

/** Only a time-out rejects with a text. */
export const isTimeout = (error: unknown) => typeof error === 'string';
