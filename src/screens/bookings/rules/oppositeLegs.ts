import { INBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { hasSeat, isRunning } from '@/data/bookings/rules';
import type { AddOnLeg, Booking, Leg, Product } from '@/data/bookings/state';

/**
 * A return over the same two stations is shown as one ticket with the seats of both directions.
 * These rules find the train of the other direction.
 */
type Details = Booking | null | undefined;

const getOtherDirection = (details: Details, direction: JourneyDirection): Leg[] =>
  (direction === INBOUND ? details?.outbound : details?.inbound) ?? [];

const isReverseOf =
  (leg: AddOnLeg) =>
  (other: AddOnLeg): boolean =>
    other.origin?.uic === leg.destination?.uic && other.destination?.uic === leg.origin?.uic;

/** On separate trains, each passenger's way back belongs to their own way out. */
const hasSamePassenger = (leg: AddOnLeg) => (other: AddOnLeg) =>
  leg.products?.some(
    ({ passengerId }) => hasSeat(leg, passengerId) && hasSeat(other, passengerId),
  ) ?? false;

const findWayBack = <Train extends AddOnLeg>(leg: AddOnLeg, trains: Train[]): Train[] =>
  trains.filter(isRunning).filter(isReverseOf(leg)).filter(hasSamePassenger(leg));

const getReverseLegs = (leg: AddOnLeg, details: Details, direction: JourneyDirection) =>
  findWayBack(leg, getOtherDirection(details, direction));

const getReverseAddOnLegs = (addOnLeg: AddOnLeg, details: Details, direction: JourneyDirection) =>
  findWayBack(
    addOnLeg,
    getOtherDirection(details, direction).flatMap(leg => leg.addOnLeg ?? []),
  );

const productsOf = (legs: AddOnLeg[]): Product[] => legs.flatMap(leg => leg.products ?? []);

/**
 * Both trains must run. If only one direction has a change of trains, each train has its own
 * ticket.
 */
export function hasOppositeLeg(
  leg: AddOnLeg,
  details: Details,
  direction: JourneyDirection,
): boolean {
  if (!details?.inbound || details.inbound.length !== details.outbound?.length) return false;
  return isRunning(leg) && getReverseLegs(leg, details, direction).length > 0;
}

/** The seats to show for a train. If it is paired, they include those on the way back. */
export const getProducts = (
  leg: AddOnLeg,
  details: Details,
  direction: JourneyDirection,
): Product[] =>
  productsOf(
    hasOppositeLeg(leg, details, direction)
      ? [leg, ...getReverseLegs(leg, details, direction)]
      : [leg],
  );

export const absHasOppositeLeg = (
  addOnLeg: AddOnLeg,
  details: Details,
  direction: JourneyDirection,
): boolean =>
  Boolean(details?.inbound?.some(leg => leg.addOnLeg)) &&
  getReverseAddOnLegs(addOnLeg, details, direction).length > 0;

/** If there are several local trains back, only the first one's seats count. */
export const getAbsProducts = (
  addOnLeg: AddOnLeg,
  details: Details,
  direction: JourneyDirection,
): Product[] =>
  productsOf(
    absHasOppositeLeg(addOnLeg, details, direction)
      ? [addOnLeg, ...getReverseAddOnLegs(addOnLeg, details, direction).slice(0, 1)]
      : [addOnLeg],
  );

/** Whether the tickets of everybody on this train back are shown with those of their way out. */
export function isShownWithWayOut(leg: AddOnLeg, details: Details, isABS = false): boolean {
  const isPaired = (isABS ? absHasOppositeLeg : hasOppositeLeg)(leg, details, INBOUND);
  const waysOut = (isABS ? getReverseAddOnLegs : getReverseLegs)(leg, details, INBOUND);
  return (
    isPaired &&
    productsOf([leg]).every(
      ({ passengerId, isCancelled }) =>
        isCancelled || waysOut.some(wayOut => hasSeat(wayOut, passengerId)),
    )
  );
}
