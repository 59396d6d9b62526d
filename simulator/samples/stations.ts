/*
 * Looks up stations in the table of a language's market and returns them in the short form that
 * bookings use. A code that the table lacks gives undefined from findStation, while stationCalled
 * starts from a key of STATION_UIC_CODES and throws instead, so its callers needn't check the
 * result.
 */
import { STATION_UIC_CODES } from '@/data/bookings/constants';
import type { Language } from '@/localisation/languages';
import { getVireoStationData } from '@/stations/tables';

const MARKETS: Record<Language, string> = { en: 'uk-en', fr: 'fr-fr', nl: 'nl-nl', de: 'de-de' };

/** Bookings have a shorter name for this ticket than the search. */
const ANY_BELGIAN_STATION: Record<Language, string> = {
  en: 'Any Belgian station',
  fr: 'Toutes les gares belges',
  nl: 'Elk Belgisch station',
  de: 'Alle belgischen Bahnhöfe',
};

/**
 * Codes are compared as strings, so the constant is converted first.
 */
const nameStation = (uic: string, name: string, language: Language) =>
  uic === String(STATION_UIC_CODES.anyBelgianStation) ? ANY_BELGIAN_STATION[language] : name;

/** A station by its code, in the format of bookings. */
export function findStation(uic: string, language: Language = 'en') {
  const found = getVireoStationData(MARKETS[language])?.stations.find(
    station => station.uic === uic,
  );
  return (
    found && { uic, name: nameStation(uic, found.name, language), countryCode: found.countryCode }
  );
}

export type BookedStation = NonNullable<ReturnType<typeof findStation>>;

export type StationName = keyof typeof STATION_UIC_CODES;

export function stationCalled(name: StationName): BookedStation {
  // Without a language, the name comes from the English table.
  const station = findStation(String(STATION_UIC_CODES[name]));
  if (!station) throw new Error(`No train stops at ${name}`);
  return station;
}
