/**
 * Starts as not yet asked; one action later replaces all three fields together.
 */
export type RateAppState = {
  hasRatedApp: boolean;
  hasBeenAskedToRateApp: boolean;
  lastAskedToRateApp: unknown;
};

export const initialRateApp: RateAppState = {
  hasRatedApp: false,
  hasBeenAskedToRateApp: false,
  lastAskedToRateApp: null,
};
