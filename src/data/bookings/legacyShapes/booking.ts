/*
 * Describes bookings as nested plain types: the details hold passengers, a passenger holds an
 * outbound and an inbound direction, and a direction holds its legs. Since legs hang below a
 * passenger, a train that two passengers share is described twice. The shapes for the booking list
 * and the summary are gathered in one type, to be picked by key, and they reuse the passenger, leg
 * and transaction types. The only import is a type, so nothing here exists at runtime.
 */
import type { DetailsCapturedEnum } from '@/data/schema/gateway.generated';

/**
 * Flags<'inbound' | 'outbound'> becomes { inbound?: boolean; outbound?: boolean }. A missing flag
 * is undefined, which a strict comparison with false doesn't match.
 */
type Flags<Name extends string> = Partial<Record<Name, boolean>>;
type Texts<Name extends string> = Partial<Record<Name, string>>;
type Numbers<Name extends string> = Partial<Record<Name, number>>;

type legPlaceType = Texts<'code' | 'countryCode' | 'cityName' | 'description' | 'marketingGroup'>;

/** A leg, for one passenger and direction. */
export type legType = {
  checkedIn: boolean;
  /**
   * The fare itself is required but everything in it is optional, so {} is a valid fare. The price
   * is text and has to be parsed before any arithmetic.
   */
  fare: Flags<
    | 'eligibilityChangeMeal'
    | 'eligibilityChangeSeat'
    | 'eligibilityExchange'
    | 'eligibilityForcedExchange'
    | 'eligibilityForcedRefund'
    | 'eligibilityRefund'
    | 'eligibilityUpgrade'
    | 'maskedPrice'
  > &
    Texts<
      | 'classOfService'
      | 'fareCode'
      | 'flexibilityLevel'
      | 'passengerTypeCode'
      | 'tcn'
      | 'totalFarePrice'
    >;
  /**
   * This can be missing as a whole, so reading a time or a place needs optional access at both
   * levels.
   */
  info?: Texts<
    | 'arrivalDate'
    | 'arrivalTime'
    | 'carrierCode'
    | 'departureDate'
    | 'departureTime'
    | 'disruptionCategory'
    | 'equipmentType'
    | 'trainNumber'
  > &
    Flags<'equipmentChanged' | 'impactedByDisruption'> & {
      classOfService?: Texts<'code' | 'description'>;
      /**
       * Adds flags that the origin doesn't have. Code that accepts either end of a leg can rely
       * only on the fields of legPlaceType.
       */
      destination?: legPlaceType & Flags<'abs' | 'ads' | 'ags'>;
      duration?: number;
      origin?: legPlaceType;
      printingOptions?: string[];
    };
};
export type legsType = legType[];

/** A direction, for one passenger. */
export type passengerBoundType = {
  customsCheck: boolean;
  legs?: legsType;
  pastDeparture: boolean;
};

/**
 * The durations sit beside the directions, not in them, so the types allow an inboundDuration
 * without an inbound. Check the direction itself to learn whether there is one.
 */
export type passengerType = {
  ctrReference?: string;
  eftNumber?: string;
  firstName: string;
  id: string;
  inbound?: passengerBoundType;
  inboundDuration?: number;
  lastName: string;
  notAllowedToTravelAlonePassenger: boolean;
  outbound?: passengerBoundType;
  outboundDuration?: number;
  passengerType: string;
  wheelchair: boolean;
};
export type passengersType = passengerType[];

/** The fixed-price upgrade of a direction. */
export type fpuEligibilityType = { availability: number; eligible: boolean; fpuFares: unknown[] };

export type creditCardTransactionType = Texts<
  | 'cardType'
  | 'dataCashReferenceId'
  | 'expiryDate'
  | 'fee'
  | 'token'
  | 'totalPayment'
  | 'transactionDate'
  | 'transactionTime'
> &
  Flags<'isExpired'>;

/**
 * Generic because its two uses differ: bookingDetailsType has a transaction in each entry, while
 * the summary in LegacyBookingShapes also allows null entries, which must be skipped before their
 * fields are read.
 */
type transactionHistoryType<Transaction> = {
  creditCardTransactions: Transaction[];
  total: string;
  voucherTransactions: unknown[];
};

