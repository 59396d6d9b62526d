import type { ReactNode } from 'react';

import type { PassengerErrorType, PassengerType } from './types';

export type PassengerSelectProps = {
  type: PassengerType;
  passengerCount: number;
  /** Receives the requested count, even one that isn't allowed: the owner explains. */
  onChange: (count: number) => void;
  isWheelchair?: boolean;
  /** True when removing is ALLOWED; the icon is greyed otherwise. */
  minusDisabled?: boolean;
  /** True when adding is ALLOWED; the icon is greyed otherwise. */
  plusDisabled?: boolean;
  testId?: string;
  /** An element; a plain text isn't shown. */
  info?: ReactNode;
  error?: string;
  errorType?: PassengerErrorType;
  showAsRadio?: boolean;
};

export function PassengerSelect(_props: PassengerSelectProps) {
  return null;
}
