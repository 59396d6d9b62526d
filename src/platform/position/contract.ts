/** In decimal degrees. */
export type Position = { latitude: number; longitude: number };

export type PositionOptions = {
  enableHighAccuracy: boolean;
  /** The maximum age of a known position, in milliseconds. Without it a new one is determined. */
  maximumAge?: number;
};

/** Without reception a phone may search forever. */
export const LONGEST_SEARCH_MS = 15_000;

/** Returns the phone's position once. Rejects if it is refused, unavailable, or takes too long. */
export type GetPosition = (options: PositionOptions) => Promise<Position>;
