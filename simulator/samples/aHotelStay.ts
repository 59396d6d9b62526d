/*
 * Builds a sample hotel stay and puts its texts into one of four languages. aHotelStay fixes the
 * facts that don't depend on language and passes them to describeHotel, which lays the English
 * texts over them. describeHotel can also be applied to its own result to change the language,
 * because it replaces the address, rooms and texts whole and keeps the rest, such as the check-in
 * date.
 */
import type { BookingHotel } from '@/data/bookings/state';
import type { Language } from '@/localisation/languages';

import { readLocalClock } from './localClock';

/**
 * The country ends up in the address and the room becomes the type of the stay's single room.
 */
type HotelTexts = { country: string; room: string; overview: string; description: string };

/**
 * Keyed by Language, so the compiler asks for a full set of texts when a language is added.
 */
const texts: Record<Language, HotelTexts> = {
  en: {
    country: 'France',
    room: 'Double room with courtyard view',
    overview: 'A quiet house near the canal.',
    description: 'A quiet house near the canal.\\nBreakfast is served from 7:00 until 10:30.',
  },
  fr: {
    country: 'France',
    room: 'Chambre double avec vue sur la cour',
    overview: 'Une maison calme près du canal.',
    description: 'Une maison calme près du canal.\\nLe petit-déjeuner est servi de 7h00 à 10h30.',
  },
  nl: {
    country: 'Frankrijk',
    room: 'Tweepersoonskamer met uitzicht op de binnenplaats',
    overview: 'Een rustig huis bij het kanaal.',
    description: 'Een rustig huis bij het kanaal.\\nHet ontbijt is van 7:00 tot 10:30 uur.',
  },
  de: {
    country: 'Frankreich',
    room: 'Doppelzimmer mit Blick in den Hof',
    overview: 'Ein ruhiges Haus am Kanal.',
    description: 'Ein ruhiges Haus am Kanal.\\nFrühstück gibt es von 7:00 bis 10:30 Uhr.',
  },
};

/** A hotel's texts in another language, merged into a stay. */
export function describeHotel(stay: BookingHotel, language: Language): BookingHotel {
  // A stay whose hotelInfo is null keeps it null and gets just the new address, since && stops
  // before the texts are merged.
  const { country, room, overview, description } = texts[language];
  return {
    ...stay,
    hotelAddress: `8 Rue des Lampions, 75010 Paris, ${country}`,
    hotelInfo: stay.hotelInfo && {
      ...stay.hotelInfo,
      rooms: [{ roomType: room }],
      overview,
      description,
    },
  };
}

/** Three nights in Paris. `startsIn` is in milliseconds from now. */
export const aHotelStay = (startsIn: number): BookingHotel =>
  describeHotel(
    {
      itemRef: 'HB-4471902',
      hotelAddress: null,
      jacTravelRef: '7730155',
      checkInDate: readLocalClock(Date.now() + startsIn, 'Europe/Paris').date,
      numberOfNights: 3,
      hotelId: '30418',
      hotelName: 'Hôtel des Lampions',
      hotelInfo: {
        image: '/_simulator/gateway/pictures/hotel.jpg',
        regionId: 179898,
        location: { latitude: '48.8767', longitude: '2.3561' },
        telephone: '+33 1 99 00 12 34',
        rooms: null,
        region: 'Paris',
        starRating: 3,
        overview: null,
        description: null,
        payment: { amount: 412.5, currency: 'GBP' },
        guestCount: 2,
      },
    },
    'en',
  );
