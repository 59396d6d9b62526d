/**
 * Holds the fixed string values of a gateway schema for bookings, carts, hotels, payments, service
 * news and vouchers. Each constant object has a type of the same name, derived from its values, so
 * adding a member widens the type by itself. The types are plain string unions: a matching literal
 * is accepted without the constant, and two lists with equal values are interchangeable to the
 * compiler. In most lists key and value are the same text, but several differ in case, so use the
 * value when comparing or sending.
 */
export const AfterSalesType = {
  CANCEL: 'CANCEL',
  NAMECHANGE: 'NAMECHANGE',
  REBOOK: 'REBOOK',
  SEATCHANGE: 'SEATCHANGE',
  UPGRADE: 'UPGRADE',
} as const;
export type AfterSalesType = (typeof AfterSalesType)[keyof typeof AfterSalesType];

/**
 * Values are in lower case, unlike those of TrainDirection: 'inbound' here and 'INBOUND' there
 * never compare equal, so moving between the two needs a conversion. BOTH has no counterpart
 * there.
 */
export const AllowedDirection = {
  BOTH: 'both',
  INBOUND: 'inbound',
  OUTBOUND: 'outbound',
} as const;
export type AllowedDirection = (typeof AllowedDirection)[keyof typeof AllowedDirection];

/**
 * CONFIRMED is also a BookingStatus. The compiler can't tell the two apart, so a value taken from
 * this error list would pass as a status.
 */
export const BookingInvalidErrorEnum = {
  CONFIRMED: 'CONFIRMED',
  EXPIRED: 'EXPIRED',
  HOLD_FAILED: 'HOLD_FAILED',
  PROCESSED: 'PROCESSED',
} as const;
export type BookingInvalidErrorEnum = (typeof BookingInvalidErrorEnum)[keyof typeof BookingInvalidErrorEnum];

/**
 * ON_HOLD and TEMPORARILY_ON_HOLD are separate values, and a test for one doesn't cover the other.
 * UNKNOWN is a real member, so a switch over the statuses needs a branch for it as well.
 */
export const BookingStatus = {
  CANCELLED: 'CANCELLED',
  CONFIRMED: 'CONFIRMED',
  ON_HOLD: 'ON_HOLD',
  PENDING_CHANGES: 'PENDING_CHANGES',
  PENDING_REFUND: 'PENDING_REFUND',
  PROVISIONAL: 'PROVISIONAL',
  REFUNDED: 'REFUNDED',
  TEMPORARILY_ON_HOLD: 'TEMPORARILY_ON_HOLD',
  UNKNOWN: 'UNKNOWN',
} as const;
export type BookingStatus = (typeof BookingStatus)[keyof typeof BookingStatus];

/**
 * Shares no value with CarrierEnum, so the two can't stand in for each other.
 */
export const CarrierCode = {
  BLUE: 'BLUE',
  RED: 'RED',
} as const;
export type CarrierCode = (typeof CarrierCode)[keyof typeof CarrierCode];

/**
 * Same two values as NewsCategoryInput, which makes the two types interchangeable to the compiler.
 */
export const CarrierEnum = {
  CR: 'CR',
  CV: 'CV',
} as const;
export type CarrierEnum = (typeof CarrierEnum)[keyof typeof CarrierEnum];

/**
 * UPGRADE is also in AfterSalesType, but the other members differ: EXCHANGE here and REBOOK there
 * are unrelated strings to the compiler.
 */
export const CartOperationType = {
  EXCHANGE: 'EXCHANGE',
  GROUP_BOOKING_QUOTE: 'GROUP_BOOKING_QUOTE',
  NEW_BOOKING: 'NEW_BOOKING',
  UPGRADE: 'UPGRADE',
} as const;
export type CartOperationType = (typeof CartOperationType)[keyof typeof CartOperationType];

/**
 * Separate from PaymentMethodEnum: LOYALTY_POINTS_REDEMPTION here and 'Loyalty_Points' there don't
 * match.
 */
