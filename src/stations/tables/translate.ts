import type { Station } from '../state';
import { ENGLISH_STATIONS } from './english';

/** The language-dependent part of the station table. */
export type StationLanguage = {
  /** By country code. Switzerland has no name in any language. */
  countries: Record<string, string>;
  /** Code, name and city, sorted by the code units of the names. */
  stations: [uic: string, name: string, city: string][];
};

export const translateStations = ({ countries, stations }: StationLanguage): Station[] => {
  const english = new Map(ENGLISH_STATIONS.map(station => [station.uic, station]));

  return stations.flatMap(([uic, name, city]) => {
    const station = english.get(uic);
    if (!station) return [];
    return { ...station, name, city, country: countries[station.countryCode] ?? null };
  });
};
