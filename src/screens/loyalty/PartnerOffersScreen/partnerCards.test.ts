/*
 * Checks, market by market, how many cards each of the two partner lists holds, so that a changed
 * market list shows up as a wrong count in its row.
 */
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';

import { getPartnerBenefits, getPartnerOffers } from './partnerCards';

const exchange = () => {};

test.each([
  ['uk-en', 2, 3],
  ['fr-fr', 2, 3],
  ['de-de', 2, 2],
  ['nl-nl', 2, 2],
  ['us-en', 1, 3],
  ['be-nl', 1, 3],
  ['rw-en', 1, 2],
] as const)('in %s there are %i benefits and %i offers', (market, benefits, offers) => {
  createStore().dispatch(setLocale(market));
  expect(getPartnerBenefits(market)).toHaveLength(benefits);
  expect(getPartnerOffers(market, exchange)).toHaveLength(offers);
});
