const LONGEST_PAUSE_MS = 60_000;

const wait = (milliseconds: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, milliseconds);
  });

/** Retries until it succeeds, at least once a minute. Without `mostTries` it never gives up. */
export async function patiently<Result>(
  read: () => Promise<Result>,
  { firstPauseMs = 100, mostTries = Infinity } = {},
): Promise<Result> {
  let pause = firstPauseMs;
  for (let tries = 1; ; tries += 1) {
    try {
      return await read();
    } catch (error) {
      if (tries >= mostTries) throw error;
      await wait(pause);
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
    }
  }
}
