/**
 * Lists the passenger and error types as constant objects and derives a string union of the same
 * name from each. Code can therefore use PassengerType.Adult as a value and PassengerType as a
 * type, and a new entry extends both.
 */
export const PassengerType = {
  Adult: 'adult',
  Child: 'child',
  Youth: 'youth',
  Senior: 'senior',
  Infant: 'infant',
  Companion: 'companion',
  WheelChair: 'wheelChair',
  PremiumPass: 'premiumPass',
} as const;

export type PassengerType = (typeof PassengerType)[keyof typeof PassengerType];

export const PassengerErrorType = {
  MaxPassengers: 'maxPassengers',
  OneAdult: 'oneAdult',
  OneInfantPerAdult: 'oneInfantPerAdult',
  WheelChairCompanion: 'wheelChairCompanion',
  ChildCompanion: 'childCompanion',
  NoError: 'noError',
  WheelChairMax: 'wheelChairMax',
} as const;

export type PassengerErrorType = (typeof PassengerErrorType)[keyof typeof PassengerErrorType];
