import { useState } from 'react';

import type { PassengerRowType } from '@/components/shared/PassengerSelect/texts';
import { PassengerErrorType } from '@/components/shared/PassengerSelect/types';
import {
  BOOKING_MAGNET_DEFAULT_PASSENGERS,
  isInvalidPassCombination,
} from '@/screens/search/rules/passengers';
import type { PassengerCounts } from '@/screens/search/rules/passengers';

import {
  determineErrorFactory,
  errorsFactory,
  hasMaxBookings,
  setWheelchairPassengersToZero,
} from './rules/limits';

type SelectorState = {
  passengerItems: PassengerCounts;
  /** Above the rows, at one of them, or nowhere. */
  errorPosition: '' | 'top' | PassengerRowType;
  errorType: PassengerErrorType;
};

type PassengerChange = {
  canIncrease: boolean;
  canDecrease: boolean;
  onChange: (count: number) => void;
};

const defaultState: SelectorState = {
  passengerItems: BOOKING_MAGNET_DEFAULT_PASSENGERS,
  errorPosition: '',
  errorType: PassengerErrorType.NoError,
};

const defaultPassengerTypes: PassengerRowType[] = ['adult', 'youth', 'child', 'senior', 'infant'];
const wheelchairPassengerTypes: PassengerRowType[] = ['adult', 'child', 'companion'];

/** These name one passenger, whichever change has broken them. */
const fixedPositions: Partial<Record<PassengerErrorType, PassengerRowType>> = {
  [PassengerErrorType.ChildCompanion]: 'child',
  [PassengerErrorType.WheelChairMax]: 'companion',
};

const clearNotifications = (state: SelectorState): SelectorState => ({
  ...state,
  errorPosition: '',
  errorType: PassengerErrorType.NoError,
});

/** The passengers of the selector while it is open, and what may be done with them. */
export function SelectorInputState({ initPassengers }: { initPassengers?: PassengerCounts }) {
  const [state, setState] = useState<SelectorState>(() => ({
    ...defaultState,
    passengerItems: { ...defaultState.passengerItems, ...initPassengers },
  }));
  const counts = state.passengerItems;
  const isWheelchair = counts.wheelChair;
  const findError = determineErrorFactory(errorsFactory(isWheelchair));

  /** A refused change keeps the counts; its reason shows either way. */
  const setErrors = (type: PassengerRowType, wanted: PassengerCounts, isAcceptedAnyway: boolean) =>
    setState(current => {
      const error = findError(type, wanted);
      if (!error) return { ...clearNotifications(current), passengerItems: wanted };
      return {
        errorType: error.type,
        errorPosition: fixedPositions[error.type] ?? (error.topSpot ? 'top' : type),
        passengerItems: isAcceptedAnyway ? wanted : current.passengerItems,
      };
    });

  const changeParty = (type: PassengerRowType): PassengerChange => {
    const count = counts[type];
    const isAllowed = (next: number) => !findError(type, { ...counts, [type]: next });
    return {
      canIncrease: !hasMaxBookings(counts) && isAllowed(count + 1),
      // The last of a type can always go: the message then says who is missing.
      canDecrease: count > 0 && (count === 1 || isAllowed(count - 1)),
      onChange: next => {
        if (next >= 0) setErrors(type, { ...counts, [type]: next }, next === 0);
      },
    };
  };

  const changeWheelchairParty = (type: PassengerRowType): PassengerChange => ({
    canIncrease: counts[type] < 1,
    canDecrease: counts[type] > 0,
    onChange: next => {
      if (next < 0) return;
      const others = type === 'companion' ? counts : setWheelchairPassengersToZero(counts);
      const wanted = { ...others, [type]: next, wheelChair: true };
      setErrors(type, wanted, next === 0 || (next === 1 && type === 'child'));
    },
  });

  /** Both switches start again from one adult. */
  const beginAnew = (flags: Pick<PassengerCounts, 'wheelChair' | 'premiumPass'>) =>
    setState({
      ...defaultState,
      passengerItems: { ...BOOKING_MAGNET_DEFAULT_PASSENGERS, ...flags },
    });

  const passengerTypes = isWheelchair ? wheelchairPassengerTypes : defaultPassengerTypes;
  const change = isWheelchair ? changeWheelchairParty : changeParty;
  return {
    state,
    isInvalidPassengersPassCombination: isInvalidPassCombination(counts),
    passengerTypes,
    passengerChangeByType: Object.fromEntries(
      passengerTypes.map(type => [type, change(type)]),
    ) as Record<PassengerRowType, PassengerChange>,
    onEnableWheelChair: () => beginAnew({ wheelChair: !isWheelchair, premiumPass: false }),
    onEnablePremiumPass: (isOn: boolean) => beginAnew({ wheelChair: false, premiumPass: isOn }),
  };
}
