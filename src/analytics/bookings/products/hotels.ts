/*
 * Lists the hotels of a booking as products, with one entry for each pair of room type and hotel.
 * The rooms are grouped first, then each entry gets the hotel's details and, unless the booking is
 * a stay without trains, empty positions for the train lists.
 */
import type { Booking, BookingHotel } from '@/data/bookings/state';

import { addDays } from '../dates';
import { emptyTrainPlaces, getBookingType, getEmptyConnectionPlaces } from './bookingType';
import { formatPrice } from './entry';
import type { Entry } from './entry';

/** The rooms of the first hotel, by type. All hotels of a booking have the same rooms. */
function getHotels(booking: Booking) {
  const hotels = booking.hotels ?? [];
  // Rooms "Double", "Single", "Double" give the types "Double" and "Single" with the counts 2 and
  // 1. Both arrays keep the same order, as they are matched by index later.
  const types = hotels[0]?.hotelInfo?.rooms?.map(({ roomType }) => roomType ?? '') ?? [];
  const rooms = [...new Set(types)];
  const roomsGroups = rooms.map(room => types.filter(type => type === room).length);
  return { hotels, rooms, roomsGroups };
}

/**
 * Two nights from 2023-07-10 end on 2023-07-12. Without a number of nights the stay ends on the
 * day it starts, and without a check-in date that missing value is passed on.
 */
const getEndDate = ({ checkInDate, numberOfNights }: BookingHotel) =>
  checkInDate && addDays(checkInDate, numberOfNights ?? 0);

const getHotelEntry = (hotel: BookingHotel, roomType: string, quantity: number): Entry => ({
  product_name: `${hotel.hotelName ?? ''}:${roomType.toLowerCase()}`,
  product_id: hotel.hotelId,
  product_quantity: quantity,
  // The price of the stay is included in the package.
  product_price: formatPrice(0),
  product_brand: hotel.hotelName?.toLowerCase() ?? null,
  product_category: 'hotels',
  product_variant: roomType.toLowerCase(),
  product_departure_date: hotel.checkInDate,
  product_return_date: getEndDate(hotel),
  product_hotel_starrating: hotel.hotelInfo?.starRating?.toString() ?? null,
  product_hotel_promotion: 0,
  product_hotel_package_savings: 0,
});

export function populateHotelsProducts(booking: Booking): Entry[] {
  const type = getBookingType(booking);
  const { hotels, rooms, roomsGroups } = getHotels(booking);
  // False for a stay without trains. Spreading false adds no fields, so the train lists stay empty
  // there.
  const trainPlaces = type !== 'Hotels' && {
    ...emptyTrainPlaces,
    product_train_numberofconnections: null,
    ...getEmptyConnectionPlaces(booking),
  };

  // Without known rooms there is no entry, even if the booking has hotels.
  return rooms.flatMap((room, index) =>
    hotels.map(hotel => ({
      ...getHotelEntry(hotel, room, roomsGroups[index] ?? 0),
      ...trainPlaces,
      ...(type !== 'Trains' && {
        product_hotel_destination_code: hotel.hotelInfo?.regionId?.toString() ?? null,
      }),
    })),
  );
}
