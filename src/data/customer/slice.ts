import { createNextState, createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

import { initialUser } from './state';
import type { Customer } from './state';

type CustomerAnswer = {
  /** No customer signs the traveller out. */
  data?: Customer | null;
  /** The error codes that came beside the customer. */
  error?: string[];
  /** Under the new loyalty programme the fourth tier is shown as the fifth. */
  shouldSwitchAltura?: boolean;
};

/** The loyalty part of a customer is missing, while the rest came back. */
export const LOYALTY_UNAVAILABLE_ERROR_CODE = 'LOYALTY_UNAVAILABLE_ERROR';

export const isLoyaltyUnavailableError = (codes: string[]): boolean =>
  codes.includes(LOYALTY_UNAVAILABLE_ERROR_CODE);

/** Points and dates stay those of the fourth tier, and the given record stays as it is. */
const withAlturaTier = (customer: Customer): Customer =>
  createNextState(customer, ({ profile }) => {
    const tier = profile?.loyalty?.tier;
    if (tier?.tierCode !== LoyaltyTierCode.TIER4) return;

    tier.name = 'Altura';
    tier.code = 'Tier5';
    tier.tierCode = LoyaltyTierCode.TIER5;
  });

export const customerSlice = createSlice({
  name: 'user',
  initialState: initialUser,
  reducers: {
    updateUser(state, { payload }: PayloadAction<CustomerAnswer>) {
      const customer = payload.data ?? null;

      // The card's code lets its bearer in: it must never be shown to the next customer.
      if (customer?.customerId !== state.account?.customerId) state.digitalCardImageBase64 = null;
      state.account = customer && payload.shouldSwitchAltura ? withAlturaTier(customer) : customer;
      state.isLoyaltyServiceUnavailable = isLoyaltyUnavailableError(payload.error ?? []);
    },
    setWelcomeMessageSeen(state, { payload }: PayloadAction<boolean>) {
      state.clubCorvanta.hasSeenWelcomeMessage = payload;
    },
    setDigitalCardImageBase64(state, { payload }: PayloadAction<string>) {
      state.digitalCardImageBase64 = payload;
    },
  },
});

export default customerSlice.reducer;
