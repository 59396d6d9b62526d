/** Allows for rounding errors in the reported index. */
const ROUNDING = 1e-6;

/** The name changes as soon as the next place starts to slide in, in either direction. */
export function getPlaceIndex(progress: number, count: number): number {
  const next = Math.ceil(progress - ROUNDING) % count;
  return next < 0 ? next + count : next + 0;
}
