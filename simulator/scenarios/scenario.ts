import type { Booking } from '@/data/bookings/state';

import type { Fault } from '../faults';
import type { PhoneChange } from '../phone';

/** A named state of the simulated world. Everything it leaves out has its default. */
export interface Scenario {
  title: string;
  /** What to expect when trying it. */
  description: string;
  phone?: PhoneChange;
  faults?: Fault[];
  offline?: boolean;
  /** The offset of all clocks in milliseconds. Negative for the past. */
  clockOffset?: number;
  /** What the operator changes in a booking when the scenario starts, by reference. */
  bookings?: Record<string, (booking: Booking) => Booking>;
}
