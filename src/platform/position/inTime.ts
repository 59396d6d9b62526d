const LONGEST_WAIT_MS = 15_000;

/** A phone without reception can search for ever; what it finds too late is dropped. */
export function inTime<Found>(search: Promise<Found>): Promise<Found> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), LONGEST_WAIT_MS);
  });
  return Promise.race([search, tooLate]).finally(() => clearTimeout(timer));
}
