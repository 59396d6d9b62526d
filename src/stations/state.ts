/** A station, as in the tables and as saved by the store. Keep the field names and types. */
export type Station = {
  /** Digits as a text. Compared exactly, so a number never matches. */
  uic: string;
  name: string;
  /** In the market's language. Basel has none. */
  country: string | null;
  /** ISO 3166-1 alpha-3. */
  countryCode: string;
  priority: number;
  isCorvantaDirect: boolean;
  /** Whether it stands for any station of a country. */
  isPseudoStation: boolean;
  isHidden: boolean;
  /** The stations that this one connects with, in no particular order. */
  connectedStationUICs: string[];
  /** The short name of the place. */
  city: string;
  coordinates: Coordinates;
};

/** Decimal degrees as a text, with all digits of the source. "0.0" if unknown. */
export type Coordinates = { latitude: string; longitude: string };

export type PopularStation = { uic: string; type: 'ORIGIN' | 'DESTINATION' };

export type StationTable = {
  /** Sorted by the code units of their names, regardless of language. */
  stations: Station[];
  /** In display order. The first of each type is the default of a search. */
  popularStations: PopularStation[];
};

/** The table of the current market. */
export type StationDataState = StationTable;