export type bookingDetailsType = {
  ancillaries?: unknown;
  cancellation?: {
    /**
     * Optional, unlike the outbound entry, so a one-way booking can leave it out.
     */
    inbound?: { eligibility: boolean };
    outbound: { eligibility: boolean };
    reasonCode: string;
  };
  cid?: string;
  currency?: string;
  daysSinceBooking: number;
  /**
   * An object is truthy even when it is empty, so a plain truthiness test treats {} like true.
   */
  equipmentChanged?: boolean | object;
  fpuEligibility?: { inbound?: fpuEligibilityType; outbound?: fpuEligibilityType };
  fpuWidgetData?: unknown;
  isReturn: boolean;
  language: string;
  manageBookingOnline?: boolean;
  package?: { containsHotel: boolean };
  passengers: passengersType;
  pastDeparture: boolean;
  payment?: {
    card?: creditCardTransactionType;
    transactionDate: string;
    transactionTime: string;
    vouchers?: unknown;
  };
  pnr: string;
  pos: string;
  showFpuWidget?: boolean;
  splitPnrs: string[];
  totalPrice: string;
  transactionHistory: transactionHistoryType<creditCardTransactionType>;
};
export type bookingType = { details?: bookingDetailsType };

/** The number of messages by severity. */
export type numberOfDisruptionsType = Numbers<'severe' | 'warning' | 'information'>;

export type ticketType = {
  barcodeImage: string;
  barcodeString: string;
  carrierCode: string;
  direction: string;
  earliestArrivalTime?: number;
  firstName: string;
  gateCloseTime?: number;
  language: string;
  lastName: string;
  latestArrivalTime?: number;
  passengerId: string;
  segmentId: number;
  ticketNumber: string;
  type: string;
  url: string;
};
export type ticketsType = ticketType[];

/** A passenger's contact details. */
export type etapPassengerType = {
  cin?: string;
  /**
   * Plain text here, whereas ticketsSummaryType uses DetailsCapturedEnum, so a value has to be
   * narrowed before it can be passed on as that type.
   */
  detailsCaptured: string;
  email?: string;
  firstName: string;
  groupDetails?: string;
  id: string;
  infant?: string;
  lastName: string;
  membershipNumber?: string;
  optIn: boolean;
  phone?: { countryCode: string; number: string };
  type: string;
};
export type etapPassengersType = etapPassengerType[];

/**
 * A severity can be missing from messages. With { severe: 1 }, adding severe and warning gives NaN
 * unless the missing one falls back to 0.
 */
type listedBookingType = Texts<'pnr' | 'departureDate' | 'origin' | 'destination'> &
  Flags<'isReturn' | 'isHeterogenousBooking'> & { messages?: numberOfDisruptionsType };

/**
 * Shared by the disruption flags and the change permissions of the summary, so a permission is
 * given per direction, not per leg or passenger.
 */
type directionFlagsType = Flags<'outbound' | 'inbound'>;

type journeySummaryType = { outbound?: { legs?: legsType }; inbound?: { legs?: legsType } };

type ticketsSummaryType = {
  emails?: string[];
  carriers?: {
    legs?: { origin: string; destination?: string }[];
    hasMobileTickets: boolean;
    carrierCode: string;
    ctrReference?: string;
    hasReturnLeg: boolean;
  }[];
  detailsCaptured?: DetailsCapturedEnum;
  hasEligibleMobileTickets?: boolean;
};

type groupInfoType = { groupName?: string; numOfPassengers?: number };

type ancillaryType = Texts<
  'amount' | 'ancillaryType' | 'currency' | 'reference' | 'description' | 'providerSystem'
>;

/** The booking list, and the summary of one booking. */
export type LegacyBookingShapes = {
  booking: listedBookingType;
  bookingListItem: Texts<'originCityName' | 'destinationCityName'> & {
    booking?: listedBookingType;
    /**
     * Either counts by severity or one plain number, so test the type before reading a severity.
     * The nested booking can carry messages of its own, but only in the object form.
     */
    messages?: numberOfDisruptionsType | number;
  };
  journeySummary: journeySummaryType;
  ticketsSummary: ticketsSummaryType;
  disruption: directionFlagsType;
  eligibility: directionFlagsType;
  groupInfo: groupInfoType;
  ancillary: ancillaryType;
  /**
   * Not interchangeable with bookingDetailsType, despite the many shared fields: totalPrice and
   * splitPnrs are optional here but required there, while origin, destination and numOfPax exist
   * only here.
   */
  bookingDetails: {
    pos: string;
    splitPnrs?: string[];
    language: string;
    totalPrice?: string;
    pnr: string;
    origin: string;
    destination: string;
    journeySummary?: journeySummaryType;
    ticketsSummary?: ticketsSummaryType;
    disruptions?: directionFlagsType;
    canChangeMeals?: directionFlagsType;
    canChangeSeats?: directionFlagsType;
    canChangeJourney?: directionFlagsType;
    canUpgradeJourney?: directionFlagsType;
    groupInfo?: groupInfoType;
    isHeterogenousBooking: boolean;
    isReturn: boolean;
    numOfPax: number;
    pastDeparture: boolean;
    passengers: passengersType;
    transactionHistory: transactionHistoryType<creditCardTransactionType | null>;
    ancillaries?: ancillaryType[];
    isIndirect?: boolean;
  };
};
