/** A station as the tables hold it and as the store saves it: field names and value types stay. */
export type Station = {
  /** Digits as text: it is compared exactly, so a number never matches. */
  uic: string;
  name: string;
  /** In the language of the market; Basel has none. */
  country: string | null;
  /** ISO 3166-1 alpha-3. */
  countryCode: string;
  priority: number;
  isCorvantaDirect: boolean;
  /** A ticket to any station of a country rather than a place. */
  isPseudoStation: boolean;
  isHidden: boolean;
  /** The stations that can be the other end of a journey; their order carries no meaning. */
  connectedStationUICs: string[];
  /** The short place name. */
  city: string;
  coordinates: Coordinates;
};

/** Decimal degrees as text, so that every digit of the source survives; "0.0" where unknown. */
export type Coordinates = { latitude: string; longitude: string };

export type PopularStation = { uic: string; type: 'ORIGIN' | 'DESTINATION' };

export type StationTable = {
  /** Ascending by the code units of their names, whatever the language. */
  stations: Station[];
  /** In the order of display. The first of each type is the default end of a search. */
  popularStations: PopularStation[];
};

/** The table of the current market. */
export type StationDataState = StationTable;
