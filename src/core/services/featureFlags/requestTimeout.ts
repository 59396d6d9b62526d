const PATIENCE_MS = 8000;

/** The same operation with an end: when time runs out it fails with a text, and goes on unheard. */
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

/** Only a time-out fails with a text. */
export const isTimeout = (error: unknown) => typeof error === 'string';
