import dayjs from 'dayjs';

import type { Leg } from '@/data/bookings/state';
import { getVireoStationByUic } from '@/stations/lookup';

type LegStation = Leg['origin'];

/** In the market's language, where its table has the station. */
const getStationName = (station: LegStation, locale: string): string =>
  getVireoStationByUic({ uic: station?.uic ?? undefined, locale })?.name ?? station?.name ?? '';

/** The blank keeps day and month on one line. */
const SHORT_DATE = 'DD\u00A0MMM';

/** What a text like "10:24, London to Paris, 12 Jun" needs to know of a train. */
export const getTrainWords = ({ origin, destination, timing }: Leg, locale: string) => ({
  departure: timing?.departs ?? '',
  origin: getStationName(origin, locale),
  destination: getStationName(destination, locale),
  departureDate: timing?.departureDate ? dayjs(timing.departureDate).format(SHORT_DATE) : '',
});
