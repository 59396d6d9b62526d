import { INBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import type { AddOnLeg, Booking, Leg, Product } from '@/data/bookings/state';

/**
 * A return over the same two stations is shown as one ticket, which carries the places of both
 * directions. These rules find the train of the other direction.
 */
type Details = Booking | null | undefined;

const getOtherDirection = (details: Details, direction: JourneyDirection): Leg[] =>
  (direction === INBOUND ? details?.outbound : details?.inbound) ?? [];

const isReverseOf =
  (leg: AddOnLeg) =>
  (other: AddOnLeg): boolean =>
    other.origin?.uic === leg.destination?.uic && other.destination?.uic === leg.origin?.uic;

const getReverseLegs = (leg: AddOnLeg, details: Details, direction: JourneyDirection) =>
  getOtherDirection(details, direction).filter(isReverseOf(leg));

const getReverseAddOnLegs = (addOnLeg: AddOnLeg, details: Details, direction: JourneyDirection) =>
  getOtherDirection(details, direction)
    .flatMap(leg => leg.addOnLeg ?? [])
    .filter(isReverseOf(addOnLeg));

const productsOf = (legs: AddOnLeg[]): Product[] => legs.flatMap(leg => leg.products ?? []);

/** Both trains must run, and a change of train on one way only leaves each train its own ticket. */
export function hasOppositeLeg(
  leg: AddOnLeg,
  details: Details,
  direction: JourneyDirection,
): boolean {
  if (!details?.inbound || details.inbound.length !== details.outbound?.length) return false;
  if (leg.cancelled) return false;
  return getReverseLegs(leg, details, direction).some(reverse => !reverse.cancelled);
}

/** The places to show for a train: those of a paired one include every train back, cancelled or not. */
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

/** Of several local trains back, the first gives its places. */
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
