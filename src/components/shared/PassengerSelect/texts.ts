import type { TranslationKey } from '@/localisation';

import type { PassengerType } from './types';

/** The passenger types that a row supports. */
export type PassengerRowType = Exclude<PassengerType, 'wheelChair' | 'premiumPass'>;

/** Bookings with a wheelchair have other age groups. */
const wheelchairAgeBands: Partial<Record<PassengerRowType, TranslationKey>> = {
  adult: 'passengerSelector.adult.wheelchair.subTitle',
  child: 'passengerSelector.child.wheelchair.subTitle',
  companion: 'passengerSelector.companion.wheelchair.subTitle',
};

export function getAgeBandKey(type: PassengerRowType, isWheelchair: boolean): TranslationKey {
  const wheelchairKey = isWheelchair ? wheelchairAgeBands[type] : undefined;
  return wheelchairKey ?? `passengerSelector.${type}.subTitle`;
}
