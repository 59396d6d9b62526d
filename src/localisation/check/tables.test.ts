/*
 * Runs the check on the real tables, one test per market, and looks up the targets of links in the
 * app among the exported screen names.
 */
import * as screens from '@/core/navigation/names';

import { MarketCode } from '../markets';
import { tables } from '../tables';
import { findFaults } from './faults';
import { flatten, getTargets } from './rules';

test.each(Object.values(MarketCode))('%s translates everything that English has', market =>
  expect(findFaults(market)).toEqual([]),
);

/** Checks English only, since translations must have the same links. */
test('links inside the app open screens that exist', () => {
  const opened = [...flatten(tables['en-GB']).values()]
    .flatMap(getTargets)
    .filter(target => !target.includes('http') && target !== '/')
    .map(target => target.replace('corvanta://dl/navigate/push/', ''));
  // Compares with the export names, so a renamed export fails here.
  expect(opened.filter(screen => !(screen in screens))).toEqual([]);
});
