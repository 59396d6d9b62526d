/*
 * Builds complete sample bookings from the few values a caller cares about. `aBooking` first
 * completes the passengers, then lets one `Seats` object give each of them a place on every leg
 * that has products, and only then adds up the prices, since the total depends on the places. The
 * caller's remaining wishes are spread last and replace whatever was derived. `onSeparateTrains`
 * reshapes a finished booking.
 */
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { isABSLeg, isAbsOrigin } from '@/data/bookings/rules';
import type { AddOnLeg, Booking, BookingPassenger, Leg, Product } from '@/data/bookings/state';

import { aLeg } from './aLeg';
import { aPassenger } from './aPassenger';
import { aPayment } from './aPayment';
import { days } from './durations';

/**
 * Passengers may be given in part, and `aPassenger` completes them.
 */
type BookingWish = Partial<Omit<Booking, 'passengers'>> & {
  passengers?: Partial<BookingPassenger>[];
};

/**
 * Creates a complete booking. A test passes only what matters to it: `aBooking({ outbound: [aLeg({
 * departsIn: hours(2) })] })`. Every passenger gets a seat and a ticket number on every train, and
 * the prices add up.
 */
export function aBooking({
  outbound = [aLeg()],
  inbound = [],
  passengers: wishedPassengers = [{}],
  ...wish
}: BookingWish = {}): Booking {
  const passengers = wishedPassengers.map(aPassenger);
  const seats = new Seats(passengers);
  // Both directions share one `Seats`, so ticket numbers continue from the outbound trains to the
  // inbound ones.
  const trains = {
    outbound: outbound.map(leg => seats.fillLeg(leg, OUTBOUND)),
    inbound: inbound.map(leg => seats.fillLeg(leg, INBOUND)),
  };
  // Twenty days ago by default, without the milliseconds: "08:00:00.123Z" becomes "08:00:00Z".
  const confirmedTimestamp =
    wish.confirmedTimestamp ?? new Date(Date.now() - days(20)).toISOString().replace(/\.\d+/, '');
  // Uses the filled trains, not the ones passed in, so that each passenger's place is counted.
  const total = priceOf([...trains.outbound, ...trains.inbound], wish);
  // The first passenger is also the customer. An empty list of passengers leaves those fields
  // null.
  const [lead] = passengers;
  return {
    detailsCaptured: passengers.every(passenger => passenger.detailsCaptured === 'CAPTURED')
      ? 'CAPTURED'
      : 'PARTIAL',
    isGroupBooking: passengers.length >= 9,
    isWheelchair: passengers.some(({ disabilityType }) => disabilityType === 'WC'),
    isPackage: false,
    hasAddOnLeg: [...outbound, ...inbound].some(leg => leg.addOnLeg),
    reference: 'NWTC42',
    locale: 'uk-en',
    currency: 'GBP',
    isLoyalty: false,
    isHomogeneous: true,
    hasBeenSoldViaThirdPartySalesChannel: false,
    totalPriceWithCurrency: total,
    confirmedTimestamp,
    cancelledTimestamp: null,
    status: 'CONFIRMED',
    customer: {
      firstName: lead?.firstName ?? null,
      lastName: lead?.lastName ?? null,
      email: lead?.email ?? null,
      companyName: null,
      phoneNumber: lead?.phoneNumber ?? null,
      address: {
        street: '12 Harbour Row',
        postalCode: 'ZZ1 4AB',
        city: 'London',
        countryCode: 'GB',
      },
    },
    ancillaryProduct: null,
    additionalDetails: [{ key: 'customer_language', value: 'EN', itemRef: null }],
    hotels: [],
    vouchers: [],
    passengers,
    ...trains,
    payments: [
      aPayment({
        currency: wish.currency ?? 'GBP',
        amount: total,
        transactionTimestamp: confirmedTimestamp,
      }),
    ],
    ...wish,
  };
}

/** In each direction the first passenger has only the first train, the second the second. */
export const onSeparateTrains = (booking: Booking): Booking => {
  // The index is the leg's position within its direction. A leg without a product at that position
  // ends up with an empty list.
  const seatOnly = (leg: Leg, index: number) => ({
    ...leg,
    products: leg.products?.slice(index, index + 1) ?? null,
  });
  return {
    ...booking,
    isHomogeneous: false,
    outbound: booking.outbound.map(seatOnly),
    inbound: booking.inbound.map(seatOnly),
  };
};

/** Assigns the seats of a booking: unique ticket numbers, and everybody next to each other. */
class Seats {
  /**
   * Counts across all legs, including add-on legs, which keeps the generated numbers unique within
   * a booking.
   */
  private ticketsGiven = 0;

  constructor(private passengers: BookingPassenger[]) {}

  /**
   * The add-on leg gets its own places and takes the direction of the main leg.
   */
  fillLeg(leg: Leg, direction: JourneyDirection): Leg {
    const { addOnLeg } = leg;
    return {
      ...leg,
      direction,
      products: this.places(leg),
      addOnLeg: addOnLeg && { ...addOnLeg, direction, products: this.places(addOnLeg) },
    };
  }

  private places(leg: AddOnLeg): Product[] | null {
    const [first, ...others] = leg.products ?? [];
    // A leg without products stays that way, whether they are null or an empty list.
    if (!first) return leg.products;
    // The products passed in serve as patterns by position, and the first one stands in where
    // there are too few. With two products and three passengers, the passengers get the first, the
    // second and the first again.
    return this.passengers.map((passenger, position) =>
      this.place(others[position - 1] ?? first, passenger, position, leg),
    );
  }

  private place(
    place: Product,
    { id, type, firstName, lastName, disabilityType, detailsCaptured }: BookingPassenger,
    position: number,
    leg: AddOnLeg,
  ): Product {
    // The first place gets ticket 809156001 and item 89651001. The count also rises when the
    // product brings its own ticket number, so the item numbers stay distinct.
    this.ticketsGiven += 1;
    return {
      ...place,
      ticketNumber: place.ticketNumber ?? String(809_156_000 + this.ticketsGiven),
      itemRef: String(89_651_000 + this.ticketsGiven),
      passengerId: id,
      passenger: { id, type, firstName, lastName, disabilityType, detailsCaptured },
      origin: leg.origin && { ...leg.origin, isPseudoStation: isAbsOrigin(leg) },
      destination: leg.destination && {
        ...leg.destination,
        isPseudoStation: isABSLeg(leg) && !isAbsOrigin(leg),
      },
      // Connecting local trains have no reserved seats.
      seat:
        place.seat ?? (isABSLeg(leg) ? null : { carriage: '7', seatNumber: String(31 + position) }),
    };
  }
}

function priceOf(legs: Leg[], { ancillaryProduct, hotels }: BookingWish): number {
  // Products of add-on legs cost extra and are counted beside those of the main leg.
  const places = legs.flatMap(leg => [...(leg.products ?? []), ...(leg.addOnLeg?.products ?? [])]);
  const prices = [
    ...places.map(({ priceWithCurrency }) => priceWithCurrency),
    ...(ancillaryProduct?.products ?? []).map(({ priceWithCurrency }) => priceWithCurrency),
    ...(hotels ?? []).map(({ hotelInfo }) => hotelInfo?.payment?.amount),
  ];
  const total = prices.reduce<number>((sum, price) => sum + (price ?? 0), 0);
  // A missing price counts as nothing. Rounding to cents removes the remainders of adding
  // fractions, such as 0.30000000000000004 for 0.1 + 0.2.
  return Math.round(total * 100) / 100;
}