export const CartPaymentMethod = {
  LOYALTY_POINTS_REDEMPTION: 'LOYALTY_POINTS_REDEMPTION',
  SUBSCRIPTION_DISCOUNT: 'SUBSCRIPTION_DISCOUNT',
} as const;
export type CartPaymentMethod = (typeof CartPaymentMethod)[keyof typeof CartPaymentMethod];

/**
 * Singular forms, whereas HotelBookingProductType has HOTELS and PACKAGES. A value of one list
 * isn't assignable to the other.
 */
export const CartProducts = {
  HOTEL: 'HOTEL',
  PACKAGE: 'PACKAGE',
  SUBSCRIPTION: 'SUBSCRIPTION',
  TRAIN: 'TRAIN',
} as const;
export type CartProducts = (typeof CartProducts)[keyof typeof CartProducts];

/**
 * PACKAGES and PKG are two distinct channels, so a filter on one misses the other.
 */
export const Channel = {
  BPA: 'BPA',
  EPP: 'EPP',
  CORVANTA_API: 'CORVANTA_API',
  MOB: 'MOB',
  MYB: 'MYB',
  PACKAGES: 'PACKAGES',
  PKG: 'PKG',
  SNAP: 'SNAP',
  WEB: 'WEB',
} as const;
export type Channel = (typeof Channel)[keyof typeof Channel];

/**
 * All four values also occur in ClassOfServiceEnum, so a ClassEnum can be passed where that wider
 * type is asked for, but not the other way round.
 */
export const ClassEnum = {
  BP: 'BP',
  SP: 'SP',
  STD: 'STD',
  WC_COMP: 'WC_COMP',
} as const;
export type ClassEnum = (typeof ClassEnum)[keyof typeof ClassEnum];

/**
 * STANDARD, STD and CR_STANDARD are three different values. Code that treats them as one class has
 * to name each of them.
 */
export const ClassOfServiceEnum = {
  BP: 'BP',
  COMFORT: 'COMFORT',
  CR_STANDARD: 'CR_STANDARD',
  PLUS: 'PLUS',
  ORBELLE: 'ORBELLE',
  PREMIUM: 'PREMIUM',
  SP: 'SP',
  STANDARD: 'STANDARD',
  STD: 'STD',
  WC_COMP: 'WC_COMP',
} as const;
export type ClassOfServiceEnum = (typeof ClassOfServiceEnum)[keyof typeof ClassOfServiceEnum];

export const ConflictTypeEnum = {
  CONNECTION_NOT_POSSIBLE: 'CONNECTION_NOT_POSSIBLE',
  MATERIAL: 'MATERIAL',
  SERVICE: 'SERVICE',
  SERVICE_TIMETABLE: 'SERVICE_TIMETABLE',
  TIMETABLE_CRITICAL_CHANGE: 'TIMETABLE_CRITICAL_CHANGE',
} as const;
export type ConflictTypeEnum = (typeof ConflictTypeEnum)[keyof typeof ConflictTypeEnum];

/**
 * A subset of VoucherType: its 14 values all occur there, while 9 of the 23 in that list, such as
 * GEV and VD_MIGRATED_COMPENSATION, are absent here. A VoucherType therefore has to be narrowed
 * before it fits this type.
 */
export const CreatableVoucherType = {
  CEV: 'CEV',
  DTV: 'DTV',
  CR_COMPENSATION: 'CR_COMPENSATION',
  CR_REPLACEMENT: 'CR_REPLACEMENT',
  CR_SERVICERECOVERY: 'CR_SERVICERECOVERY',
  CV_COMPENSATION: 'CV_COMPENSATION',
  CV_REPLACEMENT: 'CV_REPLACEMENT',
  CV_SERVICERECOVERY: 'CV_SERVICERECOVERY',
  LDV: 'LDV',
  REV: 'REV',
  SFV: 'SFV',
  VGV: 'VGV',
  VPV: 'VPV',
  VTV: 'VTV',
} as const;
export type CreatableVoucherType = (typeof CreatableVoucherType)[keyof typeof CreatableVoucherType];

