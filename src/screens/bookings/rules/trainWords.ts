import dayjs from 'dayjs';

import type { Leg } from '@/data/bookings/state';
import { getVireoStationByUic } from '@/stations/lookup';

type LegStation = Leg['origin'];

/** In the market's language, if its table has the station. */
const getStationName = (station: LegStation, locale: string): string =>
  getVireoStationByUic({ uic: station?.uic ?? undefined, locale })?.name ?? station?.name ?? '';

/** A non-breaking space, which keeps day and month on one line. */
const SHORT_DATE = 'DD\u00A0MMM';

/** The values for texts like "10:24, London to Paris, 12 Jun". */
export const getTrainWords = ({ origin, destination, timing }: Leg, locale: string) => ({
  departure: timing?.departs ?? '',
  origin: getStationName(origin, locale),
  destination: getStationName(destination, locale),
  departureDate: timing?.departureDate ? dayjs(timing.departureDate).format(SHORT_DATE) : '',
});
