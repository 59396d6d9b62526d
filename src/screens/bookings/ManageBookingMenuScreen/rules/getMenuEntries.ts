/*
 * Works out what the menu of a booking offers at a given moment. Legs that no longer remain are
 * taken out first, a few conditions shared by several entries are derived from the rest, and a
 * table then gives each entry its own condition.
 */
import {
  canBeCancelled,
  canBeRefunded,
  canBeUpgraded,
  canChangeJourney,
  canChangeMeal,
  canChangeSeat,
  getActiveLegsExcludingCancelled,
  getRemainingLegs,
  hasDisruptions,
  isCRBooking,
  isPastDeparture,
  isSubsetBooking,
  legsOf,
} from '@/data/bookings/rules';
import { BookingType } from '@/data/bookings/state';
import type { StoredBooking } from '@/data/bookings/state';

export type MenuEntry =
  | 'seats'
  | 'meals'
  | 'upgrade'
  | 'exchange'
  | 'cancel'
  | 'receipt'
  | 'remove'
  | 'calendar'
  | 'fullDetails';

/** What the traveller can do with the booking now, in the order of the menu. */
export function getMenuEntries(booking: StoredBooking | undefined, now = new Date()): MenuEntry[] {
  const details = booking?.details;
  // However late the way out was, the way back can still be changed.
  const remaining = details && {
    ...details,
    outbound: getRemainingLegs(details.outbound, now),
    inbound: getRemainingLegs(details.inbound, now),
  };
  const legs = legsOf(remaining);
  const isWhole = !isSubsetBooking(booking);
  const isUndisrupted = !hasDisruptions(remaining);
  // Leaves disruption aside, because a disrupted booking can still be cancelled; canChange adds
  // that condition for the other entries.
  const isOpen = isWhole && !isPastDeparture(legs, now);
  const canChange = isOpen && isUndisrupted;

  // Record makes the compiler ask for a condition for each MenuEntry. Object.keys returns these
  // keys in the order written, so moving a line here moves the entry in the menu.
  const isOffered: Record<MenuEntry, boolean> = {
    seats: isWhole && canChangeSeat(legs, now),
    meals: canChange && canChangeMeal(legs) && !isCRBooking(remaining),
    upgrade: canChange && canBeUpgraded(legs),
    exchange: canChange && canChangeJourney(legs),
    cancel: isOpen && (canBeCancelled(legs) || canBeRefunded(legs)),
    receipt: isWhole,
    remove: booking?.type === BookingType.MANUAL,
    calendar: isWhole && isUndisrupted && getActiveLegsExcludingCancelled(booking, now) !== null,
    fullDetails: true,
  };
  return (Object.keys(isOffered) as MenuEntry[]).filter(entry => isOffered[entry]);
}
