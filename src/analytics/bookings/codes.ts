/*
 * Defines the passenger and direction codes used in analytics, with a word for each passenger
 * type.
 */
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';

export const PassengerTypeCode = {
  AD: 'AD',
  CH: 'CH',
  SNR: 'SNR',
  YTH: 'YTH',
  IFIA: 'IFIA',
} as const;

/** The names of a booking's two lists of legs. */
export const Direction = { OUTBOUND, INBOUND } as const;
export type Direction = (typeof Direction)[keyof typeof Direction];

/**
 * Accepts null as a key, so a missing code needs no check before the lookup and gives undefined.
 */
export const passengerMap: ReadonlyMap<string | null, string> = new Map([
  [PassengerTypeCode.AD, 'adult'],
  [PassengerTypeCode.SNR, 'senior'],
  [PassengerTypeCode.YTH, 'youth'],
  [PassengerTypeCode.IFIA, 'infant'],
  [PassengerTypeCode.CH, 'child'],
]);
