/**
 * Rejects if the phone takes longer than the given time, since some native calls never answer.
 * Later results are ignored.
 */
export function inTime<Found>(milliseconds: number, search: Promise<Found>): Promise<Found> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), milliseconds);
  });
  return Promise.race([search, tooLate]).finally(() => clearTimeout(timer));
}
