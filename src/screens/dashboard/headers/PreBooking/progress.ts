/** A place at rest reports its index with an error of rounding. */
const ROUNDING = 1e-6;

/** The place that slides in gives its name as soon as it moves; also when the traveller swipes back. */
export function getPlaceIndex(progress: number, count: number): number {
  const next = Math.ceil(progress - ROUNDING) % count;
  return next < 0 ? next + count : next + 0;
}
