import type { BookingHotel } from '@/data/bookings/state';

import { readLocalClock } from './localClock';

/** Three nights in Paris from the given day on; milliseconds from now. */
export const aHotelStay = (startsIn: number): BookingHotel => ({
  itemRef: 'HB-4471902',
  hotelAddress: '8 Rue des Lampions, 75010 Paris, France',
  jacTravelRef: '7730155',
  checkInDate: readLocalClock(Date.now() + startsIn, 'Europe/Paris').date,
  numberOfNights: 3,
  hotelId: '30418',
  hotelName: 'Hôtel des Lampions',
  hotelInfo: {
    image: '/_simulator/gateway/pictures/hotel.jpg',
    regionId: '179898',
    location: { latitude: '48.8767', longitude: '2.3561' },
    telephone: '+33 1 99 00 12 34',
    rooms: [{ roomType: 'Double room with courtyard view' }],
    region: 'Paris',
    starRating: 3,
    overview: 'A quiet house near the canal.',
    description: 'A quiet house near the canal.\\nBreakfast is served from 7:00 until 10:30.',
    payment: { amount: 412.5, currency: 'GBP' },
    guestCount: 2,
  },
});
