import type { ErrorLike } from '@apollo/client';

import {
  getLaunchDarklyFeatureFlagValue,
  LaunchDarklyFeatureFlagKeysEnum,
} from '@/core/services/featureFlags';
import { dispatch, getState } from '@/core/store/access';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { sessionEpoch } from '@/data/identity/sessionEpoch';

import { setDigitalCardImageBase64, updateUser } from './actions';
import {
  CustomerDigitalCardDocument,
  CustomerDocument,
} from './documents/customerIdentity.generated';
import { updateUserErrorCodes } from './errorCodes';
import { LOYALTY_UNAVAILABLE_ERROR_CODE } from './slice';
import type { Customer, CustomerProfile } from './state';

/** The customer that was stored, if any, and what the service complained of. */
export type RefetchedCustomer = { customer?: Customer; error?: ErrorLike };

type RefetchOptions = {
  /** A refresh that nobody asked for must not take away what the service fails to say this time. */
  onlyWithoutErrors?: boolean;
};

/** An answer without a customer knows nothing of her: the stored one stays. */
export async function refetchCustomer({
  onlyWithoutErrors = false,
}: RefetchOptions = {}): Promise<RefetchedCustomer> {
  const epoch = sessionEpoch;
  const { data, error } = await apolloClient.query({
    query: CustomerDocument,
    ...fromCustomerIdentity,
  });
  const customer = data?.customer;
  if (!customer || (onlyWithoutErrors && error)) return { error };

  const shouldSwitchAltura = await getLaunchDarklyFeatureFlagValue(
    LaunchDarklyFeatureFlagKeysEnum.UseICLPLoyaltySystem,
  );
  // The flag can take seconds, in which she may have signed out.
  if (epoch !== sessionEpoch) return {};
  dispatch(updateUser({ data: customer, error: updateUserErrorCodes(error), shouldSwitchAltura }));
  return { customer, error };
}

type CustomerFields = Partial<Omit<Customer, 'profile'>> & { profile?: Partial<CustomerProfile> };

const withProfile = (customer: Customer, { profile, ...fields }: CustomerFields): Customer => ({
  ...customer,
  ...fields,
  profile: profile && customer.profile ? { ...customer.profile, ...profile } : customer.profile,
});

/** Lays changed fields over the customer as she is stored now; whoever has signed out stays so. */
export function patchCustomer(fields: CustomerFields): void {
  const { account, isLoyaltyServiceUnavailable } = getState().user;
  if (!account) return;
  dispatch(
    updateUser({
      data: withProfile(account, fields),
      error: isLoyaltyServiceUnavailable ? [LOYALTY_UNAVAILABLE_ERROR_CODE] : undefined,
    }),
  );
}

/** Keeps the membership card on the phone, for gates without a network. */
export async function loadDigitalCard(): Promise<void> {
  const epoch = sessionEpoch;
  const { data, error } = await apolloClient.query({
    query: CustomerDigitalCardDocument,
    ...fromCustomerIdentity,
  });
  if (epoch !== sessionEpoch) return;
  const image = data?.customer?.profile?.digitalCard?.base64;
  if (image) dispatch(setDigitalCardImageBase64(image));
  else if (error) throw error;
}
