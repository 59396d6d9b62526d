import { getCountryTimeZone, STATION_UIC_CODES } from '@/data/bookings/constants';
import { getVireoStationData } from '@/stations/tables';

import { days } from '../samples/durations';
import { atLocalClock } from '../samples/localClock';
import type { World } from '../world';

/** The stations' UIC codes, and the local date of departure as "YYYY-MM-DD". */
export type Trip = { origin: string; destination: string; date: string };

/** A train as offered in the shop. */
export type Train = {
  serviceName: string;
  /** Milliseconds since 1970. */
  departsAt: number;
  /** In minutes. */
  duration: number;
  /** The price for one adult. */
  price: number;
  isSoldOut: boolean;
};

const DEPARTURES = ['07:01', '09:31', '12:24', '15:31', '18:04'];

const { anyBelgianStation, brussels } = STATION_UIC_CODES;

/** With a ticket to any Belgian station, the international train goes to Brussels. */
export const getMainStation = (uic: string): string =>
  uic === String(anyBelgianStation) ? String(brussels) : uic;

const find = (uic: string) =>
  getVireoStationData('uk-en')?.stations.find(station => station.uic === getMainStation(uic));

type Station = NonNullable<ReturnType<typeof find>>;

const KM_IN_A_DEGREE = 111;
const KM_A_MINUTE = 2.5;

/** Assumes high speed and a straight line. Some stations have no coordinates. */
function getDuration(origin: Station, destination: Station): number {
  const [from, to] = [origin, destination].map(({ coordinates }) => ({
    north: Number(coordinates.latitude) * KM_IN_A_DEGREE,
    // Corrects for the distance between degrees of longitude at this latitude.
    east: Number(coordinates.longitude) * KM_IN_A_DEGREE * 0.63,
  }));
  if (!from?.north || !to?.north) return 240;
  const distance = Math.hypot(from.north - to.north, from.east - to.east);
  return Math.round(distance / KM_A_MINUTE);
}

/**
 * Of every 16 days, one has no trains and two are sold out. Which days depends on the route. They
 * are the same in both directions, since the calendar only asks for the outbound one.
 */
function describeDay({ origin, destination, date }: Trip) {
  const day = Date.parse(date) / days(1);
  const place = (day + Number(origin) + Number(destination)) % 16;
  return { day, hasTrains: place !== 5, isSoldOut: place === 9 || place === 14 };
}

/**
 * The trains that haven't departed yet. The same for every request, so that calendar, shop and fare
 * finder always agree.
 */
export function getTrains(trip: Trip, world: World): Train[] {
  const [origin, destination] = [find(trip.origin), find(trip.destination)];
  const { day, hasTrains, isSoldOut } = describeDay(trip);
  if (!origin || !destination || origin === destination || !hasTrains) return [];

  const duration = getDuration(origin, destination);
  const isNothingFree = world.settings.scenario === 'nothing-free';
  return DEPARTURES.map((clock, index) => ({
    serviceName: String(9002 + 2 * index + 10 * (Number(trip.destination) % 50)),
    departsAt: atLocalClock(trip.date, clock, getCountryTimeZone(origin.countryCode) ?? 'UTC'),
    duration,
    // Trains around noon are the cheapest, and prices differ from day to day.
    price: 35 + Math.round(duration / 10) + 12 * Math.abs(index - 2) + ((day * 7) % 30),
    isSoldOut: isSoldOut || isNothingFree,
  })).filter(({ departsAt }) => departsAt > world.now().getTime());
}

/** The trains that aren't sold out. */
export const getFreeTrains = (trip: Trip, world: World): Train[] =>
  getTrains(trip, world).filter(train => !train.isSoldOut);
