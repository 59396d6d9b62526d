/*
 * Tells whether the news was last read in an older version than the current one, or never, by
 * comparing versions number by number.
 */
import { WHATS_NEW_APP_VERSION } from '@/screens/settings/WhatsNewScreen/version';

const VERSION = /^v?(\d+)(?:\.(\d+))?(?:\.(\d+))?(-)?/;

/** Missing numbers count as 0, and a pre-release is older than its release. */
const readVersion = (text: string): number[] => {
  // '10.0.0-beta.2' gives [10, 0, 0, 0], and text that doesn't match gives [0, 0, 0, 1].
  const [, major, minor, patch, preRelease] = VERSION.exec(text) ?? [];
  return [Number(major ?? 0), Number(minor ?? 0), Number(patch ?? 0), preRelease ? 0 : 1];
};

const isOlder = (version: string, other: string): boolean => {
  const numbers = readVersion(version);
  const others = readVersion(other);
  // The first difference decides: 9.10.0 is older than 10.0.0 because 9 < 10, whatever follows.
  const differing = numbers.findIndex((number, place) => number !== others[place]);
  return differing >= 0 && Number(numbers[differing]) < Number(others[differing]);
};

export const shouldShowWhatsNew = (viewedVersion: string | null): boolean =>
  !viewedVersion || isOlder(viewedVersion, WHATS_NEW_APP_VERSION);
