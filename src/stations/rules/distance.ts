/*
 * Measures how far stations are from a position, and turns that into a short sorted list with
 * readable distances. Distances stay numbers until the list has been sorted and cut, and only then
 * become text. The caller chooses between metric and imperial units, and the same choice must be
 * used for measuring and for formatting.
 */
import { i18n } from '@/localisation';
import { MarketCode } from '@/localisation/markets';

import type { Station } from '../state';

/** Phones report numbers, but the tables contain texts. */
type Position = { latitude?: number | string | null; longitude?: number | string | null };

const EARTH_RADIUS_KM = 6371;
const KM_PER_MILE = 1.609344;
const MAX_NEARBY = 3;

/**
 * Typed as `string[]` so that `includes` accepts any market code.
 */
const imperialMarkets: string[] = [MarketCode.UK_EN, MarketCode.US_EN, MarketCode.RW_EN];

export const isUsingImperial = (market: string) => imperialMarkets.includes(market);

/** Stations without a position have "0.0", which counts as one and puts them last. */
const isKnown = (position: Position | null | undefined): position is Position =>
  Boolean(position?.latitude || position?.longitude);

/**
 * Text that is not a number, or a missing value, becomes 0 instead of spreading NaN through the
 * sum.
 */
const toRadians = (degrees: Position['latitude']) =>
  ((parseFloat(String(degrees)) || 0) * Math.PI) / 180;

type DistanceQuery = {
  from: Position | null | undefined;
  to: Position | null | undefined;
  showInMiles?: boolean;
};

/** The distance on a sphere, which is accurate enough for sorting. */
export function getDistance({ from, to, showInMiles = false }: DistanceQuery): number | null {
  // One coordinate other than the number zero is enough, so places on the equator or the prime
  // meridian still count.
  if (!isKnown(from) || !isKnown(to)) return null;

  const [fromLatitude, toLatitude] = [toRadians(from.latitude), toRadians(to.latitude)];
  const northwards = Math.sin((toLatitude - fromLatitude) / 2) ** 2;
  const eastwards = Math.sin((toRadians(to.longitude) - toRadians(from.longitude)) / 2) ** 2;
  // The haversine formula: the cosines shrink the east-west part, since meridians move closer
  // together towards the poles.
  const halfChord = Math.sqrt(
    northwards + Math.cos(fromLatitude) * Math.cos(toLatitude) * eastwards,
  );
  // Rounding errors can lift the value just above 1 for opposite points, where `asin` would return
  // NaN.
  const kilometres = 2 * EARTH_RADIUS_KM * Math.asin(Math.min(1, halfChord));
  return showInMiles ? kilometres / KM_PER_MILE : kilometres;
}

const roundToTenth = (value: number) => Math.round(value * 10) / 10;

/** The unit depends on the exact distance, so rounding can give 1000 m. */
export function getTextualUnit(distance: number, showInMiles = false): string {
  // Below one mile or kilometre the smaller unit is used: 0.5 miles gives 0.5 * 1760 = 880 yards.
  if (distance < 1) {
    return showInMiles
      ? `${Math.round(distance * 1760)} ${i18n.t('common.location.yards')}`
      : `${Math.round(distance * 1000)} ${i18n.t('common.location.meters')}`;
  }
  const unit = showInMiles ? 'common.location.miles' : 'common.location.kilometers';
  return `${roundToTenth(distance)} ${i18n.t(unit)}`;
}

export type NearbyStation = Station & { distance: string };

type NearbyQuery = {
  stations: Station[] | null | undefined;
  location: Position | null | undefined;
  showInMiles?: boolean;
};

export function getNearbyStations({
  stations,
  location,
  showInMiles = false,
}: NearbyQuery): NearbyStation[] {
  // Stations that can't be measured are dropped. Sorting has to come before formatting, because as
  // text "800" metres would stand after "2" kilometres.
  return (stations ?? [])
    .flatMap(station => {
      const distance = getDistance({ from: location, to: station.coordinates, showInMiles });
      return distance === null ? [] : { station, distance };
    })
    .sort((one, other) => one.distance - other.distance)
    .slice(0, MAX_NEARBY)
    .map(({ station, distance }) => ({
      ...station,
      distance: getTextualUnit(distance, showInMiles),
    }));
}
