/*
 * Counts the travellers of a booking by type for the reports. A stay without trains is counted
 * from the list of passengers, and any other booking from the products on its legs. Both ways
 * share one table of types and differ only in the counting function and in who is an adult.
 */
import type { Booking, BookingPassenger, Product } from '@/data/bookings/state';
import { DisabilityType } from '@/data/schema/gateway.generated';

import { PassengerTypeCode } from './codes';
import { isHotelOnly, isCancelledBooking } from './legs';

/**
 * Null stands for a product without passenger data. It matches no type but still counts towards
 * the total.
 */
type Traveller = Pick<BookingPassenger, 'type' | 'disabilityType'> | null;

const isA = (type: string) => (traveller: Traveller) => traveller?.type === type;

/** Accompanies a person in a wheelchair. */
const isCompanion = (traveller: Traveller) =>
  isA(PassengerTypeCode.AD)(traveller) && traveller?.disabilityType === DisabilityType.COMP;

const isAdultOfTheirOwn = (traveller: Traveller) =>
  isA(PassengerTypeCode.AD)(traveller) && !isCompanion(traveller);

type Count = (isCounted: (traveller: Traveller) => boolean) => number;

/**
 * In a hotel a companion is counted both as adult and as companion, so the types can add up to
 * more than `sPaxTotal`.
 */
const countTypes = (count: Count, isAdult: (traveller: Traveller) => boolean) => ({
  sPaxTotal: count(() => true),
  sPaxAdult: count(isAdult),
  sPaxChildren: count(isA(PassengerTypeCode.CH)),
  sPaxInfants: count(isA(PassengerTypeCode.IFIA)),
  sPaxSenior: count(isA(PassengerTypeCode.SNR)),
  sPaxYouth: count(isA(PassengerTypeCode.YTH)),
  sPaxCompanion: count(isCompanion),
});

/**
 * A cancelled booking keeps its cancelled products. Filtering them out would lose the travellers
 * it was made for.
 */
const getBoughtProducts = (booking: Booking): Product[] =>
  [...booking.outbound, ...booking.inbound]
    .flatMap(({ products }) => products ?? [])
    .filter(({ isCancelled }) => isCancelledBooking(booking) || !isCancelled);

/** Companions count as adults in a hotel, but not on a train. */
export function getPassengerInfo(booking: Booking) {
  if (isHotelOnly(booking)) {
    const guests = booking.passengers ?? [];
    return countTypes(isCounted => guests.filter(isCounted).length, isA(PassengerTypeCode.AD));
  }

  const products = getBoughtProducts(booking);
  // Counts distinct passenger ids, because a traveller has a product on each leg: one adult going
  // out and back has two products but counts once.
  const countTravellers: Count = isCounted =>
    new Set(
      products
        .filter(({ passenger }) => isCounted(passenger))
        .map(({ passengerId }) => passengerId),
    ).size;
  return countTypes(countTravellers, isAdultOfTheirOwn);
}