/**
 * The customer identity list of the same name has equal values, so amounts from either source can
 * share code. An import still has to say which file it means.
 */
export const Currency = {
  EUR: 'EUR',
  GBP: 'GBP',
  USD: 'USD',
} as const;
export type Currency = (typeof Currency)[keyof typeof Currency];

export const DepartureOrArrival = {
  ARRIVAL: 'ARRIVAL',
  DEPARTURE: 'DEPARTURE',
} as const;
export type DepartureOrArrival = (typeof DepartureOrArrival)[keyof typeof DepartureOrArrival];

/**
 * Three states, so this can't be reduced to a boolean without deciding where PARTIAL belongs.
 */
export const DetailsCapturedEnum = {
  CAPTURED: 'CAPTURED',
  NOT_CAPTURED: 'NOT_CAPTURED',
  PARTIAL: 'PARTIAL',
} as const;
export type DetailsCapturedEnum = (typeof DetailsCapturedEnum)[keyof typeof DetailsCapturedEnum];

export const DisabilityType = {
  COMP: 'COMP',
  NH: 'NH',
  NWC: 'NWC',
  WC: 'WC',
} as const;
export type DisabilityType = (typeof DisabilityType)[keyof typeof DisabilityType];

export const DistanceUnit = {
  KILOMETERS: 'KILOMETERS',
  MILES: 'MILES',
} as const;
export type DistanceUnit = (typeof DistanceUnit)[keyof typeof DistanceUnit];

/**
 * With a single member the type is just the literal 'INSURANCE'.
 */
export const ExcludeCartItemType = {
  INSURANCE: 'INSURANCE',
} as const;
export type ExcludeCartItemType = (typeof ExcludeCartItemType)[keyof typeof ExcludeCartItemType];

export const FulfillmentMethodEnum = {
  MTK: 'MTK',
  PAH: 'PAH',
} as const;
export type FulfillmentMethodEnum = (typeof FulfillmentMethodEnum)[keyof typeof FulfillmentMethodEnum];

export const HotelBookingErrorEnum = {
  HOTEL_BOOKING_SERVICE_ERROR: 'HOTEL_BOOKING_SERVICE_ERROR',
  PREBOOK_JACTRAVEL_ERROR: 'PREBOOK_JACTRAVEL_ERROR',
} as const;
export type HotelBookingErrorEnum = (typeof HotelBookingErrorEnum)[keyof typeof HotelBookingErrorEnum];

export const HotelBookingProductType = {
  HOTELS: 'HOTELS',
  PACKAGES: 'PACKAGES',
} as const;
export type HotelBookingProductType = (typeof HotelBookingProductType)[keyof typeof HotelBookingProductType];

/**
 * Values are in lower case, so comparing with the key name 'POSITIVE' would fail.
 */
export const HotelReviewSentiment = {
  NEGATIVE: 'negative',
  NEUTRAL: 'neutral',
  POSITIVE: 'positive',
} as const;
export type HotelReviewSentiment = (typeof HotelReviewSentiment)[keyof typeof HotelReviewSentiment];

/**
 * NONE is a non-empty string and thus truthy. Test for it by comparison, not with a plain if.
 */
export const HotelRoomCancellationPolicyRefundType = {
  FULL: 'FULL',
  NONE: 'NONE',
  PARTIAL: 'PARTIAL',
} as const;
export type HotelRoomCancellationPolicyRefundType = (typeof HotelRoomCancellationPolicyRefundType)[keyof typeof HotelRoomCancellationPolicyRefundType];

/**
 * Values are lower case and run together: CITYCENTER holds 'citycenter', with no separator.
 * Sorting direction is a separate list, SortDirection.
 */
