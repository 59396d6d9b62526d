/*
 * Turns station codes and names into labels, and stations into flat fields. Some codes stand for
 * any station of a country. These are tested first and win over a given name; otherwise the name
 * is used, then the fallback, and the result is undefined if both are missing.
 */
import { STATION_UIC_CODES } from '@/data/bookings/constants';
import { i18n } from '@/localisation';

type StationCode = string | number | undefined;

/**
 * Codes may be strings or numbers, so both are parsed before the comparison. A missing code
 * becomes NaN, which equals nothing, and so matches no station.
 */
const isStation = (name: keyof typeof STATION_UIC_CODES) => (code: StationCode) =>
  Number.parseInt(String(code), 10) === STATION_UIC_CODES[name];

/** Any Belgian station. */
export const isABS = isStation('anyBelgianStation');

const isADSViaAmsterdam = isStation('anyDutchStationViaAmsterdam');
const isADSViaRotterdam = isStation('anyDutchStationViaRotterdam');
export const isADSViaBrussels = isStation('anyDutchStationViaBrussels');

/** Any Dutch station. `via` is the text key of the route there. */
export function isADS(code: StationCode) {
  // The three codes share one city label and differ only in the route.
  if (isADSViaAmsterdam(code)) return { valid: true, via: 'common.ADS.viaAmsterdam' } as const;
  if (isADSViaRotterdam(code)) return { valid: true, via: 'common.ADS.viaRotterdam' } as const;
  if (isADSViaBrussels(code)) return { valid: true, via: 'common.ADS.viaBrussels' } as const;
  return { valid: false } as const;
}

export function getCityLabel(code: StationCode, cityName?: string, fallback?: string) {
  if (isABS(code)) return i18n.t('common.absCityName');
  if (isADS(code).valid) return i18n.t('common.ADS.label');
  // An empty name also gives way to the fallback, which ?? would not do.
  return cityName || fallback;
}

export function getStationLabel(code: StationCode, stationName?: string, fallback?: string) {
  if (isABS(code)) return i18n.t('common.absStationName');
  // Only the Dutch codes have a route, so 84666666 reads "Via Rotterdam" whatever name was given.
  const { via } = isADS(code);
  return via ? i18n.t(via) : stationName || fallback;
}

type FlatStation = Partial<
  Record<
    'cityName' | 'countryCode' | 'countryName' | 'stationName' | 'stationWeight' | 'uic',
    unknown
  >
>;

/** The station's fields under keys like "origin_city_name". */
export const flattenStation = (station: FlatStation, prefix?: string): Record<string, unknown> =>
  prefix
    ? {
        [`${prefix}_city_name`]: station.cityName,
        [`${prefix}_country_code`]: station.countryCode,
        [`${prefix}_country_name`]: station.countryName,
        [`${prefix}_station_name`]: station.stationName,
        [`${prefix}_station_weight`]: station.stationWeight,
        [`${prefix}_uic`]: station.uic,
      }
    : {};

/**
 * The whole market must match, in lower case: "uk-en" does, "uk" alone doesn't.
 */
export const hasNearestStationsFeature = (market: string) => ['uk-en', 'fr-fr'].includes(market);
