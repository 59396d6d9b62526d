/*
 * Checks the analytics events about travel documents by replacing the recorder with a mock and
 * reading what the tracking functions hand to it. Delivery is opened once before the tests, the
 * mock is emptied before each one, and replaced properties are put back after each, so no test
 * sees the calls or the build setting of another. A separate table at the end checks how failures
 * of different kinds are shortened to a code.
 */
import '@/core/store/store';

import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';

import * as services from '@/config/services';
import { ApiError } from '@/data/clients/apiClient';
import { record } from '@/platform/recorder';

import { aBooking } from '../../../simulator/samples/aBooking';
import { openDelivery } from '../tracking/delivery';
import { getApiCallErrorCode } from './failures';
import {
  trackFailedValidationAdvancePassengerInformationEvent,
  trackLaunchAdvancePassengerInformationModalEvent,
  trackStartSaveAdvancePassengerInformationEvent,
} from './passengerInformation';

jest.mock('@/platform/recorder');

beforeAll(openDelivery);
beforeEach(() => jest.mocked(record).mockClear());
afterEach(() => jest.restoreAllMocks());

/**
 * The event is the third argument of `record`. It is undefined if nothing was recorded since the
 * mock was emptied, so an expectation can't pass on an event left over from an earlier test.
 */
const lastEvent = () => jest.mocked(record).mock.lastCall?.[2];

it('reports with each press whether information is required and complete', () => {
  trackLaunchAdvancePassengerInformationModalEvent(aBooking());
  expect(lastEvent()).toEqual({
    event: 'TealiumLink',
    eventName: 'InteractionEvent',
    eventCategory: 'Passenger details',
    eventAction: 'Click',
    eventLabel: 'Passenger information complete',
    advancePassengerInformationAvailable: true,
    passengerInformation: true,
  });

  // No required documents leads to the action "Passenger Information", and details that aren't
  // captured make `passengerInformation` false.
  const passengers = [{ travelDocumentsRequired: [], detailsCaptured: 'NOT_CAPTURED' as const }];
  trackStartSaveAdvancePassengerInformationEvent(aBooking({ passengers }));
  expect(lastEvent()).toMatchObject({
    eventAction: 'Passenger Information',
    eventLabel: 'Save passenger information:button',
    passengerInformation: false,
  });
});

it('sends nothing without a booking, or in a build that isn’t tracked', () => {
  trackLaunchAdvancePassengerInformationModalEvent(null);
  // Replaced only after the call with null, so the two reasons for silence are tested apart. The
  // error event takes no booking, so the build alone keeps it back.
  jest.replaceProperty(services, 'ANALYTICS_ENVIRONMENT', 'Development');
  trackLaunchAdvancePassengerInformationModalEvent(aBooking());
  trackFailedValidationAdvancePassengerInformationEvent({});

  expect(record).not.toHaveBeenCalled();
});

it('lists every rule that a form breaks, but only the first message of a group', () => {
  // `infant` is a nested group: both of its rules appear in the label, but only the message of
  // `firstName` is reported. The undefined entry for `phone` adds nothing.
  trackFailedValidationAdvancePassengerInformationEvent({
    email: { type: 'required', message: 'Enter an email' },
    phone: undefined,
    infant: {
      firstName: { type: 'min', message: 'Enter a first name' },
      lastName: { type: 'max', message: 'Enter a last name' },
    },
  });

  expect(lastEvent()).toEqual({
    event: 'TealiumLink',
    eventName: 'ErrorEvent',
    eventCategory: 'Error',
    eventAction: 'Validation Error',
    eventLabel: 'email.required;infant.firstName.min;infant.lastName.max',
    errorMessage: 'Enter an email,Enter a first name',
    formName: 'advance-passenger-information',
  });
});

const answer = (status: number) => ({ status, statusText: '', headers: new Headers(), data: null });

// An `ApiError` without an answer counts as 503 and an ordinary error as 500. The query error
// carries no status, so its message serves as the code.
it.each([
  ['a refusal', new ApiError('Refused', answer(422)), '422'],
  ['no answer', new ApiError('No answer'), '503'],
  ['the app itself', new Error('Wrong status'), '500'],
  [
    'a refusal by the gateway',
    new ServerError('Down', { response: new Response('', { status: 502 }), bodyText: '' }),
    '502',
  ],
  [
    'an error of a query',
    new CombinedGraphQLErrors({ errors: [{ message: 'Unknown' }] }),
    'Unknown',
  ],
])('shortens %s to a code', (_what, failure, code) => {
  expect(getApiCallErrorCode(failure)).toBe(code);
});
