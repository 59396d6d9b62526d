import type { AddOnLeg, Booking, Leg } from '@/data/bookings/state';
import type { Language } from '@/localisation/languages';

import { describeHotel } from '../samples/aHotelStay';
import { findStation } from '../samples/stations';

const LOCAL_TRAINS: Record<Language, string> = {
  en: 'Belgian local trains',
  fr: 'Trains locaux belges',
  nl: 'Belgische binnenlandse treinen',
  de: 'Belgische Regionalzüge',
};

/** The stored records are in English. Names of classes are the same in every language. */
export function inLanguage(booking: Booking, language: Language): Booking {
  if (language === 'en') return booking;

  const name = <Station extends { uic: string | null }>(station: Station | null) =>
    station && { ...station, ...findStation(station.uic ?? '', language) };

  const translateTrain = <Train extends AddOnLeg>(train: Train): Train => ({
    ...train,
    origin: name(train.origin),
    destination: name(train.destination),
    serviceType:
      train.serviceType?.code === 'SN'
        ? { ...train.serviceType, name: LOCAL_TRAINS[language] }
        : train.serviceType,
    products:
      train.products?.map(product => ({
        ...product,
        origin: name(product.origin),
        destination: name(product.destination),
      })) ?? null,
  });
  const translateLeg = (leg: Leg): Leg => ({
    ...translateTrain(leg),
    addOnLeg: leg.addOnLeg && translateTrain(leg.addOnLeg),
  });
  return {
    ...booking,
    outbound: booking.outbound.map(translateLeg),
    inbound: booking.inbound.map(translateLeg),
    hotels: booking.hotels?.map(stay => describeHotel(stay, language)) ?? null,
  };
}
