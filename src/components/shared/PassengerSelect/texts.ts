import type { TranslationKey } from '@/localisation';

import type { PassengerType } from './types';

/** The types that a row can be drawn for. */
export type PassengerRowType = Exclude<PassengerType, 'wheelChair' | 'premiumPass'>;

/** A wheelchair booking has age bands of its own. */
const wheelchairAgeBands: Partial<Record<PassengerRowType, TranslationKey>> = {
  adult: 'passengerSelector.adult.wheelchair.subTitle',
  child: 'passengerSelector.child.wheelchair.subTitle',
  companion: 'passengerSelector.companion.wheelchair.subTitle',
};

export function getAgeBandKey(type: PassengerRowType, isWheelchair: boolean): TranslationKey {
  const wheelchairKey = isWheelchair ? wheelchairAgeBands[type] : undefined;
  return wheelchairKey ?? `passengerSelector.${type}.subTitle`;
}
