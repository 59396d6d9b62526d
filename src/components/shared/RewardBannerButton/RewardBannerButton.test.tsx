/*
 * Checks the discount hook against a real store. Each row picks a market, writes points and a
 * membership number into a sample customer and reads the formatted value. The same mounted hook
 * must then lose that value once the loyalty service is reported as unavailable.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';
import { LOYALTY_UNAVAILABLE_ERROR_CODE } from '@/data/customer/slice';
import type { MarketCode } from '@/localisation';

import { useRewardBannerDiscountValue } from '.';
import { sampleCustomers } from '../../../../simulator/samples/customers';

// Points above the cap count as the cap: 5000 become 1200 in pounds, which is 6 steps of 200, and
// 6 * 200 / 40 gives £30. In euros 1019 points hold 5 full steps of 170, so 850 / 34 gives €25.
test.each<[MarketCode, number, string | null, string | undefined]>([
  ['uk-en', 199, '1', undefined],
  ['uk-en', 200, '1', '£5'],
  ['uk-en', 399, '1', '£5'],
  ['uk-en', 5000, '1', '£30'],
  ['fr-fr', 1019, '1', '€25'],
  ['us-en', 510, '1', '$15'],
  ['uk-en', 1200, null, undefined],
])('in %s, %s points with the number %s are worth %s', (market, rewardPoints, number, worth) => {
  const store = createStore();
  store.dispatch(setLocale(market));
  // A copy, since the assignment below would otherwise change the sample for the next rows.
  const customer = structuredClone(sampleCustomers.tier1);
  Object.assign(customer.profile?.loyalty ?? {}, { rewardPoints, membershipNumber: number });
  store.dispatch(updateUser({ data: customer }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useRewardBannerDiscountValue, { wrapper });
  expect(result.current).toBe(worth);
  act(() => {
    store.dispatch(updateUser({ data: customer, error: [LOYALTY_UNAVAILABLE_ERROR_CODE] }));
  });
  expect(result.current).toBeUndefined();
});
