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
  /** The customer has just been changed, so an answer that is on its way may not know of it. */
  afterChange?: boolean;
};

type CustomerAnswer = RefetchedCustomer & { shouldSwitchAltura: boolean };

/** Counts what has changed the customer. Answers to questions from before a change are out of date. */
let changes = 0;

/** Every avatar on the screen asks at once, and one request serves them all. */
let underWay: { epoch: number; changes: number; answer: Promise<CustomerAnswer> } | undefined;

async function askForCustomer(): Promise<CustomerAnswer> {
  const { data, error } = await apolloClient.query({
    query: CustomerDocument,
    ...fromCustomerIdentity,
  });
  const customer = data?.customer ?? undefined;
  const shouldSwitchAltura =
    customer !== undefined &&
    (await getLaunchDarklyFeatureFlagValue(LaunchDarklyFeatureFlagKeysEnum.UseICLPLoyaltySystem));
  return { customer, error, shouldSwitchAltura };
}

function joinRequest(): Promise<CustomerAnswer> {
  if (underWay?.epoch === sessionEpoch && underWay.changes === changes) return underWay.answer;
  const answer = askForCustomer().finally(() => {
    if (underWay?.answer === answer) underWay = undefined;
  });
  underWay = { epoch: sessionEpoch, changes, answer };
  return answer;
}

/** An answer without a customer knows nothing of her: the stored one stays. */
export async function refetchCustomer({
  onlyWithoutErrors = false,
  afterChange = false,
}: RefetchOptions = {}): Promise<RefetchedCustomer> {
  if (afterChange) changes += 1;
  const asked = { epoch: sessionEpoch, changes };
  const { customer, error, shouldSwitchAltura } = await joinRequest();
  if (asked.epoch !== sessionEpoch) return {};
  if (asked.changes !== changes) return refetchCustomer({ onlyWithoutErrors });
  if (!customer || (onlyWithoutErrors && error)) return { error };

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
  changes += 1;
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
