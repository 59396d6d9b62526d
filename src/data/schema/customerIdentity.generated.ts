/**
 * Lists the fixed string values of a customer account schema: bookings, invitations, loyalty,
 * profile, subscriptions and travel passes. Each constant is paired with a type of the same name,
 * which is the union of its values; TypeScript keeps values and types apart, so one import brings
 * both. Without as const the values would widen to string and the union would accept any text. The
 * objects are read-only to the compiler but not frozen at run time.
 */
export const BookingSearchType = {
  ALL: 'ALL',
  PAST_BOOKINGS: 'PAST_BOOKINGS',
  UPCOMING_BOOKINGS: 'UPCOMING_BOOKINGS',
} as const;
export type BookingSearchType = (typeof BookingSearchType)[keyof typeof BookingSearchType];

/**
 * Has the same members as Currency in gateway.generated.ts. Both are plain string unions, so
 * values of one are accepted as the other, yet re-exporting both files with export * from one
 * module would clash on the name.
 */
export const Currency = {
  EUR: 'EUR',
  GBP: 'GBP',
  USD: 'USD',
} as const;
export type Currency = (typeof Currency)[keyof typeof Currency];

export const Direction = {
  INBOUND: 'INBOUND',
  OUTBOUND: 'OUTBOUND',
} as const;
export type Direction = (typeof Direction)[keyof typeof Direction];

export const InvitationErrorCode = {
  DUPLICATE: 'DUPLICATE',
  EMAIL_NOT_SENT: 'EMAIL_NOT_SENT',
  INTERNAL_SERVER_ERROR: 'INTERNAL_SERVER_ERROR',
} as const;
export type InvitationErrorCode = (typeof InvitationErrorCode)[keyof typeof InvitationErrorCode];

/**
 * Has three outcomes, so a check for FAIL alone overlooks PARTIAL_FAIL.
 */
export const InvitationResponseStatus = {
  FAIL: 'FAIL',
  PARTIAL_FAIL: 'PARTIAL_FAIL',
  SUCCESS: 'SUCCESS',
} as const;
export type InvitationResponseStatus = (typeof InvitationResponseStatus)[keyof typeof InvitationResponseStatus];

export const Language = {
  DE: 'DE',
  EN: 'EN',
  FR: 'FR',
  NL: 'NL',
} as const;
export type Language = (typeof Language)[keyof typeof Language];

/**
 * Here key and value differ in case: TIER1 holds 'Tier1'. Compare with the constant, not with its
 * key.
 */
export const LoyaltyTierCode = {
  TIER1: 'Tier1',
  TIER2: 'Tier2',
  TIER3: 'Tier3',
  TIER4: 'Tier4',
  TIER5: 'Tier5',
} as const;
export type LoyaltyTierCode = (typeof LoyaltyTierCode)[keyof typeof LoyaltyTierCode];

export const ProfileRegistrationChannelEnum = {
  BUSINESS: 'BUSINESS',
  IN_PATH: 'IN_PATH',
  MIGRATION: 'MIGRATION',
  MOBILE: 'MOBILE',
  STANDALONE: 'STANDALONE',
} as const;
export type ProfileRegistrationChannelEnum = (typeof ProfileRegistrationChannelEnum)[keyof typeof ProfileRegistrationChannelEnum];

export const ProfileSubscriptionSearchType = {
  CURRENT: 'CURRENT',
  OVERVIEW: 'OVERVIEW',
  PAST: 'PAST',
} as const;
export type ProfileSubscriptionSearchType = (typeof ProfileSubscriptionSearchType)[keyof typeof ProfileSubscriptionSearchType];

export const ProfileSubscriptionStatus = {
  ACTIVE: 'ACTIVE',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
  NOT_STARTED: 'NOT_STARTED',
  PENDING_PAYMENT: 'PENDING_PAYMENT',
} as const;
export type ProfileSubscriptionStatus = (typeof ProfileSubscriptionStatus)[keyof typeof ProfileSubscriptionStatus];

export const ServiceClassType = {
  STANDARD: 'STANDARD',
  STANDARD_ORBELLE: 'STANDARD_ORBELLE',
  BUSINESS_ORBELLE: 'BUSINESS_ORBELLE',
} as const;
export type ServiceClassType = (typeof ServiceClassType)[keyof typeof ServiceClassType];

export const TravelPassTemplateCode = {
  VD_FP_6M: 'VD_FP_6M',
  VD_FP_12M: 'VD_FP_12M',
  VD_PP_6M: 'VD_PP_6M',
  VD_PP_12M: 'VD_PP_12M',
} as const;
export type TravelPassTemplateCode = (typeof TravelPassTemplateCode)[keyof typeof TravelPassTemplateCode];