export const HotelsSortByField = {
  CITYCENTER: 'citycenter',
  ESCORE: 'escore',
  PRICE: 'price',
  REVIEWSCORE: 'reviewscore',
  STARRATING: 'starrating',
  STATION: 'station',
} as const;
export type HotelsSortByField = (typeof HotelsSortByField)[keyof typeof HotelsSortByField];

export const InventoryClass = {
  A: 'A',
  B: 'B',
  C: 'C',
  E: 'E',
  H: 'H',
  KL: 'KL',
  O: 'O',
  TA: 'TA',
  TB: 'TB',
  TC: 'TC',
  TH: 'TH',
  TO: 'TO',
  TW: 'TW',
  V: 'V',
  W: 'W',
} as const;
export type InventoryClass = (typeof InventoryClass)[keyof typeof InventoryClass];

export const JourneyType = {
  RETURN: 'RETURN',
  SINGLE: 'SINGLE',
} as const;
export type JourneyType = (typeof JourneyType)[keyof typeof JourneyType];

/**
 * These codes are in upper case, whereas language tags such as 'en' are customarily written in
 * lower case. The customer identity list has the same four.
 */
export const Language = {
  DE: 'DE',
  EN: 'EN',
  FR: 'FR',
  NL: 'NL',
} as const;
export type Language = (typeof Language)[keyof typeof Language];

/**
 * Equal in values to LoyaltyTierCode in customerIdentity.generated.ts, so tiers can be compared
 * across the two. Its own name keeps it from clashing when both are imported. The values are mixed
 * case, as in 'Tier1'.
 */
export const GatewayLoyaltyTierCode = {
  TIER1: 'Tier1',
  TIER2: 'Tier2',
  TIER3: 'Tier3',
  TIER4: 'Tier4',
  TIER5: 'Tier5',
} as const;
export type GatewayLoyaltyTierCode = (typeof GatewayLoyaltyTierCode)[keyof typeof GatewayLoyaltyTierCode];

/**
 * UK is used here, whereas the ISO 3166 code is GB, so these values can't be treated as ISO
 * country codes without a mapping.
 */
export const Market = {
  BE: 'BE',
  DE: 'DE',
  FR: 'FR',
  NL: 'NL',
  RW: 'RW',
  UK: 'UK',
  US: 'US',
} as const;
export type Market = (typeof Market)[keyof typeof Market];

/**
 * Each value joins a Market and a Language with an underscore: BE_FR is market BE and language FR.
 * BE is the market with several languages, three in all, so a market alone doesn't settle which
 * value to use.
 */
export const MarketEnum = {
  BE_EN: 'BE_EN',
  BE_FR: 'BE_FR',
  BE_NL: 'BE_NL',
  DE_DE: 'DE_DE',
  FR_FR: 'FR_FR',
  NL_NL: 'NL_NL',
  RW_EN: 'RW_EN',
  UK_EN: 'UK_EN',
  US_EN: 'US_EN',
} as const;
export type MarketEnum = (typeof MarketEnum)[keyof typeof MarketEnum];

/**
 * Three values, all of which also occur in MarketingPreferencesOptInEnum. That list adds
 * CORVANTA_BUSINESS_TRAVEL_NEWSLETTER and CORVANTA_DATA_ENRICHMENT, so an opt-in value may not fit
 * here.
 */
export const MarketingPreferencesEnum = {
  CLUB_CORVANTA_NEWSLETTER: 'CLUB_CORVANTA_NEWSLETTER',
  CORVANTA_HOLIDAYS_NEWSLETTER: 'CORVANTA_HOLIDAYS_NEWSLETTER',
  CORVANTA_INTERNATIONAL_NEWSLETTER: 'CORVANTA_INTERNATIONAL_NEWSLETTER',
} as const;
export type MarketingPreferencesEnum = (typeof MarketingPreferencesEnum)[keyof typeof MarketingPreferencesEnum];

