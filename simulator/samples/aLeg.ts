import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

import { getCountryTimeZone, OUTBOUND } from '@/data/bookings/constants';
import type { Leg, Product } from '@/data/bookings/state';

import { days } from './durations';
import { stationCalled } from './stations';
import type { StationName } from './stations';

dayjs.extend(utc);
dayjs.extend(timezone);

/** What differs from an ordinary place. A booking fills in who sits on it. */
type PlaceWish = Partial<Product>;

type LegWish = Partial<Omit<Leg, 'origin' | 'destination' | 'products'>> & {
  from?: StationName;
  to?: StationName;
  /** Milliseconds from now; negative for a train that has left. */
  departsIn?: number;
  /** Minutes. */
  duration?: number;
  /** In the order of the passengers; who has no entry of their own gets a place like the first. */
  products?: PlaceWish[] | null;
};

const IN_A_WEEK = days(7);

/** One train, by default from London to Paris in a week. A test names only what matters to it. */
export function aLeg({
  from = 'london',
  to = 'paris',
  departsIn = IN_A_WEEK,
  duration = 137,
  products = [{}],
  ...wish
}: LegWish = {}): Leg {
  const origin = stationCalled(from);
  const destination = stationCalled(to);
  return {
    cancelled: false,
    origin,
    direction: OUTBOUND,
    destination,
    classOfService: { code: 'STD', name: 'Standard' },
    timing: aTiming(
      Date.now() + departsIn,
      duration,
      getCountryTimeZone(origin.countryCode),
      getCountryTimeZone(destination.countryCode),
    ),
    serviceName: '9014',
    serviceType: { code: 'CV', name: 'Corvanta' },
    products: products?.map(aPlace) ?? null,
    addOnLeg: null,
    ...wish,
  };
}

/** Trains leave on the full minute, and each station shows its own clock. */
function aTiming(instant: number, duration: number, originZone?: string, destinationZone?: string) {
  const departure = dayjs(instant).startOf('minute').tz(originZone);
  const arrival = departure.add(duration, 'minute').tz(destinationZone);
  return {
    arrivalDate: arrival.format('YYYY-MM-DD'),
    departureDate: departure.format('YYYY-MM-DD'),
    isoDate: departure.format('YYYY-MM-DDTHH:mm:ssZZ'),
    departs: departure.format('HH:mm'),
    arrives: arrival.format('HH:mm'),
    duration,
  };
}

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
