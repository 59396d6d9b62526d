/*
 * Chooses the picture for a booking's destination. Pictures are listed by station name and turned
 * once, on loading, into a map by numeric station code. A request looks there first, and only
 * without a match does it look up the station to choose by country.
 */
import type { ImageSourcePropType } from 'react-native';

import aachen from '@/assets/bookingDetails/aachen.png';
import abs from '@/assets/bookingDetails/abs.png';
import ads from '@/assets/bookingDetails/ads.jpg';
import aixEnProvence from '@/assets/bookingDetails/aix-en-provence.png';
import amsterdam from '@/assets/bookingDetails/amsterdam.png';
import antwerp from '@/assets/bookingDetails/antwerp.png';
import anyFranceDestination from '@/assets/bookingDetails/anyFranceDestination.png';
import anyUkDestination from '@/assets/bookingDetails/anyUkDestination.jpg';
import avignon from '@/assets/bookingDetails/avignon.png';
import brussels from '@/assets/bookingDetails/brussels.png';
import disneyland from '@/assets/bookingDetails/disneyland.png';
import dortmund from '@/assets/bookingDetails/dortmund.png';
import duisburg from '@/assets/bookingDetails/duisburg.png';
import dusseldorfAirport from '@/assets/bookingDetails/dusseldorf-airport.png';
import dusseldorf from '@/assets/bookingDetails/dusseldorf.png';
import essen from '@/assets/bookingDetails/essen.png';
import frenchAlps from '@/assets/bookingDetails/french-alps.png';
import lille from '@/assets/bookingDetails/lille.png';
import london from '@/assets/bookingDetails/london.png';
import lyon from '@/assets/bookingDetails/lyon.png';
import marseille from '@/assets/bookingDetails/marseille.png';
import parisAirport from '@/assets/bookingDetails/paris-cdg-airport.png';
import paris from '@/assets/bookingDetails/paris.png';
import rotterdam from '@/assets/bookingDetails/rotterdam.png';
import schipholAirport from '@/assets/bookingDetails/schiphol-airport.png';
import valence from '@/assets/bookingDetails/valence.png';
import { STATION_UIC_CODES } from '@/data/bookings/constants';
import { getVireoStationByUic } from '@/stations/lookup';

/**
 * The keys must be names from `STATION_UIC_CODES`, so a misspelt one doesn't compile. A station
 * may be left out, and then gets its country's picture. Several stations can share one, as the
 * three Alpine ones do.
 */
const pictures: Partial<Record<keyof typeof STATION_UIC_CODES, ImageSourcePropType>> = {
  aachen,
  aimeLaPlagne: frenchAlps,
  aix: aixEnProvence,
  amsterdam,
  amsterdamAirport: schipholAirport,
  antwerp,
  anyBelgianStation: abs,
  anyDutchStationViaAmsterdam: ads,
  anyDutchStationViaRotterdam: ads,
  avignon,
  bourgStMaurice: frenchAlps,
  brussels,
  disney: disneyland,
  dortmund,
  duisburg,
  dusseldorf,
  dusseldorfAirport,
  essen,
  lille,
  london,
  lyon,
  marseille,
  moutiersSalins: frenchAlps,
  paris,
  parisAirport,
  rotterdam,
  valence,
};

/**
 * Stations without a picture are stored as undefined, which reads the same as a code that isn't in
 * the map. If two names had the same code, the later one would win, even without a picture.
 */
const byCode = new Map<number, ImageSourcePropType | undefined>(
  Object.entries(STATION_UIC_CODES).map(([name, code]) => [
    code,
    pictures[name as keyof typeof STATION_UIC_CODES],
  ]),
);

/** The picture of a destination, or else of its country. Undefined for unknown places. */
export function getDestinationHeroImage(
  uic: string | undefined,
  locale: string,
): ImageSourcePropType | undefined {
  if (!uic) return undefined;
  // The map's keys are numbers but bookings carry text, so "8774179" has to become 8774179 first.
  // Text that doesn't start with a number gives NaN, which finds nothing.
  const own = byCode.get(Number.parseInt(uic, 10));
  if (own) return own;
  // Reached only without an own picture, so an empty market code matters just for these stations.
  const station = getVireoStationByUic({ uic, locale });
  if (!station) return undefined;
  // Countries other than France share one picture: Cologne, "8015458", gets `anyUkDestination`
  // with "de-de".
  return station.countryCode === 'FRA' ? anyFranceDestination : anyUkDestination;
}