export const MarketingPreferencesOptInEnum = {
  CLUB_CORVANTA_NEWSLETTER: 'CLUB_CORVANTA_NEWSLETTER',
  CORVANTA_BUSINESS_TRAVEL_NEWSLETTER: 'CORVANTA_BUSINESS_TRAVEL_NEWSLETTER',
  CORVANTA_DATA_ENRICHMENT: 'CORVANTA_DATA_ENRICHMENT',
  CORVANTA_HOLIDAYS_NEWSLETTER: 'CORVANTA_HOLIDAYS_NEWSLETTER',
  CORVANTA_INTERNATIONAL_NEWSLETTER: 'CORVANTA_INTERNATIONAL_NEWSLETTER',
} as const;
export type MarketingPreferencesOptInEnum = (typeof MarketingPreferencesOptInEnum)[keyof typeof MarketingPreferencesOptInEnum];

export const MarketingPreferencesSubmittedFrom = {
  ACCOUNTS_DASHBOARD_NEWSLETTER_BANNER: 'ACCOUNTS_DASHBOARD_NEWSLETTER_BANNER',
  CHECKOUT: 'CHECKOUT',
  CHECKOUT_HOTELS: 'CHECKOUT_HOTELS',
  CHECKOUT_PACKAGES: 'CHECKOUT_PACKAGES',
  C4B_EMPLOYEE_REGISTRATION: 'C4B_EMPLOYEE_REGISTRATION',
  C4B_LOGIN: 'C4B_LOGIN',
  C4B_REGISTRATION: 'C4B_REGISTRATION',
  JOIN_CLUB_CORVANTA: 'JOIN_CLUB_CORVANTA',
  NEWSLETTER: 'NEWSLETTER',
  REGISTRATION: 'REGISTRATION',
} as const;
export type MarketingPreferencesSubmittedFrom = (typeof MarketingPreferencesSubmittedFrom)[keyof typeof MarketingPreferencesSubmittedFrom];

export const NewsCategoryInput = {
  CR: 'CR',
  CV: 'CV',
} as const;
export type NewsCategoryInput = (typeof NewsCategoryInput)[keyof typeof NewsCategoryInput];

export const NewsRoutesEnum = {
  LONDON: 'LONDON',
  OTHER: 'OTHER',
} as const;
export type NewsRoutesEnum = (typeof NewsRoutesEnum)[keyof typeof NewsRoutesEnum];

/**
 * Plain strings carry no rank. Code that wants the gravest news first needs its own order and
 * shouldn't lean on how these are listed.
 */
export const NewsSeverityEnum = {
  CRITICAL: 'CRITICAL',
  MAJOR: 'MAJOR',
  MINOR: 'MINOR',
  NORMAL: 'NORMAL',
} as const;
export type NewsSeverityEnum = (typeof NewsSeverityEnum)[keyof typeof NewsSeverityEnum];

/**
 * Equal to ClassOfServiceEnum without WC_COMP. A value of that type, or of ClassEnum, must have
 * WC_COMP ruled out before it fits here.
 */
export const PackageClassEnum = {
  BP: 'BP',
  COMFORT: 'COMFORT',
  CR_STANDARD: 'CR_STANDARD',
  PLUS: 'PLUS',
  ORBELLE: 'ORBELLE',
  PREMIUM: 'PREMIUM',
  SP: 'SP',
  STANDARD: 'STANDARD',
  STD: 'STD',
} as const;
export type PackageClassEnum = (typeof PackageClassEnum)[keyof typeof PackageClassEnum];

export const PassengerTypeEnum = {
  ADULT: 'ADULT',
  CHILD: 'CHILD',
  INFANT: 'INFANT',
  SENIOR: 'SENIOR',
  YOUTH: 'YOUTH',
} as const;
export type PassengerTypeEnum = (typeof PassengerTypeEnum)[keyof typeof PassengerTypeEnum];

/**
 * Spelling varies from value to value: 'Applepay', 'Blue_Voucher', 'iDeal', 'SOFORT', 'refund'.
 * Changing the case of a key doesn't give the value, so look it up through the constant. VOUCHER
 * holds 'voucher', one of several separate voucher methods.
 */
