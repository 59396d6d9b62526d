import {
  canBeCancelled,
  canBeRefunded,
  canBeUpgraded,
  canChangeJourney,
  canChangeMeal,
  canChangeSeat,
  getActiveLegsExcludingCancelled,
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
  const legs = legsOf(details);
  const isWhole = !isSubsetBooking(booking);
  const isUndisrupted = !hasDisruptions(details);
  const isOpen = isWhole && !isPastDeparture(legs, now);
  const canChange = isOpen && isUndisrupted;

  const isOffered: Record<MenuEntry, boolean> = {
    seats: isWhole && canChangeSeat(legs, now),
    meals: canChange && canChangeMeal(legs) && !isCRBooking(details),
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
