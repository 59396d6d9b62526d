/*
 * Answers questions about hotels from the bookings that the world holds, so a hotel is known only
 * while a booking contains it. The picture is one bundled image for every hotel, read from disk on
 * each request.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { HotelInput } from '@/data/bookings/documents/gateway.generated';
import type { Language } from '@/data/schema/gateway.generated';

import { makeBookings } from '../bookings';
import type { Answer } from '../exchange';
import type { World } from '../world';

const OPINIONS: Record<Language, string> = {
  DE: 'Sehr gut',
  EN: 'Very good',
  FR: 'Très bien',
  NL: 'Heel goed',
};

/** Knows only hotels that are part of a booking, with the stars given there. */
export function rateHotel(world: World, { id, language }: HotelInput) {
  // A booking without hotels adds nothing to the list.
  const stays = [...world.part(makeBookings).values()].flatMap(
    ({ booking }) => booking.hotels ?? [],
  );
  // When several bookings have the same hotel, the first one found decides the stars. Without a
  // match the result is undefined.
  const stay = stays.find(({ hotelId }) => hotelId === id);
  return (
    stay && {
      rating: stay.hotelInfo?.starRating,
      review: { score: 4.3, description: OPINIONS[language], reviewsCount: 218 },
    }
  );
}

const photograph = join(__dirname, '../../src/assets/clubCorvanta/accorHotels.jpg');

/** All hotels have the same picture. */
export const showHotel = (): Answer => ({
  headers: { 'Content-Type': 'image/jpeg' },
  body: readFileSync(photograph),
});
