/** In decimal degrees. */
export type Position = { latitude: number; longitude: number };

export type PositionOptions = {
  enableHighAccuracy: boolean;
  /** An answer may be this old, in milliseconds; without it only a new one counts. */
  maximumAge?: number;
};

/** One position of the phone, or a failure: refused, unavailable, or too late. */
export type GetPosition = (options: PositionOptions) => Promise<Position>;
