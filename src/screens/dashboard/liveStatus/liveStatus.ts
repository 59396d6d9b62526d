/*
 * Turns what is known about a running train into the picture and texts that the lightbox shows.
 * describeLiveStatus picks the departure or arrival point first; its status code then decides the
 * title, the picture and whether a new time is given. The journey line takes the planned time from
 * that point, but the cities from the booking. A missing point or code isn't an error: it gives
 * the on-time picture without a title.
 */
import dayjs from 'dayjs';
import type { ImageSourcePropType } from 'react-native';

import cancelled from '@/assets/departures/cancelled.png';
import delayed from '@/assets/departures/delayed.png';
import onTime from '@/assets/departures/onTime.png';
import onTimeGreen from '@/assets/departures/onTimeGreen.png';
import success from '@/assets/departures/success.png';
import { INBOUND, ONBOARD } from '@/data/bookings/constants';
import type { bookingDetailsType } from '@/data/bookings/legacyShapes';
import { i18n } from '@/localisation';

import { getDirectionLegs, getOriginDestination } from './legs';
import type { TravelState } from './legs';
import { getCityLabel } from './stationLabels';

export const RttiStatusCode = {
  ON_TIME: 'on-time',
  DELAYED_EXACT: 'delayed-exact',
  DELAYED_APPROX: 'delayed-approx',
  DELAYED: 'delayed',
  DEPARTED: 'departed',
  ARRIVED: 'arrived',
  CANCELLED: 'cancelled',
  ROUTE_ALERT: 'route-alert',
} as const;
/**
 * The union of the values above, so plain strings such as "delayed-exact" are accepted as well.
 */
export type RttiStatusCode = (typeof RttiStatusCode)[keyof typeof RttiStatusCode];

type StatusPoint = {
  time?: string;
  date?: string;
  /**
   * The delay is printed as it is after "Expected at", so it has to be a clock time such as
   * "10:45".
   */
  status?: { code?: RttiStatusCode; delay?: string };
};

/** What is known about a train while it runs. */
export type Rtti = {
  origin?: StatusPoint;
  destination?: StatusPoint;
  /** The operator's message, in HTML. */
  reason?: string;
};

/**
 * A route alert shares the picture of a cancelled train. An unknown status counts as on time, in
 * green only if the caller asks for it.
 */
export function getStatusIconImage(
  code: RttiStatusCode | undefined,
  hasGreenOnTime = false,
): ImageSourcePropType {
  switch (code) {
    case RttiStatusCode.DELAYED:
    case RttiStatusCode.DELAYED_APPROX:
    case RttiStatusCode.DELAYED_EXACT:
      return delayed;
    case RttiStatusCode.CANCELLED:
    case RttiStatusCode.ROUTE_ALERT:
      return cancelled;
    case RttiStatusCode.DEPARTED:
    case RttiStatusCode.ARRIVED:
      return success;
    default:
      return hasGreenOnTime ? onTimeGreen : onTime;
  }
}

/**
 * Only the departure point is looked at. Without rtti the train doesn't count as cancelled.
 */
export const isTrainRttiCancelled = (rtti?: Rtti) =>
  rtti?.origin?.status?.code === RttiStatusCode.CANCELLED;

function getTitle(code?: RttiStatusCode) {
  switch (code) {
    case RttiStatusCode.DELAYED:
    case RttiStatusCode.DELAYED_APPROX:
    case RttiStatusCode.DELAYED_EXACT:
      return i18n.t('dashboard.label.delayedTrain');
    case RttiStatusCode.ROUTE_ALERT:
      return i18n.t('dashboard.label.routeAlertTrain');
    case RttiStatusCode.CANCELLED:
      return i18n.t('dashboard.label.cancelledTrain');
    // Trains that are on time, departed or arrived have no title, nor has a missing code.
    default:
      return undefined;
  }
}

function describeJourney(
  { time, date }: StatusPoint,
  booking: Pick<bookingDetailsType, 'passengers'>,
  travelState: TravelState,
) {
  // Without a passenger there is nothing to destructure, hence the empty object.
  const { origin, destination } = getOriginDestination(booking) ?? {};
  // The cities are swapped only if the booking really has an inbound journey. With London to Paris
  // and back, the inbound line reads "Paris to London".
  const isWayBack = getDirectionLegs(booking, travelState.direction)?.direction === INBOUND;
  const [start, end] = isWayBack ? [destination, origin] : [origin, destination];
  const from = getCityLabel(start?.code, start?.cityName);
  const to = getCityLabel(end?.code, end?.cityName);
  // For example "10:31 - London to Paris, 05 Mar".
  return `${time} - ${from} ${i18n.t('dashboard.label.to')} ${to}, ${dayjs(date).format('DD MMM')}`;
}

/** On board the arrival counts, before it the departure. */
export function describeLiveStatus(
  rtti: Rtti,
  booking: Pick<bookingDetailsType, 'passengers'>,
  travelState: TravelState,
) {
  const isOnboard = travelState.code === ONBOARD;
  // Any state other than on board, also a missing one, takes the departure.
  const point = (isOnboard ? rtti.destination : rtti.origin) ?? {};
  const { code, delay } = point.status ?? {};
  const expected = i18n.t(
    isOnboard ? 'dashboard.label.rttiArrivingAt' : 'dashboard.label.expectedAt',
  );
  // A new time is shown only for an exact delay. Other delays have the title and the picture but
  // no time.
  return {
    statusTitle: getTitle(code),
    statusImage: getStatusIconImage(code, true),
    journeyDescription: point.time && describeJourney(point, booking, travelState),
    expectedTime: code === RttiStatusCode.DELAYED_EXACT ? `${expected} ${delay}` : undefined,
  };
}
