/*
 * Turns a paid order into a booking in the world's store. `book` draws a reference, builds the
 * passengers and a leg for each direction, and stores the booking with its owner. It then writes
 * the reference back into the order, which marks it as paid for later calls. `toLeg` also works on
 * a train without an order, which the tickets for points use to show a departure time.
 */
import { randomInt } from 'node:crypto';

import type { Booking, BookingPassenger, Leg } from '@/data/bookings/state';
import { getLocaleCurrency } from '@/localisation/markets';

import { makeBookings } from '../../bookings';
import { aBooking } from '../../samples/aBooking';
import { aLeg } from '../../samples/aLeg';
import { aLocalTrain } from '../../samples/aLocalTrain';
import { hours } from '../../samples/durations';
import { findStation } from '../../samples/stations';
import { getMainStation } from '../../timetable';
import type { Train } from '../../timetable';
import type { World } from '../../world';
import { getFare } from './orders';
import type { Order } from './orders';
import { travellerTypes } from './search';
import type { Search } from './search';

/** A ticket to any Belgian station has a local train in its price. */
function getLocalTrain(origin: string, destination: string, departsIn: number): Leg | null {
  // A station that isn't its own main station lies beyond the main train's route. The destination
  // is checked first, so a journey gets one local train at the most. If the main train leaves in 5
  // hours, the local one leaves in 8 hours at the destination's end, or in 3 hours at the origin's
  // end.
  if (getMainStation(destination) !== destination) {
    return aLocalTrain({ from: 'brussels', to: 'anyBelgianStation' }, departsIn + hours(3), 0);
  }
  if (getMainStation(origin) !== origin) {
    return aLocalTrain({ from: 'anyBelgianStation', to: 'brussels' }, departsIn - hours(2), 0);
  }
  return null;
}

/** A train in the format of a booking. */
export function toLeg(train: Train, origin: string, destination: string, search: Search): Leg {
  const departsIn = train.departsAt - Date.now();
  // The leg itself runs between main stations, and `addOnLeg` covers the rest. For the way back,
  // `book` passes origin and destination swapped.
  const [from, to] = [origin, destination].map(uic => findStation(getMainStation(uic)));
  return aLeg({
    from,
    to,
    departsIn,
    duration: train.duration,
    serviceName: train.serviceName,
    // Infants travel on an adult's lap.
    products: search.party
      .filter(type => type !== 'infant')
      .map(type => ({ priceWithCurrency: getFare(train, type, search) })),
    addOnLeg: getLocalTrain(origin, destination, departsIn),
  });
}

/** Journeys need no travel documents, unless the scenario says so. */
const papers = {
  needless: {
    travelDocumentsRequired: [{ required: false, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
    travelDocumentsCaptured: [],
  },
  owed: {
    travelDocumentsRequired: [{ required: true, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
    travelDocumentsCaptured: [{ captured: false, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
  },
} satisfies Record<string, Partial<BookingPassenger>>;

/** Passengers with their own seat. Infants travel with the first of them. */
function getPassengers({ search, names, email }: Order, world: World): Partial<BookingPassenger>[] {
  const { party, isWheelchair } = search;
  // Matches names to types by position, so `names` must be in the order of `party`.
  const infants = names.filter((_, index) => party[index] === 'infant');
  const documents = world.settings.scenario === 'details-owed' ? papers.owed : papers.needless;
  // The index counts passengers after the infants are left out, so `names[index]` relies on
  // infants standing last in the party. With adult, adult, infant, the third name becomes the
  // `infant` of the first passenger, and the second passenger gets null.
  return party
    .filter(type => type !== 'infant')
    .map((type, index) => ({
      ...names[index],
      ...documents,
      type: travellerTypes[type].code,
      email,
      disabilityType: type === 'companion' ? 'COMP' : isWheelchair ? 'WC' : 'NH',
      infant: infants[index] ?? null,
    }));
}

/**
 * These are 21 letters, without A, E, I, O and U. Six draws give 21^6, about 86 million, possible
 * references.
 */
const LETTERS = 'BCDFGHJKLMNPQRSTVWXYZ';

const drawReference = () =>
  Array.from({ length: 6 }, () => LETTERS[randomInt(LETTERS.length)]).join('');

/** Creates the booking for all services. An order that has already been paid isn't changed. */
export function book(order: Order, world: World): string {
  if (order.reference) return order.reference;
  const { search, outbound, inbound, customer } = order;
  const { origin, destination, market } = search;
  const reference = drawReference();
  const booking: Booking = aBooking({
    reference,
    locale: market,
    currency: getLocaleCurrency(market),
    confirmedTimestamp: world.now().toISOString(),
    // The operator's office fills this in later.
    detailsCaptured: null,
    passengers: getPassengers(order, world),
    outbound: [toLeg(outbound, origin, destination, search)],
    inbound: inbound ? [toLeg(inbound, destination, origin, search)] : [],
  });
  // The owner is null when nobody was signed in.
  world.part(makeBookings).set(reference, { booking, owner: customer?.customerId ?? null });
  // From here on `book` returns early for this order, and `spendPoints` takes no more points for
  // it.
  order.reference = reference;
  return reference;
}