export const PaymentMethodEnum = {
  APPLEPAY: 'Applepay',
  BACS: 'BACS',
  BAF: 'BAF',
  BLUE_VOUCHER: 'Blue_Voucher',
  CC: 'CC',
  CASH: 'Cash',
  EVOUCHER: 'Evoucher',
  GOOGLEPAY: 'Googlepay',
  INV: 'INV',
  LOYALTY_POINTS: 'Loyalty_Points',
  PAPER_VOUCHER: 'Paper_Voucher',
  PAYPAL: 'Paypal',
  SOFORT: 'SOFORT',
  SOCIAL_MEDIA: 'Social_Media',
  WRITEOFF: 'Writeoff',
  IDEAL: 'iDeal',
  REFUND: 'refund',
  VOUCHER: 'voucher',
} as const;
export type PaymentMethodEnum = (typeof PaymentMethodEnum)[keyof typeof PaymentMethodEnum];

/**
 * NONE is a string like the others, so a missing provider and 'NONE' are different cases to the
 * code.
 */
export const PaymentProviderEnum = {
  ADYEN: 'ADYEN',
  NONE: 'NONE',
  VERDEL: 'VERDEL',
} as const;
export type PaymentProviderEnum = (typeof PaymentProviderEnum)[keyof typeof PaymentProviderEnum];

export const PaymentStatusEnum = {
  A: 'A',
  F: 'F',
  I: 'I',
  P: 'P',
  S: 'S',
} as const;
export type PaymentStatusEnum = (typeof PaymentStatusEnum)[keyof typeof PaymentStatusEnum];

/**
 * A different spelling from PaymentMethodEnum: 'APPLE_PAY' against 'Applepay', 'IDEAL' against
 * 'iDeal', 'PAYPAL' against 'Paypal'. Going from one to the other takes an explicit mapping.
 */
export const PaymentType = {
  APPLE_PAY: 'APPLE_PAY',
  CARDS: 'CARDS',
  IDEAL: 'IDEAL',
  PAYPAL: 'PAYPAL',
} as const;
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType];

/**
 * Same values as PopularStationsTypeEnum, so the compiler won't notice if the two are mixed up.
 */
export const PopularRegionType = {
  DESTINATION: 'DESTINATION',
  ORIGIN: 'ORIGIN',
} as const;
export type PopularRegionType = (typeof PopularRegionType)[keyof typeof PopularRegionType];

export const PopularStationsTypeEnum = {
  DESTINATION: 'DESTINATION',
  ORIGIN: 'ORIGIN',
} as const;
export type PopularStationsTypeEnum = (typeof PopularStationsTypeEnum)[keyof typeof PopularStationsTypeEnum];

/**
 * Applepay, CC, Paypal, SOFORT and iDeal are spelled as in PaymentMethodEnum, but VOUCHER holds
 * 'VOUCHER' here and 'voucher' there. Reusing a payment method as a refund method therefore breaks
 * on vouchers. NONE exists only on this side.
 */
export const RefundMethod = {
  APPLEPAY: 'Applepay',
  CC: 'CC',
  NONE: 'NONE',
  PAYPAL: 'Paypal',
  SOFORT: 'SOFORT',
  VOUCHER: 'VOUCHER',
  IDEAL: 'iDeal',
} as const;
export type RefundMethod = (typeof RefundMethod)[keyof typeof RefundMethod];

/**
 * Has DELAYED on top of the four values of ServiceStatusEnum. A ServiceStatusEnum fits this type,
 * but a news status may not fit that one.
 */
export const ServiceNewsStatusEnum = {
  CANCELLED: 'CANCELLED',
  DELAYED: 'DELAYED',
  LIMITED_SERVICE: 'LIMITED_SERVICE',
  SEATING_CHANGED: 'SEATING_CHANGED',
  UNAFFECTED: 'UNAFFECTED',
} as const;
export type ServiceNewsStatusEnum = (typeof ServiceNewsStatusEnum)[keyof typeof ServiceNewsStatusEnum];

