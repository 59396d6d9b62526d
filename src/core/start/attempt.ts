import { logError } from '@/core/services/logError';

/**
 * Runs one step of the start. A failure is reported, and the start goes on, so that a first screen
 * always shows.
 */
export async function attempt<Result>(
  step: string,
  run: () => Result | Promise<Result>,
): Promise<Result | undefined> {
  try {
    return await run();
  } catch (error) {
    logError(`start, ${step}`, error);
    return undefined;
  }
}
