import { getCountryTimeZone, OUTBOUND } from '@/data/bookings/constants';
import type { Leg, Product } from '@/data/bookings/state';

import { days, minutes } from './durations';
import { readLocalClock } from './localClock';
import { stationCalled } from './stations';
import type { BookedStation, StationName } from './stations';

/** Differences from a standard seat. The booking adds the passenger. */
type PlaceWish = Partial<Product>;

type LegWish = Partial<Omit<Leg, 'origin' | 'destination' | 'products'>> & {
  from?: StationName | BookedStation;
  to?: StationName | BookedStation;
  /** Milliseconds from now. Negative for a train that has departed. */
  departsIn?: number;
  /** In minutes. */
  duration?: number;
  /** In the order of the passengers. Those without an entry get a seat like the first. */
  products?: PlaceWish[] | null;
};

const IN_A_WEEK = days(7);

/**
 * Creates a train, by default from London to Paris in a week. A test passes only what matters to
 * it.
 */
export function aLeg({
  from = 'london',
  to = 'paris',
  departsIn = IN_A_WEEK,
  duration = 137,
  products = [{}],
  ...wish
}: LegWish = {}): Leg {
  const origin = typeof from === 'string' ? stationCalled(from) : from;
  const destination = typeof to === 'string' ? stationCalled(to) : to;
  return {
    cancelled: false,
    origin,
    direction: OUTBOUND,
    destination,
    classOfService: { code: 'STD', name: 'Standard' },
    timing: aTiming(Date.now() + departsIn, duration, origin, destination),
    serviceName: '9014',
    serviceType: { code: 'CV', name: 'Corvanta' },
    products: products?.map(aPlace) ?? null,
    addOnLeg: null,
    ...wish,
  };
}

/** Trains leave on the full minute, and times are in each station's local time. */
function aTiming(departsAt: number, duration: number, origin: Station, destination: Station) {
  const departure = departsAt - (departsAt % minutes(1));
  const left = readLocalClock(departure, zoneOf(origin));
  const arrived = readLocalClock(departure + minutes(duration), zoneOf(destination));
  return {
    arrivalDate: arrived.date,
    departureDate: left.date,
    isoDate: `${left.date}T${left.time}:00${left.offset}`,
    departs: left.time,
    arrives: arrived.time,
    duration,
  };
}

type Station = { countryCode: string };

const zoneOf = ({ countryCode }: Station) => getCountryTimeZone(countryCode) ?? 'UTC';

const aPlace = (wish: PlaceWish): Product => ({
  cancellationReason: null,
  priceWithCurrency: 78,
  ticketNumber: null,
  canBeExchangedByCustomer: true,
  canBeUpgradedByCustomer: true,
  canBeForcedExchangedByCustomer: false,
  canBeForcedRefundedByCustomer: false,
  canChangeSeatByCustomer: true,
  canChangeSeat: true,
  canChangeMealByCustomer: false,
  canBeForcedRefundedToVoucherByCustomer: false,
  canBeForcedRefundedToVoucherOffline: false,
  itemRef: null,
  flexibilityLevel: 2,
  canBeCancelledByCustomer: true,
  canBeRefundedByCustomer: false,
  canBeRefunded: false,
  isCheckedIn: false,
  isCancelled: false,
  isActive: true,
  code: 'PUB_STD_SF',
  passengerId: null,
  isCancelOFEActive: false,
  isRebookOFEActive: false,
  exchangeOverrideReason: null,
  exchanged: false,
  passenger: null,
  tariffDetails: { bucketCode: 'H06', tariffCode: 'H06STDASBE' },
  origin: null,
  destination: null,
  seat: null,
  ...wish,
});
