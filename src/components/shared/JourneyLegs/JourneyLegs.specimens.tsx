/*
 * Builds sample bookings and draws them through JourneyLegs, one for each look a direction can
 * have. The trains are made once, when the module loads, with dates counted from that moment, so
 * upcoming trains don't turn into past ones as the calendar moves on.
 */
import dayjs from 'dayjs';

import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';
import { STATION_UIC_CODES } from '@/data/bookings/constants';
import type { Leg } from '@/data/bookings/state';
import type { ClassOfServiceEnum } from '@/data/schema/gateway.generated';

import { JourneyLegs } from './JourneyLegs';
import type { JourneyLegsProps } from './JourneyLegs';

const station = (name: string, uic = '') => ({ name, countryCode: null, uic });
const anyBelgianStation = station(
  'Any Belgian Station',
  String(STATION_UIC_CODES.anyBelgianStation),
);

type Train = { code: ClassOfServiceEnum; className: string; inDays?: number } & Partial<Leg>;

/**
 * Fields in leg are spread last and replace the defaults, though a given timing replaces the whole
 * object rather than merging. The default 143 minutes fit 10:24 to 13:47 with Brussels one hour
 * ahead of London: 203 minutes on the clock less 60.
 */
function aTrain({ code, className, inDays = 7, ...leg }: Train): Leg {
  const departure = dayjs().add(inDays, 'day');
  const date = departure.format('YYYY-MM-DD');
  return {
    cancelled: false,
    direction: null,
    serviceName: null,
    serviceType: null,
    addOnLeg: null,
    products: null,
    classOfService: { code, name: className },
    timing: {
      departureDate: date,
      arrivalDate: date,
      isoDate: departure.toISOString(),
      departs: '10:24',
      arrives: '13:47',
      duration: 143,
    },
    origin: station("London St Pancras Int'l"),
    destination: station('Bruxelles-Midi'),
    ...leg,
  };
}

const standard = { code: 'STANDARD', className: 'Standard' } as const;
const orbelle = { code: 'SP', className: 'Standard Orbelle' } as const;

const draw = (journey: JourneyLegsProps['journey'], past = false): Specimen => ({
  Draw: () => <JourneyLegs pnr="QWERTY" journey={journey} past={past} />,
});

/**
 * The specimens spread this train into new objects instead of changing it, because several of them
 * share it.
 */
const out = aTrain(orbelle);
const back = aTrain({ ...standard, origin: out.destination, destination: out.origin });

export const specimens: Specimens = {
  'there and back': draw({ outbound: [out], inbound: [back] }),
  'a connecting train': draw({
    outbound: [
      { ...out, addOnLeg: { ...out, origin: out.destination, destination: anyBelgianStation } },
    ],
    inbound: [],
  }),
  'a cancelled train': draw({
    outbound: [{ ...out, cancelled: true }, aTrain({ ...orbelle, origin: out.destination })],
    inbound: [],
  }),
  'has left': draw({ outbound: [aTrain({ ...orbelle, inDays: -2 })], inbound: [] }),
  'past booking': draw({ outbound: [out], inbound: [] }, true),
};
