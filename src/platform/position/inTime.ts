const LONGEST_WAIT_MS = 15_000;

/** Without reception a phone may search forever, so later results are ignored. */
export function inTime<Found>(search: Promise<Found>): Promise<Found> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), LONGEST_WAIT_MS);
  });
  return Promise.race([search, tooLate]).finally(() => clearTimeout(timer));
}
