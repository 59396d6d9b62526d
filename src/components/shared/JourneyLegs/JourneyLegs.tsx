/*
 * Puts the connecting trains of each direction in their place and hands the flat lists to Legs,
 * outbound first. A missing journey or direction becomes an empty list, for which Legs draws
 * nothing.
 */
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { Booking } from '@/data/bookings/state';

import { getDrawnLegs } from './drawnLegs';
import { Legs } from './Legs';

export type JourneyLegsProps = {
  journey?: Pick<Booking, 'outbound' | 'inbound'> | null;
  pnr: string;
  /** Whether the booking was opened from the list of past bookings. */
  past?: boolean;
};

export const JourneyLegs = ({ journey, ...booking }: JourneyLegsProps) => (
  <>
    <Legs journey={getDrawnLegs(journey?.outbound)} legDirection={OUTBOUND} {...booking} />
    <Legs journey={getDrawnLegs(journey?.inbound)} legDirection={INBOUND} {...booking} />
  </>
);