export const ServiceStatusEnum = {
  CANCELLED: 'CANCELLED',
  LIMITED_SERVICE: 'LIMITED_SERVICE',
  SEATING_CHANGED: 'SEATING_CHANGED',
  UNAFFECTED: 'UNAFFECTED',
} as const;
export type ServiceStatusEnum = (typeof ServiceStatusEnum)[keyof typeof ServiceStatusEnum];

/**
 * For single stops NOT_SERVED takes the place of LIMITED_SERVICE and SEATING_CHANGED, so a status
 * of the whole service can't be copied to its stops unchecked.
 */
export const ServiceStopNewsStatusEnum = {
  CANCELLED: 'CANCELLED',
  DELAYED: 'DELAYED',
  NOT_SERVED: 'NOT_SERVED',
  UNAFFECTED: 'UNAFFECTED',
} as const;
export type ServiceStopNewsStatusEnum = (typeof ServiceStopNewsStatusEnum)[keyof typeof ServiceStopNewsStatusEnum];

/**
 * Shares just CANCELLED with ServiceStopNewsStatusEnum. There is no DELAYED value here, so a delay
 * can't be read from this status alone.
 */
export const ServiceStopStatusEnum = {
  ARRIVED: 'ARRIVED',
  CANCELLED: 'CANCELLED',
  DEPARTED: 'DEPARTED',
  EXPECTED: 'EXPECTED',
  ON_TIME: 'ON_TIME',
} as const;
export type ServiceStopStatusEnum = (typeof ServiceStopStatusEnum)[keyof typeof ServiceStopStatusEnum];

/**
 * Same pair as TrainServiceEventPassingPointStopTypeInput, so a stop type from one can be handed
 * to the other without conversion.
 */
export const ServiceStopTypeEnum = {
  COMMERCIAL: 'COMMERCIAL',
  VIA: 'VIA',
} as const;
export type ServiceStopTypeEnum = (typeof ServiceStopTypeEnum)[keyof typeof ServiceStopTypeEnum];

/**
 * Lower-case values, 'asc' and 'desc', unlike the upper-case keys.
 */
export const SortDirection = {
  ASC: 'asc',
  DESC: 'desc',
} as const;
export type SortDirection = (typeof SortDirection)[keyof typeof SortDirection];

export const SubscriptionUsage = {
  BUSINESS: 'BUSINESS',
  PERSONAL: 'PERSONAL',
} as const;
export type SubscriptionUsage = (typeof SubscriptionUsage)[keyof typeof SubscriptionUsage];

export const TariffCode = {
  VD_TP_CAN_FEE: 'VD_TP_CAN_FEE',
} as const;
export type TariffCode = (typeof TariffCode)[keyof typeof TariffCode];

export const TicketTypeEnum = {
  BARCODE: 'BARCODE',
  MOBILE: 'MOBILE',
  PRINT_AT_HOME: 'PRINT_AT_HOME',
} as const;
export type TicketTypeEnum = (typeof TicketTypeEnum)[keyof typeof TicketTypeEnum];

export const TrainDirection = {
  INBOUND: 'INBOUND',
  OUTBOUND: 'OUTBOUND',
} as const;
export type TrainDirection = (typeof TrainDirection)[keyof typeof TrainDirection];

/**
 * Both values are non-empty strings, so 'N' is truthy too. Compare with the constant; an if on the
 * bare value would treat N like Y.
 */
export const TrainServiceEventIsCancelledInput = {
  N: 'N',
  Y: 'Y',
} as const;
export type TrainServiceEventIsCancelledInput = (typeof TrainServiceEventIsCancelledInput)[keyof typeof TrainServiceEventIsCancelledInput];

export const TrainServiceEventPassingPointStopTypeInput = {
  COMMERCIAL: 'COMMERCIAL',
  VIA: 'VIA',
} as const;
export type TrainServiceEventPassingPointStopTypeInput = (typeof TrainServiceEventPassingPointStopTypeInput)[keyof typeof TrainServiceEventPassingPointStopTypeInput];

