import type { Booking } from '@/data/bookings/state';

export type JourneyLegsProps = {
  journey?: Booking;
  pnr?: string;
  /** The booking is shown from the list of past ones. */
  past?: boolean;
};

export function JourneyLegs(_props: JourneyLegsProps) {
  return null;
}
