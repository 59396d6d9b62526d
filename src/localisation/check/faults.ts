/*
 * Compares one market's texts with the English ones and drops the differences that allowed.ts
 * excuses. Exceptions that match no difference become lines too, so an empty result means that
 * both agree.
 */
import { getLocale } from '../markets';
import type { MarketCode } from '../markets';
import { tables } from '../tables';
import { allowed } from './allowed';
import { findDifferences, flatten } from './rules';

/** One line, with market and key, for each text that doesn't match the English one. */
export function findFaults(market: MarketCode): string[] {
  // Without a locale, English is compared with itself, and only rules about the text alone can
  // find something.
  const locale = getLocale(market) ?? 'en-GB';
  const english = flatten(tables['en-GB']);
  const differences = findDifferences(flatten(tables[locale]), english, market, locale);
  const allowedHere = allowed
    .filter(({ markets }) => markets.includes(market))
    .flatMap(({ keys, what }) => keys.map(key => ({ key, what })));

  const faults = differences.filter(
    ({ key, what }) => !allowedHere.some(it => it.key === key && what.startsWith(it.what)),
  );
  const notNeeded = allowedHere.filter(
    ({ key, what }) => !differences.some(it => it.key === key && it.what.startsWith(what)),
  );
  return [
    ...faults.map(({ key, what }) => `${market} ${key} ${what}`),
    ...notNeeded.map(({ key }) => `${market} ${key} is allowed for nothing`),
  ];
}
