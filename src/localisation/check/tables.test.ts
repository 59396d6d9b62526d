import * as screens from '@/core/navigation/names';
import { getLocale, MarketCode } from '../markets';
import { tables } from '../tables';
import { allowed } from './allowed';
import { findDifferences, flatten, getTargets } from './rules';

const english = flatten(tables['en-GB']);

test.each(Object.values(MarketCode))('%s says all that English says', market => {
  const locale = getLocale(market) ?? 'en-GB';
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

  expect([
    ...faults.map(({ key, what }) => `${market} ${key} ${what}`),
    ...notNeeded.map(({ key }) => `${market} ${key} is allowed for nothing`),
  ]).toEqual([]);
});

/** English alone: every translation has to open the same screens. */
test('links inside the app open screens that exist', () => {
  const opened = [...english.values()]
    .flatMap(getTargets)
    .filter(target => !target.includes('http') && target !== '/')
    .map(target => target.replace('corvanta://dl/navigate/push/', ''));
  expect(opened.filter(screen => !(screen in screens))).toEqual([]);
});
