/*
 * Decides which changes to a booking can be offered for a set of legs. Each rule hands its legs
 * and the name of a permission to one shared check, which searches the products of the legs. Only
 * the seat rule also looks at the time, disruptions and the kind of train, before it asks for the
 * permission.
 */
import type { Leg, Product } from '../state';
import { isPastDeparture } from './legTimes';
import { isABSLeg, isCRTrain, isDisruptedLeg } from './trains';

type Legs = readonly Leg[] | null | undefined;

type Permission =
  | 'canChangeSeatByCustomer'
  | 'canChangeMealByCustomer'
  | 'canBeExchangedByCustomer'
  | 'canBeUpgradedByCustomer'
  | 'canBeCancelledByCustomer'
  | 'canBeRefundedByCustomer';

/** A change is offered if at least one seat can be changed. */
const isPermitted = (legs: Legs, permission: Permission) =>
  legs?.some(leg => leg.products?.some((product: Product) => product[permission])) ?? false;

export const canChangeMeal = (legs: Legs) => isPermitted(legs, 'canChangeMealByCustomer');
export const canChangeJourney = (legs: Legs) => isPermitted(legs, 'canBeExchangedByCustomer');
export const canBeUpgraded = (legs: Legs) => isPermitted(legs, 'canBeUpgradedByCustomer');
export const canBeCancelled = (legs: Legs) => isPermitted(legs, 'canBeCancelledByCustomer');
export const canBeRefunded = (legs: Legs) => isPermitted(legs, 'canBeRefundedByCustomer');

export function canChangeSeat(legs: Legs, now = new Date()): boolean {
  // One disrupted leg blocks all of them, whereas the next check needs every leg to match: a CR
  // train beside an ordinary one doesn't rule out a change.
  if (!legs?.length || isPastDeparture(legs, now) || legs.some(isDisruptedLeg)) return false;
  if (legs.every(leg => leg.cancelled) || legs.every(isCRTrain) || legs.every(isABSLeg)) {
    return false;
  }
  return isPermitted(legs, 'canChangeSeatByCustomer');
}
