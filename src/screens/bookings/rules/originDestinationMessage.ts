/*
 * Turns the first leg of a journey into plain values for a text about the next train. Its station
 * codes are looked up in the station list passed in. What the leg lacks comes out as undefined,
 * except the date, which becomes an empty text.
 */
import dayjs from 'dayjs';

import type { LegGroup } from '@/data/bookings/rules';
import type { Station } from '@/stations/state';

const getStationCityName = (
  uic: string | null | undefined,
  stations: readonly Station[],
): Station | undefined => stations.find(station => station.uic === uic);

type ActiveJourney = { activeLegs: LegGroup; stations: readonly Station[] };

/** The text for the next train. The labels are missing if no market's table has the station. */
export function getOriginDestinationMessageProps({ activeLegs, stations }: ActiveJourney) {
  const [leg] = activeLegs.legs;
  // An empty city counts as missing here, so || moves on to the station's name where ?? would keep
  // the empty text.
  const getLabel = (uic: string | null | undefined) => {
    const station = getStationCityName(uic, stations);
    return station?.city || station?.name;
  };
  const date = leg?.timing?.departureDate;
  return {
    originLabel: getLabel(leg?.origin?.uic),
    destinationLabel: getLabel(leg?.destination?.uic),
    dateLabel: date ? dayjs(date).format('ddd D MMM') : '',
    departureTime: leg?.timing?.departs,
    arrivalTime: leg?.timing?.arrives,
    classCode: leg?.classOfService?.code,
  };
}
