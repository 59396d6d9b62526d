import type { ErrorLike } from '@apollo/client';

import {
  getLaunchDarklyFeatureFlagValue,
  LaunchDarklyFeatureFlagKeysEnum,
} from '@/core/services/featureFlags';
import { logError } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { sessionEpoch } from '@/data/identity/sessionEpoch';

import { setDigitalCardImageBase64, updateUser } from './actions';
import {
  CustomerDigitalCardDocument,
  CustomerDocument,
} from './documents/customerIdentity.generated';
import { updateUserErrorCodes } from './errorCodes';
import { getMembershipNumber, LOYALTY_UNAVAILABLE_ERROR_CODE } from './slice';
import type { Customer, CustomerProfile } from './state';

/** The customer, if one was stored, and the service's errors. */
export type RefetchedCustomer = { customer?: Customer; error?: ErrorLike };

type RefetchOptions = {
  /** For refreshes in the background: a response with errors must not remove stored data. */
  onlyWithoutErrors?: boolean;
  /** Set after the customer was changed, since a running request may return the old record. */
  afterChange?: boolean;
};

type CustomerAnswer = RefetchedCustomer & { shouldSwitchAltura: boolean };

/** Counts changes of the customer. Responses to requests from before a change are outdated. */
let changes = 0;

/** All avatars on a screen ask at once, so they share one request. */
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

/**
 * A response without a customer doesn't mean that there is none, so the stored one stays. Failed
 * requests are returned as `error`, not thrown.
 */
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
  void loadDigitalCard();
  return { customer, error };
}

/** Asks what holds now and stores nothing. Fails without a complete answer. */
export async function readCustomer(): Promise<Customer> {
  const { data, error } = await apolloClient.query({
    query: CustomerDocument,
    ...fromCustomerIdentity,
  });
  if (error) throw error;
  if (!data?.customer) throw new Error('The service returned no customer');
  return data.customer;
}

type CustomerFields = Partial<Omit<Customer, 'profile'>> & { profile?: Partial<CustomerProfile> };

const withProfile = (customer: Customer, { profile, ...fields }: CustomerFields): Customer => ({
  ...customer,
  ...fields,
  // A customer stored without a profile gets the part that is known.
  profile: profile ? ({ ...customer.profile, ...profile } as CustomerProfile) : customer.profile,
});

/**
 * Merges changed fields into the stored customer. Does nothing after a sign-out, nor when somebody
 * other than `customerId` has signed in since the change was sent.
 */
export function patchCustomer(fields: CustomerFields, customerId?: string): void {
  const { account, isLoyaltyServiceUnavailable } = getState().user;
  if (!account || (customerId && account.customerId !== customerId)) return;
  changes += 1;
  dispatch(
    updateUser({
      data: withProfile(account, fields),
      error: isLoyaltyServiceUnavailable ? [LOYALTY_UNAVAILABLE_ERROR_CODE] : undefined,
    }),
  );
}

/** The membership whose code is being loaded, since all avatars refresh the customer at once. */
let cardUnderWay: string | undefined;

/**
 * Stores the membership card's code on the phone if it is missing, for gates without a network.
 * Never fails: the next refresh of the customer tries again.
 */
export async function loadDigitalCard(): Promise<void> {
  const { account, digitalCardImageBase64 } = getState().user;
  const membershipNumber = getMembershipNumber(account);
  if (!membershipNumber || digitalCardImageBase64 || membershipNumber === cardUnderWay) return;
  cardUnderWay = membershipNumber;
  try {
    const { data, error } = await apolloClient.query({
      query: CustomerDigitalCardDocument,
      ...fromCustomerIdentity,
    });
    if (membershipNumber !== getMembershipNumber(getState().user.account)) return;
    const image = data?.customer?.profile?.digitalCard?.base64;
    if (image) dispatch(setDigitalCardImageBase64(image));
    else if (error) throw error;
  } catch (error) {
    logError('Error loading digital card', error);
  } finally {
    cardUnderWay = undefined;
  }
}
