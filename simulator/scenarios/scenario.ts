import type { Fault } from '../faults';
import type { PhoneChange } from '../phone';

/** A named state of the traveller's world. What it leaves out is as on an everyday trip. */
export interface Scenario {
  title: string;
  /** What a person can expect to see with it. */
  description: string;
  phone?: PhoneChange;
  faults?: Fault[];
  offline?: boolean;
  /** How far every clock is ahead, in milliseconds; negative for the past. */
  clockOffset?: number;
}
