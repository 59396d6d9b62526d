import { PassengerErrorType } from '@/components/shared/PassengerSelect/types';
import type { PassengerType } from '@/components/shared/PassengerSelect/types';
import { getIndependentPassengersCount } from '@/screens/search/rules/passengers';
import type { PassengerCounts } from '@/screens/search/rules/passengers';

/** Ten or more passengers are a group, which is booked elsewhere. */
const MAX_BOOKINGS = 9;

/** Infants travel on an adult's lap and need no seat. */
const totalMaxPassengers = ({ adult, youth, child, senior, companion }: PassengerCounts): number =>
  adult + youth + child + senior + companion;

export const hasMaxBookings = (counts: PassengerCounts): boolean =>
  totalMaxPassengers(counts) > MAX_BOOKINGS;

export type PassengerRule = {
  type: PassengerErrorType;
  /** Its message is shown above the rows, since no single row causes it. */
  topSpot: boolean;
  /** Whether these counts break the rule after a change of this passenger type. */
  testFn: (changedType: PassengerType, counts: PassengerCounts) => boolean;
};

const needALapEach: readonly PassengerType[] = ['adult', 'youth', 'senior', 'infant'];

const errors: PassengerRule[] = [
  {
    type: PassengerErrorType.OneAdult,
    topSpot: false,
    testFn: (_, counts) => getIndependentPassengersCount(counts) === 0,
  },
  {
    type: PassengerErrorType.MaxPassengers,
    topSpot: false,
    testFn: (_, counts) => hasMaxBookings(counts),
  },
  {
    type: PassengerErrorType.OneInfantPerAdult,
    topSpot: false,
    testFn: (changedType, counts) =>
      needALapEach.includes(changedType) && getIndependentPassengersCount(counts) < counts.infant,
  },
];

const errorsWheelchairBookingPassengers: PassengerRule[] = [
  {
    type: PassengerErrorType.WheelChairCompanion,
    topSpot: true,
    testFn: (_, { adult, child, youth }) => adult + child + youth < 1,
  },
  {
    type: PassengerErrorType.WheelChairMax,
    topSpot: true,
    testFn: (_, { adult, child, youth, companion }) =>
      adult + youth > 1 || child > 1 || companion > 1 || (adult + youth > 0 && child > 0),
  },
  {
    type: PassengerErrorType.ChildCompanion,
    topSpot: false,
    testFn: (_, { child, companion }) => child === 1 && companion < child,
  },
];

export const errorsFactory = (wheelChair: boolean): PassengerRule[] =>
  wheelChair ? errorsWheelchairBookingPassengers : errors;

/** Returns a function that finds the first rule a change would break. */
export const determineErrorFactory =
  (rules: PassengerRule[]) =>
  (changedType: PassengerType, counts: PassengerCounts): PassengerRule | undefined =>
    rules.find(({ testFn }) => testFn(changedType, counts));

/** There can be only one wheelchair user, who replaces everybody except the companion. */
export const setWheelchairPassengersToZero = ({
  companion,
  wheelChair,
}: PassengerCounts): PassengerCounts => ({
  adult: 0,
  youth: 0,
  child: 0,
  senior: 0,
  infant: 0,
  companion,
  wheelChair,
  premiumPass: 0,
});
