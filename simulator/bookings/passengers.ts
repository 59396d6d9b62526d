/*
 * Turns the contact details from a request into a partial passenger, and merges such a partial
 * into the passengers of a booking record. The merge puts a new object into `record.booking`, so
 * whoever holds the record sees the change, while a booking read from it earlier stays as it was.
 */
import type { BookingPassenger } from '@/data/bookings/state';
import type { InputPassengerContactDetails } from '@/data/passengerInformation/documents/gateway.generated';

import type { BookingRecord } from '.';
import { findDialCode } from '../dialCode';

/** Returns false if the booking has no such passenger. */
export function changePassenger(
  record: BookingRecord,
  isMeant: (passenger: BookingPassenger) => boolean,
  change: Partial<BookingPassenger>,
): boolean {
  const { booking } = record;
  if (!booking.passengers?.some(isMeant)) return false;
  const passengers = booking.passengers.map(passenger =>
    isMeant(passenger) ? { ...passenger, ...change } : passenger,
  );
  // Checked on the changed list, so the last missing passenger completes the booking, and one
  // incomplete passenger keeps it at PARTIAL.
  const isCaptured = passengers.every(passenger => passenger.detailsCaptured === 'CAPTURED');
  record.booking = { ...booking, passengers, detailsCaptured: isCaptured ? 'CAPTURED' : 'PARTIAL' };
  return true;
}

function readPhoneNumber(phoneNumber: string): Partial<BookingPassenger> {
  const countryCode = findDialCode(phoneNumber);
  // Explicit nulls, so that the merge clears a number recorded earlier.
  if (!countryCode) return { phoneNumber: null, unformattedPhoneNumber: null };
  // With the dial code +1242, '+12425550100' becomes '12425550100' here, and '+1242' with
  // '5550100' below.
  return {
    phoneNumber: phoneNumber.slice(1),
    unformattedPhoneNumber: { countryCode, number: phoneNumber.slice(countryCode.length) },
  };
}

/** Without an infant here the recorded one stays. Only `deleteInfant` removes it. */
export const readContactDetails = ({
  email,
  phoneNumber,
  infant,
}: InputPassengerContactDetails): Partial<BookingPassenger> => ({
  email: email ?? null,
  ...readPhoneNumber(phoneNumber ?? ''),
  ...(infant && { infant }),
  detailsCaptured: email ? 'CAPTURED' : 'PARTIAL',
});
