/*
 * Holds the counts together with the message about the last change, and builds the actions for
 * each row. A change goes from a row's onChange to setErrors, which tests the wanted counts
 * against the rules for the current kind of booking and then accepts or rejects them. The ordinary
 * and the wheelchair booking have their own rows, rules and way of changing a count. Both switches
 * start over from the default party.
 */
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
  /**
   * Can break a rule for a while, for example with 0 adults, so that the traveller can go on to
   * choose somebody else.
   */
  passengerItems: PassengerCounts;
  /** Where the message is shown: above the rows, next to one of them, or nowhere. */
  errorPosition: '' | 'top' | PassengerRowType;
  /**
   * NoError exactly when errorPosition is empty. Both are set together.
   */
  errorType: PassengerErrorType;
};

type PassengerChange = {
  canIncrease: boolean;
  canDecrease: boolean;
  /**
   * Takes the new total of this type, not the difference.
   */
  onChange: (count: number) => void;
};

const defaultState: SelectorState = {
  passengerItems: BOOKING_MAGNET_DEFAULT_PASSENGERS,
  errorPosition: '',
  errorType: PassengerErrorType.NoError,
};

const defaultPassengerTypes: PassengerRowType[] = ['adult', 'youth', 'child', 'senior', 'infant'];
const wheelchairPassengerTypes: PassengerRowType[] = ['adult', 'child', 'companion'];

/** These errors are always shown next to the same passenger type. */
const fixedPositions: Partial<Record<PassengerErrorType, PassengerRowType>> = {
  [PassengerErrorType.ChildCompanion]: 'child',
  [PassengerErrorType.WheelChairMax]: 'companion',
};

const clearNotifications = (state: SelectorState): SelectorState => ({
  ...state,
  errorPosition: '',
  errorType: PassengerErrorType.NoError,
});

/** The selector's state while it is open, and the actions on it. */
export function SelectorInputState({ initPassengers }: { initPassengers?: PassengerCounts }) {
  // The given counts overrule the defaults one by one, so missing fields keep their default.
  const [state, setState] = useState<SelectorState>(() => ({
    ...defaultState,
    passengerItems: { ...defaultState.passengerItems, ...initPassengers },
  }));
  const counts = state.passengerItems;
  const isWheelchair = counts.wheelChair;
  const findError = determineErrorFactory(errorsFactory(isWheelchair));

  /** A change that isn't allowed keeps the counts, but its reason is shown. */
  const setErrors = (type: PassengerRowType, wanted: PassengerCounts, isAcceptedAnyway: boolean) =>
    setState(current => {
      // Only the first broken rule is reported, so the order of the rules decides which message
      // appears.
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
    // With 9 adults a tenth is refused, as 10 exceeds the maximum of 9, but an infant can still be
    // added because infants aren't counted.
    return {
      canIncrease: !hasMaxBookings(counts) && isAllowed(count + 1),
      // The last passenger of a type can always be removed. The message then says who is missing.
      canDecrease: count > 0 && (count === 1 || isAllowed(count - 1)),
      onChange: next => {
        // Going from 1 adult to 0 is accepted even though it breaks the rule, and the message is
        // shown.
        if (next >= 0) setErrors(type, { ...counts, [type]: next }, next === 0);
      },
    };
  };

  const changeWheelchairParty = (type: PassengerRowType): PassengerChange => ({
    canIncrease: counts[type] < 1,
    canDecrease: counts[type] > 0,
    onChange: next => {
      if (next < 0) return;
      // Choosing a child while an adult is selected sets the adult to 0, so the two are swapped in
      // one press. A change of companion leaves the wheelchair user alone.
      const others = type === 'companion' ? counts : setWheelchairPassengersToZero(counts);
      const wanted = { ...others, [type]: next, wheelChair: true };
      // A child without a companion breaks a rule but is accepted, since the companion can only be
      // added afterwards. A companion without a wheelchair user is rejected.
      setErrors(type, wanted, next === 0 || (next === 1 && type === 'child'));
    },
  });

  /** Both switches reset the selection to one adult. */
  const beginAnew = (flags: Pick<PassengerCounts, 'wheelChair' | 'premiumPass'>) =>
    setState({
      ...defaultState,
      passengerItems: { ...BOOKING_MAGNET_DEFAULT_PASSENGERS, ...flags },
    });

  const passengerTypes = isWheelchair ? wheelchairPassengerTypes : defaultPassengerTypes;
  const change = isWheelchair ? changeWheelchairParty : changeParty;
  // The record has entries only for the rows in passengerTypes, although its type promises all of
  // them. Look up only those types.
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
