/*
 * Pins down the addresses built for a hotel's web page and for the phone's map, starting from one
 * sample stay whose name and region are swapped per case. The platform is fixed to Android, so the
 * map cases see the `geo:` form.
 */
import type { BookingHotel } from '@/data/bookings/state';

import { aHotelStay } from '../../../../simulator/samples/aHotelStay';
import { buildHotelUrl, getHotelPage, getMapsLink } from './hotelLinks';

jest.mock('@/config/device', () => ({
  ...jest.requireActual('@/config/device'),
  isIOS: false,
}));

const stay = aHotelStay(0);

const named = (hotelName: string | null, region = 'Paris'): BookingHotel => ({
  ...stay,
  hotelName,
  hotelInfo: stay.hotelInfo && { ...stay.hotelInfo, region },
});

// A run of spaces becomes one hyphen. Escaping never goes over its own result: "50%" becomes
// "50%25", and the new percent sign isn't escaped again.
test.each([
  ['Hotel Le   Marais', 'Paris', '/fr-fr/hotels/paris/hotel-le-marais/123'],
  ['B&B 50% / #1?', 'Île/Ré', '/fr-fr/hotels/île%2Fré/b%26b-50%25-%2F-%231%3F/123'],
])('the page of %s in %s', (hotelName, region, path) => {
  const url = buildHotelUrl({ hotelId: '123', hotelName, market: 'fr-fr', region });
  expect(url).toBe(`https://hotels.corvanta.example${path}`);
});

test('an unknown name has no link', () => {
  expect(getHotelPage(named(null), 'fr-fr')).toBeUndefined();
  expect(getHotelPage(named('Grand Hotel', ''), 'fr-fr')).toBeUndefined();
  expect(getMapsLink(named(null))).toBeUndefined();
});

test('Android’s map gets the position first, and a name can’t end the address', () => {
  expect(getMapsLink(named('Grand Hotel'))).toBe('geo:0,0?q=48.8767,2.3561(Grand Hotel)');
  expect(getMapsLink(named('Bed & Bath'))).toBe('geo:0,0?q=48.8767,2.3561(Bed %26 Bath)');
});
