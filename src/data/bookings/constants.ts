export const OUTBOUND = 'outbound';
export const INBOUND = 'inbound';
export type JourneyDirection = typeof OUTBOUND | typeof INBOUND;
export const OUTBOUND_UPPERCASE = 'OUTBOUND';
export const INBOUND_UPPERCASE = 'INBOUND';

export const JOURNEY_TYPES = { oneWay: 'oneWay', return: 'return' } as const;

export const PASSENGER_MAX = 9;
export const GROUP_BOOKING_MIN_PASSENGERS = 9;
export const YOUTH_AGE = 12;

export const INDIRECT_SEGMENT_TYPES = {
  travel: 'travel',
  station: 'transferStation',
  platform: 'transferPlatform',
} as const;

export const FULLY_CHECKED_IN = 'FULLY_CHECKED_IN';
export const UPCOMING = 'upcoming';
export const PAST = 'past';

/** The design gallery's booking, which is stored only while its details are open. */
export const SAMPLE_BOOKING = { pnr: 'HDGYN6', lastName: 'test' };

/** Used in addresses of the older booking service. */
export const GENERIC_TICKET_SEGMENT = 'TKT_GENERIC';

/** Stations with special rules. Compare the numbers, since records contain the codes as text. */
export const STATION_UIC_CODES = {
  aachen: 8015345,
  aimeLaPlagne: 8774176,
  aix: 8731901,
  albertville: 8774164,
  amsterdam: 8400058,
  amsterdamAirport: 8400561,
  antwerp: 8821006,
  ashford: 7054660,
  avignon: 8731896,
  bordeaux: 8758100,
  bourgStMaurice: 8774179,
  brussels: 8814001,
  calais: 8728107,
  chambery: 8774100,
  cologne: 8015458,
  disney: 8711184,
  dortmund: 8010053,
  duisburg: 8010316,
  dusseldorf: 8008094,
  dusseldorfAirport: 8039904,
  ebbsfleet: 7015440,
  essen: 8010184,
  landry: 8774177,
  lille: 8722326,
  london: 7015400,
  lyon: 8772319,
  marseille: 8775100,
  moutiersSalins: 8774172,
  paris: 8727100,
  parisAirport: 8727149,
  rotterdam: 8400530,
  strasbourg: 8721202,
  valence: 8776302,
  // Each of these represents a group of stations.
  anyBelgianStation: 88999999,
  anyDutchStationViaRotterdam: 84666666,
  anyDutchStationViaBrussels: 84999999,
  anyDutchStationViaAmsterdam: 84555555,
} as const;

const TIME_ZONES: ReadonlyMap<string, string> = new Map([
  ['FR', 'Europe/Paris'],
  ['FRA', 'Europe/Paris'],
  ['NL', 'Europe/Amsterdam'],
  ['NLD', 'Europe/Amsterdam'],
  ['GB', 'Europe/London'],
  ['GBR', 'Europe/London'],
  ['BE', 'Europe/Brussels'],
  ['BEL', 'Europe/Brussels'],
  ['DE', 'Europe/Berlin'],
  ['DEU', 'Europe/Berlin'],
]);

export const getCountryTimeZone = (countryCode: string | null | undefined) =>
  TIME_ZONES.get(countryCode ?? '');

/** Reasons for which the operator allows an exchange that the fare doesn't include. */
export const AOP = {
  PRR: 'PRR',
  CANCELLATION_PRR: 'CANCELLATION PRR',
  DISRUPTION_PRR: 'DISRUPTION PRR',
  FREE_EXCHANGE: 'FREE EXCHANGE',
  GOODWILL_GESTURE: 'GOODWILL GESTURE',
  GOODWILL_GESTURE_VOUCHER_B4DD: 'GOODWILL GESTURE VOUCHER B4DD',
} as const;

export const POST_BOOKING = 'post-booking';
export const PRE_TRAVEL = 'pre-travel';
export const ONBOARD = 'on-board';
export const ARRIVAL = 'arrival';
export type TravelStateCode =
  | typeof POST_BOOKING
  | typeof PRE_TRAVEL
  | typeof ONBOARD
  | typeof ARRIVAL;

/**
 * In hours: how long a trip counts as "arrived", and how long before departure as "about to
 * depart".
 */
export const ARRIVAL_STATE_DURATION = 12;
