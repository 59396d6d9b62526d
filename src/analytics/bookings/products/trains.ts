/*
 * Lists the trains of a booking as products, leg by leg, outbound before inbound. Each leg gives
 * two kinds of entry: first the seats and price for each passenger type, then the fare and journey
 * details of the passenger who stands for a type. The two kinds fill different fields, so they
 * meet only when the lists are built from them.
 */
import { isCVTrain } from '@/data/bookings/rules/trains';
import type { Booking, BookingPassenger, Leg, Product } from '@/data/bookings/state';

import { Direction, passengerMap } from '../codes';
import { getNotCancelledLegs, isCancelledBooking } from '../legs';
import { getBookingType, getEmptyHotelPlaces, hasIndirectJourney } from './bookingType';
import { formatPrice } from './entry';
import type { Entry } from './entry';

/**
 * Compared with the `uic` of the stations, to tell the London route from the continental one and
 * to find the far end of a leg.
 */
const LONDON = '7015400';

/**
 * Narrows the text in the data to a key of the booking. Without it, `booking[direction]` couldn't
 * be read for a leg whose direction is null or unknown.
 */
const isDirection = (direction: string | null): direction is Direction =>
  direction === Direction.OUTBOUND || direction === Direction.INBOUND;

/**
 * Counts the trains of one way, so a direct journey gives 1. In a cancelled booking all legs
 * count, as otherwise the cancelled ones would bring the number down.
 */
const getNumberOfConnections = (booking: Booking, direction: Direction) => {
  const legs = booking[direction];
  return (isCancelledBooking(booking) ? legs : getNotCancelledLegs(legs)).length;
};

/**
 * A product without a price counts as zero, so the sum is still a number.
 */
const sumPrices = (products: Product[]) =>
  products.reduce((sum, { priceWithCurrency }) => sum + (priceWithCurrency ?? 0), 0);

/** The number of seats on the leg for each passenger type, and their price. */
function getQuantityEntries(booking: Booking, { direction, products }: Leg): Entry[] {
  if (!isDirection(direction)) return [];

  const typeOf = ({ passenger }: Product) => passenger?.type;
  // Products without a passenger type are left out here and get no entry.
  const types = new Set(products?.map(typeOf).filter(Boolean));
  return [...types].map(type => {
    // Two adults at 78 each give one entry with the quantity 2 and the price "156.00", so the
    // price is that of the whole group.
    const ofType = products?.filter(product => typeOf(product) === type) ?? [];
    return {
      product_quantity: ofType.length,
      product_price: formatPrice(sumPrices(ofType)),
      product_train_numberofconnections: getNumberOfConnections(booking, direction),
    };
  });
}

/** The first passenger of each type stands for the others. */
const getPassengers = ({ passengers }: Booking): BookingPassenger[] =>
  (passengers ?? []).filter(
    ({ type }, index, all) => all.findIndex(other => other.type === type) === index,
  );

/**
 * London to Brussels and Brussels to London both give the code of Brussels. If neither end is
 * London, the origin is taken.
 */
const getConnectionCode = (leg: Leg) => {
  if (!isCVTrain(leg)) return null;
  const farEnd = leg.origin?.uic === LONDON ? leg.destination : leg.origin;
  return farEnd?.uic ?? null;
};

/** One operator has several names in the data. */
const formatServiceName = (name: string) => (/\(verdel\)/i.test(name) ? 'Verdel' : name);

/**
 * The counterpart of `getConnectionCode`: that one fills its field only for legs where `isCVTrain`
 * holds, this one only for the others, so a leg never has both.
 */
const getConnectionName = (leg: Leg) =>
  isCVTrain(leg) || !leg.serviceType?.name ? null : formatServiceName(leg.serviceType.name);

/**
 * One leg each way adds no fields. Two legs in either direction add both fields to the legs of
 * both directions, so that the two lists grow together.
 */
const getConnection = (booking: Booking, leg: Leg): Entry =>
  hasIndirectJourney(booking, getBookingType(booking) === 'Hotels')
    ? {
        product_train_connectioncode: getConnectionCode(leg),
        product_train_connectionoperator: getConnectionName(leg),
      }
    : {};

/**
 * An outbound leg fills the departure date and an inbound one the return date, with null in the
 * other. A booking without inbound legs gets no return field at all, which keeps that list empty.
 */
const getDates = (booking: Booking, { direction, timing }: Leg): Entry => {
  const dateOf = (wanted: Direction) =>
    direction === wanted ? (timing?.departureDate ?? null) : null;
  return {
    product_departure_date: dateOf(Direction.OUTBOUND),
    ...(booking.inbound.length > 0 && { product_return_date: dateOf(Direction.INBOUND) }),
  };
};

function getFareEntry(booking: Booking, leg: Leg, type: string | null, fare: Product): Entry {
  const origin = leg.origin?.uic ?? null;
  const destination = leg.destination?.uic ?? null;
  // With both stations known and an adult fare, the name becomes "7015400 - 8814001:adult". A
  // missing station leaves its side of the dash empty.
  const route = `${origin ?? ''} - ${destination ?? ''}`;
  const passenger = passengerMap.get(type);

  return {
    product_name: `${route}:${passenger ?? ''}`,
    product_id: route,
    product_brand: leg.serviceType?.code ?? null,
    product_category: 'trains',
    product_variant: leg.direction,
    ...getDates(booking, leg),
    product_train_class: leg.classOfService?.name ?? null,
    product_train_route: [origin, destination].includes(LONDON)
      ? 'london route'
      : 'continent route',
    product_train_origin_stationcode: origin,
    product_train_destination_stationcode: destination,
    product_train_number: leg.serviceName,
    product_train_fbccode: fare.tariffDetails?.tariffCode ?? null,
    product_train_departuretime: leg.timing?.departs ?? null,
    product_train_arrivaltime: leg.timing?.arrives ?? null,
    ...getConnection(booking, leg),
    product_train_tickettype: fare.code,
    product_train_passenger_type: passenger ?? null,
    ...getEmptyHotelPlaces(booking),
  };
}

/**
 * The seats come before the fares within each leg, and a leg is finished before the next one
 * starts, so the lists follow the order of the journey.
 */
export const populateTrainsProducts = (booking: Booking): Entry[] =>
  [...booking.outbound, ...booking.inbound].flatMap(leg => [
    ...getQuantityEntries(booking, leg),
    ...getPassengers(booking).flatMap(({ id, type }) => {
      const fare = leg.products?.find(({ passengerId }) => passengerId === id);
      return fare ? getFareEntry(booking, leg, type, fare) : [];
    }),
  ]);
