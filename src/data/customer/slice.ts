import { createNextState, createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

import { initialUser } from './state';
import type { Customer } from './state';

type CustomerAnswer = {
  /** Null signs the traveller out. */
  data?: Customer | null;
  /** The error codes returned with the customer. */
  error?: string[];
  /** Whether the new loyalty programme applies, which shows the fourth tier as the fifth. */
  shouldSwitchAltura?: boolean;
};

/** Returned with a customer whose loyalty data couldn't be loaded. */
export const LOYALTY_UNAVAILABLE_ERROR_CODE = 'LOYALTY_UNAVAILABLE_ERROR';

export const isLoyaltyUnavailableError = (codes: string[]): boolean =>
  codes.includes(LOYALTY_UNAVAILABLE_ERROR_CODE);

export const getMembershipNumber = (customer: Customer | null) =>
  customer?.profile?.loyalty?.membershipNumber;

/** Changes only the tier's name and codes, in a copy of the record. */
const withAlturaTier = (customer: Customer): Customer =>
  createNextState(customer, ({ profile }) => {
    const tier = profile?.loyalty?.tier;
    if (tier?.tierCode !== LoyaltyTierCode.TIER4) return;

    tier.name = 'Altura';
    tier.code = 'Tier5';
    tier.tierCode = LoyaltyTierCode.TIER5;
  });

/** The customer's membership as it was last known, since the loyalty service didn't return it. */
const withKnownLoyalty = (customer: Customer, known: Customer): Customer => ({
  ...customer,
  profile: customer.profile && {
    ...customer.profile,
    loyalty: customer.profile.loyalty ?? known.profile?.loyalty,
  },
});

export const customerSlice = createSlice({
  name: 'user',
  initialState: initialUser,
  reducers: {
    updateUser(state, { payload }: PayloadAction<CustomerAnswer>) {
      const answer = payload.data ?? null;
      const customer = answer && payload.shouldSwitchAltura ? withAlturaTier(answer) : answer;
      const known = customer?.customerId === state.account?.customerId ? state.account : null;
      const isUnavailable = isLoyaltyUnavailableError(payload.error ?? []);

      const membershipNumber = getMembershipNumber(state.account);
      state.account =
        customer && known && isUnavailable ? withKnownLoyalty(customer, known) : customer;
      // Anyone can use the card's code, so it must never be shown to the next customer. Whoever
      // joins the club again has a new one too.
      if (!known || getMembershipNumber(state.account) !== membershipNumber) {
        state.digitalCardImageBase64 = null;
      }
      state.isLoyaltyServiceUnavailable = isUnavailable;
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
