const FIRST_PAUSE_MS = 100;
const LONGEST_PAUSE_MS = 60_000;

const wait = (milliseconds: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, milliseconds);
  });

/** Retries until it succeeds, at least once a minute. */
export async function patiently<Result>(read: () => Promise<Result>): Promise<Result> {
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    try {
      return await read();
    } catch {
      await wait(pause);
    }
  }
}
