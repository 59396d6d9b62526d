import type {
  Currency,
  LoyaltyTierCode,
  ProfileSubscriptionStatus,
  TravelPassTemplateCode,
} from '@/data/schema/customerIdentity.generated';

/** The services send null for unknown values. The app stores their records unchanged. */
type Maybe<T> = T | null;

export type LoyaltyTier = {
  /** The name shown to the traveller. */
  name: Maybe<string>;
  pointsToRemainInTier: Maybe<number>;
  pointsToNextTier: Maybe<number>;
  pointsResetDate: Maybe<string>;
  tripsToRemainInTier: Maybe<number>;
  tripsToNextTier: Maybe<number>;
  code: Maybe<string>;
  tierCode: Maybe<LoyaltyTierCode>;
};

export type Loyalty = {
  membershipNumber: Maybe<string>;
  registrationDateTime: Maybe<string>;
  membershipStartDateTime: Maybe<string>;
  membershipEndDateTime: Maybe<string>;
  points: Maybe<number>;
  status: Maybe<string>;
  rewardPoints: Maybe<number>;
  statusPoints: Maybe<number>;
  numberOfTrips: Maybe<number>;
  /** True once the customer has stopped earning points. */
  optedOutOfRewards: Maybe<boolean>;
  tier: Maybe<LoyaltyTier>;
};

/** A travel pass. */
export type ProfileSubscription = {
  bookingReference: Maybe<string>;
  travelPassReference: Maybe<string>;
  startDate: Maybe<string>;
  endDate: Maybe<string>;
  status: Maybe<ProfileSubscriptionStatus>;
  code: Maybe<TravelPassTemplateCode>;
  price: Maybe<number>;
  currency: Maybe<Currency>;
};

/** A payment card. */
export type SavedCard = {
  additionalData: Maybe<{ cardBin: Maybe<string> }>;
  alias: Maybe<string>;
  aliasType: Maybe<string>;
  billingAddress: Maybe<{
    houseNumberOrName: Maybe<string>;
    street: Maybe<string>;
    city: Maybe<string>;
    stateOrProvince: Maybe<string>;
    postalCode: Maybe<string>;
    country: Maybe<string>;
  }>;
  card: Maybe<{
    number: Maybe<string>;
    holderName: Maybe<string>;
    expiryMonth: Maybe<string>;
    expiryYear: Maybe<string>;
  }>;
  contractTypes: Maybe<string[]>;
  creationDate: Maybe<string>;
  firstPspReference: Maybe<string>;
  name: Maybe<string>;
  paymentMethodVariant: Maybe<string>;
  recurringDetailReference: Maybe<string>;
  variant: Maybe<string>;
};

export type CustomerProfile = {
  customerId: Maybe<string>;
  nationality: Maybe<string>;
  dateOfBirth: Maybe<string>;
  /** The customer's id in the operator's customer database. */
  salesforceId: Maybe<string>;
  savedCardsReference: Maybe<string>;
  roles: Maybe<{ name: Maybe<string> }[]>;
  businessProfile: Maybe<{ businessId: Maybe<string> }>;
  /** Missing if the customer isn't a member of the club. */
  loyalty?: Maybe<Loyalty>;
  subscriptions: Maybe<ProfileSubscription[]>;
  savedCards: Maybe<SavedCard[]>;
};

export type Customer = {
  id: Maybe<string>;
  customerId: string;
  firstName: Maybe<string>;
  lastName: Maybe<string>;
  email: Maybe<string>;
  phoneNumber: Maybe<string>;
  phoneNumberParts: Maybe<{ phoneNumber: Maybe<string>; countryCode: Maybe<string> }>;
  /** Missing after a restart, since the pass phrase is never saved. */
  secondContact: Maybe<{ name: Maybe<string>; passphrase?: Maybe<string> }>;
  address: Maybe<{
    street: Maybe<string>;
    city: Maybe<string>;
    postCode: Maybe<string>;
    country: Maybe<string>;
  }>;
  profile: Maybe<CustomerProfile>;
};

export type UserState = {
  /** A customer is signed in if and only if this is set. */
  account: Customer | null;
  digitalCardImageBase64: string | null;
  clubCorvanta: { hasRegisteredInApp: boolean; hasSeenWelcomeMessage: boolean };
  /**
   * The last response had no loyalty data because the service was down. Whether a customer without
   * a stored membership is a member isn't known then.
   */
  isLoyaltyServiceUnavailable: boolean;
};

export const initialUser: UserState = {
  account: null,
  digitalCardImageBase64: null,
  clubCorvanta: { hasRegisteredInApp: false, hasSeenWelcomeMessage: false },
  isLoyaltyServiceUnavailable: false,
};
