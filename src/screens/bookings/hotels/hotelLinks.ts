import { isIOS } from '@/config/device';
import { WEBVIEW } from '@/config/webPages';
import type { BookingHotel } from '@/data/bookings/state';

/** These characters would end the part of the address that contains the name. */
const escapeName = (name: string) => name.replace(/[%#?&]/g, encodeURIComponent);
const escapeSegment = (name: string) => escapeName(name).replaceAll('/', '%2F');

/** `market` is the complete market code. */
type HotelPage = { hotelId: string; hotelName: string; market: string; region: string };

export function buildHotelUrl({ hotelId, hotelName, market, region }: HotelPage): string {
  const name = hotelName.toLowerCase().replace(/ +/g, '-');
  const path = [market, 'hotels', region.toLowerCase(), name, hotelId];
  return [WEBVIEW.hotels.baseUrl, ...path.map(escapeSegment)].join('/');
}

export function getHotelPage({ hotelId, hotelName, hotelInfo }: BookingHotel, market: string) {
  const region = hotelInfo?.region;
  if (!hotelId || !hotelName || !region) return undefined;
  return buildHotelUrl({ hotelId, hotelName, market, region });
}

/** Opens the phone's map with a marker for the hotel. */
export function getMapsLink({ hotelName, hotelInfo }: BookingHotel): string | undefined {
  const { latitude, longitude } = hotelInfo?.location ?? {};
  if (!hotelName || !latitude || !longitude) return undefined;
  const name = escapeName(hotelName);
  const place = `${latitude},${longitude}`;
  return isIOS ? `maps:0,0?q=${name}@${place}` : `geo:0,0?q=${place}(${name})`;
}
