/*
 * Reports what travellers do with their passenger information: a screen view when the screen
 * appears, interaction events for presses and saves, and error events for failed validation or
 * saving. The interaction functions share one helper, which drops the event without a booking or
 * in an untracked build, and otherwise works out two flags about the passengers, lets the caller
 * choose action and label from them, and sends the flags along. Error events need no booking, so
 * their helper checks only the build.
 */
import type { FieldErrors } from 'react-hook-form';

import { useDidAppear } from '@/core/navigation/visibility';
import { getState } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import {
  allPassengersHaveRequiredInformation,
  atLeastOnePassengerMustSupplyAPI,
} from '@/data/bookings/rules/passengerInformation';
import type { Booking } from '@/data/bookings/state';

import { describeTravellers } from '../tracking/bookingViews';
import type { ShownBooking } from '../tracking/bookingViews';
import { isTrackedEnvironment } from '../tracking/environment';
import {
  tealiumTrackErrorEvent,
  tealiumTrackInteractionEvent,
  tealiumTrackView,
} from '../tracking/messages';
import { createViewParams } from '../tracking/screenView';
import { getApiCallErrorCode } from './failures';
import { getFormValidationErrorMessages, getFormValidationErrors } from './formErrors';
import { getPointsOrRegular, getTransactionDate } from './payment';

/**
 * Null and undefined are accepted so that callers needn't check whether there is a booking.
 * `trackInteraction` drops the event in that case.
 */
type Details = Booking | null | undefined;

/**
 * Missing values become empty strings, so all four fields are present even for a customer without
 * an account or a booking without a payment date.
 */
export const createAdvancePassengerInformationViewParams = (
  { account }: RootState['user'],
  details: Booking,
) => ({
  pnr: details.reference,
  transaction_date: getTransactionDate(details) ?? '',
  // The name is that of the reports, but the value is the customer's id, which they are joined on.
  purchase_hashedemail: account?.customerId ?? '',
  pointsOrRegular: getPointsOrRegular(details),
});

/**
 * The parameters are put together inside the callback, so they hold the store's state at the time
 * of appearing, not at the time of rendering.
 */
export const useAdvancePassengerInformationTrackScreenView = (
  screen_name: string,
  booking: ShownBooking,
) =>
  useDidAppear(() => {
    // Without details there are no travellers to describe, so this call sends no view.
    if (!booking?.details) return;

    const state = getState();
    // Later spreads win if a name occurs twice, so the order decides which value is sent.
    tealiumTrackView({
      ...createViewParams(screen_name, state),
      ...describeTravellers(booking.details),
      ...createAdvancePassengerInformationViewParams(state.user, booking.details),
    });
  });

/** Events count all passengers, including those who no longer travel. */
const describePassengers = ({ passengers }: Booking) => ({
  advancePassengerInformationAvailable: atLeastOnePassengerMustSupplyAPI(passengers),
  passengerInformation: allPassengersHaveRequiredInformation(passengers),
});

type Interaction = { action: string; label: string };
/**
 * Derived from the function, so a flag added there reaches the callbacks and the sent data without
 * a second declaration.
 */
type Passengers = ReturnType<typeof describePassengers>;

/**
 * Takes a callback instead of a ready action and label, because these can depend on flags that
 * exist only once the booking is known to be there.
 */
const trackInteraction = (details: Details, describe: (passengers: Passengers) => Interaction) => {
  if (!details || !isTrackedEnvironment()) return;

  const passengers = describePassengers(details);
  const { action, label } = describe(passengers);
  // The flags sent are the same object that the label was chosen from, so the two can't contradict
  // each other.
  tealiumTrackInteractionEvent({
    eventCategory: 'Passenger details',
    eventAction: action,
    eventLabel: label,
    extraData: passengers,
  });
};

/**
 * The action tells whether at least one passenger must supply the information, not whether it has
 * been supplied.
 */
const getSaveAction = ({ advancePassengerInformationAvailable }: Passengers) =>
  advancePassengerInformationAvailable ? 'Advance passenger information' : 'Passenger Information';

export const trackLaunchAdvancePassengerInformationModalEvent = (details: Details) =>
  trackInteraction(details, ({ passengerInformation }) => ({
    action: 'Click',
    label: passengerInformation ? 'Passenger information complete' : 'Add passenger information',
  }));

export const trackStartSaveAdvancePassengerInformationEvent = (details: Details) =>
  trackInteraction(details, passengers => ({
    action: getSaveAction(passengers),
    label: 'Save passenger information:button',
  }));

/**
 * Shares its action with the start of the save as long as the requirement is the same in both
 * bookings. Only the end of the label, "button" or "success", tells them apart.
 */
export const trackSuccessfulSaveAdvancePassengerInformationEvent = (details: Details) =>
  trackInteraction(details, passengers => ({
    action: getSaveAction(passengers),
    label: 'Save passenger information:success',
  }));

/**
 * Action and label are fixed, but the flags about the passengers are still sent with the event.
 */
export const trackAddInfantToAdvancePassengerInformationEvent = (details: Details) =>
  trackInteraction(details, () => ({ action: 'Additional passengers', label: 'Add child' }));

export const trackRemoveInfantFromAdvancePassengerInformationEvent = (details: Details) =>
  trackInteraction(details, () => ({ action: 'Delete passenger', label: 'Remove infant' }));

export const trackSubmitAdvancePassengerInformationAgainEvent = (details: Details) =>
  trackInteraction(details, () => ({
    action: 'Advance passenger information',
    label: 'Complete your details again:button',
  }));

/**
 * Has the same guard on the build as `trackInteraction`, but nothing here depends on a booking.
 */
const trackError = (eventAction: string, eventLabel: string, errorMessage: string) => {
  if (!isTrackedEnvironment()) return;

  tealiumTrackErrorEvent({
    eventAction,
    eventLabel,
    errorMessage,
    formName: 'advance-passenger-information',
  });
};

/**
 * The label holds the broken rules, such as "email.required", and the message holds the texts of
 * the form. The two needn't have the same number of parts, as a group gives several rules but one
 * text.
 */
export const trackFailedValidationAdvancePassengerInformationEvent = (errors: FieldErrors) =>
  trackError(
    'Validation Error',
    getFormValidationErrors(errors),
    getFormValidationErrorMessages(errors),
  );

/** `message` is the text shown to the traveller. */
export const trackFailedSaveAdvancePassengerInformationEvent = (
  failure: unknown,
  message: string,
) => trackError('Backend error', getApiCallErrorCode(failure), message);
