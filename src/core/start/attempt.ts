import { logError } from '@/core/services/logError';

/** One step of the start. A step that fails is reported and the start goes on: a root always shows. */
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
