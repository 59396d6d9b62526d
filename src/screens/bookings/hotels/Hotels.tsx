import { useState } from 'react';
import { View } from 'react-native';

import type { BookingHotel } from '@/data/bookings/state';

import { HotelDetails } from './HotelDetails';
import { HotelDetailsCard } from './HotelDetailsCard';

/**
 * The hotels of a booking. Their ratings are requested right away, so that a hotel's page is
 * complete when it opens.
 */
export function Hotels({ hotels }: { hotels: readonly BookingHotel[] }) {
  const [openedAt, setOpenedAt] = useState<number>();

  return hotels
    .filter(({ hotelInfo }) => hotelInfo && Object.keys(hotelInfo).length > 0)
    .map((hotel, index) => (
      <View key={index}>
        <HotelDetailsCard
          testId={hotel.hotelId || `hotel-${index}`}
          image={hotel.hotelInfo?.image ?? ''}
          name={hotel.hotelName ?? ''}
          guestCount={hotel.hotelInfo?.guestCount}
          numberOfNights={hotel.numberOfNights}
          onPress={() => setOpenedAt(index)}
        />
        <HotelDetails
          hotel={hotel}
          isVisible={openedAt === index}
          onClose={() => setOpenedAt(undefined)}
        />
      </View>
    ));
}