/**
 * The single member means the type allows no other text. The value 'passport' in the form's tests
 * isn't part of this list, so the form value and this type don't interchange.
 */
export const TravelDocumentType = {
  IDENTIFICATION_DOCUMENT: 'IDENTIFICATION_DOCUMENT',
} as const;
export type TravelDocumentType = (typeof TravelDocumentType)[keyof typeof TravelDocumentType];

export const TravelPassStatus = {
  ACTIVE: 'ACTIVE',
  INACTIVE: 'INACTIVE',
  PENDING: 'PENDING',
} as const;
export type TravelPassStatus = (typeof TravelPassStatus)[keyof typeof TravelPassStatus];

/**
 * Repeats the four codes of the customer identity list of the same name. A code added to just one
 * of them would no longer be assignable to the other.
 */
export const TravelPassTemplateCode = {
  VD_FP_6M: 'VD_FP_6M',
  VD_FP_12M: 'VD_FP_12M',
  VD_PP_6M: 'VD_PP_6M',
  VD_PP_12M: 'VD_PP_12M',
} as const;
export type TravelPassTemplateCode = (typeof TravelPassTemplateCode)[keyof typeof TravelPassTemplateCode];

/**
 * Includes ACCOUNT_VALID, so having a reason doesn't mean the check failed. The Luhn check is a
 * checksum over the digits that catches mistyped numbers; it can't tell whether an account exists.
 */
export const ValidityReason = {
  ACCOUNT_VALID: 'ACCOUNT_VALID',
  INVALID_ACCOUNT: 'INVALID_ACCOUNT',
  INVALID_MEMBERSHIP_NUMBER: 'INVALID_MEMBERSHIP_NUMBER',
  LUHN_CHECK_FAIL: 'LUHN_CHECK_FAIL',
} as const;
export type ValidityReason = (typeof ValidityReason)[keyof typeof ValidityReason];

export const VoucherClass = {
  DISCOUNT: 'DISCOUNT',
  PREPAID: 'PREPAID',
} as const;
export type VoucherClass = (typeof VoucherClass)[keyof typeof VoucherClass];

/**
 * EXPIRED, INACTIVE and REDEEMED are separate, so testing for anything but ACTIVE covers all
 * three, while testing for EXPIRED covers one.
 */
export const VoucherStatus = {
  ACTIVE: 'ACTIVE',
  EXPIRED: 'EXPIRED',
  INACTIVE: 'INACTIVE',
  REDEEMED: 'REDEEMED',
} as const;
export type VoucherStatus = (typeof VoucherStatus)[keyof typeof VoucherStatus];

/**
 * The full list of 23. Use CreatableVoucherType where the narrower set is wanted; a switch written
 * for that one leaves nine of these values unhandled.
 */
export const VoucherType = {
  CEV: 'CEV',
  DTV: 'DTV',
  EPP: 'EPP',
  CR_COMPENSATION: 'CR_COMPENSATION',
  CR_REPLACEMENT: 'CR_REPLACEMENT',
  CR_SERVICERECOVERY: 'CR_SERVICERECOVERY',
  CV_COMPENSATION: 'CV_COMPENSATION',
  CV_REPLACEMENT: 'CV_REPLACEMENT',
  CV_SERVICERECOVERY: 'CV_SERVICERECOVERY',
  GEV: 'GEV',
  LDV: 'LDV',
  MIV: 'MIV',
  MOV: 'MOV',
  PAV: 'PAV',
  PEV: 'PEV',
  PKG: 'PKG',
  REV: 'REV',
  SFV: 'SFV',
  SRV: 'SRV',
  VD_MIGRATED_COMPENSATION: 'VD_MIGRATED_COMPENSATION',
  VGV: 'VGV',
  VPV: 'VPV',
  VTV: 'VTV',
} as const;
export type VoucherType = (typeof VoucherType)[keyof typeof VoucherType];
