import type { Booking } from '@/data/bookings/state';

import { hasNoLegs } from '../legs';
import type { Entry } from './entry';

export function getBookingType(booking: Booking): 'Hotels' | 'Packages' | 'Trains' {
  if (booking.hotels?.[0]?.hotelId && hasNoLegs(booking)) return 'Hotels';
  return booking.isPackage ? 'Packages' : 'Trains';
}

/** Whether there is a change of trains. Also true for a package without trains. */
export const hasIndirectJourney = ({ outbound, inbound }: Booking, isHotelBooking: boolean) =>
  !isHotelBooking && Math.max(outbound.length, inbound.length) !== 1;

/** The empty positions that trains and insurance leave for the hotels of a package. */
export function getEmptyHotelPlaces(booking: Booking): Entry {
  if (getBookingType(booking) === 'Trains' || booking.isWheelchair) return {};
  return {
    product_hotel_destination_code: null,
    product_hotel_starrating: null,
    product_hotel_promotion: null,
    product_hotel_package_savings: null,
  };
}

/** The empty positions that other products leave for a journey with a change of trains. */
export const getEmptyConnectionPlaces = (booking: Booking): Entry =>
  hasIndirectJourney(booking, getBookingType(booking) === 'Hotels')
    ? { product_train_connectioncode: null, product_train_connectionoperator: null }
    : {};

/** The empty positions that other products leave for trains. */
export const emptyTrainPlaces: Entry = {
  product_train_class: null,
  product_train_route: null,
  product_train_origin_stationcode: null,
  product_train_destination_stationcode: null,
  product_train_number: null,
  product_train_fbccode: null,
  product_train_departuretime: null,
  product_train_arrivaltime: null,
  product_train_tickettype: null,
  product_train_passenger_type: null,
};
