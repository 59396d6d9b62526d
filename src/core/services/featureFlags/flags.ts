/*
 * Reads a single flag and turns every failure into `false`, so callers need no error handling of
 * their own. The wait for the shared client is limited in time, and what went wrong goes to
 * `logError`.
 */
import { logError } from '../logError';
import { getLaunchDarklyClient } from './client';
import { requestTimeout } from './requestTimeout';

export const LaunchDarklyFeatureFlagKeysEnum = {
  IncludeSpecialCharacterForPasswordRequirements:
    'include-special-character-for-password-requirements',
  UseICLPLoyaltySystem: 'use-iclp-loyalty-system',
  ShowPromoWidget: 'show-promo-widget',
  ShowForceUpgradeScreen: 'show-force-upgrade-screen',
  ShowLowestFareFinder: 'show-lowest-fare-finder',
  ShowLowestFareFinderWidget: 'show-lowest-fare-finder-widget',
} as const;

export type FeatureFlag =
  (typeof LaunchDarklyFeatureFlagKeysEnum)[keyof typeof LaunchDarklyFeatureFlagKeysEnum];

/**
 * An `Error` with a message becomes its own label. A time-out rejects with a text, so it gets the
 * sentence that names the flag.
 */
const getLabel = (key: FeatureFlag, error: unknown): string =>
  error instanceof Error && error.message
    ? error.message
    : `Unable to get the flag '${key}' from LaunchDarkly`;

/** Returns false if the flag can't be read. */
export async function getLaunchDarklyFeatureFlagValue(key: FeatureFlag): Promise<boolean> {
  try {
    const client = await requestTimeout(getLaunchDarklyClient)();
    // Without `await` a rejected lookup would skip the `catch` below and reach the caller.
    return await client.boolVariation(key, false);
  } catch (error) {
    logError(getLabel(key, error), error);
    return false;
  }
}
