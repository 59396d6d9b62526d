/*
 * Checks which passengers still owe information, how they are counted and sorted, and who still
 * travels. Each case states what differs from a complete sample passenger or leg. Two ways of
 * judging a document are compared side by side, because the count looks at the first entries while
 * the other rules search the whole list.
 */
import {
  allPassengersHaveRequiredInformation,
  atLeastOneButNotAllPassengersHaveRequiredInformation,
  countRequiredTravelDocs,
  getTicketHolders,
  getValidPassengers,
  hasMissingPassengerInformation,
  sortPassengersByWhoHasMissingInformation,
} from '.';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { aPassenger } from '../../../../simulator/samples/aPassenger';
import { days } from '../../../../simulator/samples/durations';
import type { BookingPassenger } from '../state';

type Wish = Partial<BookingPassenger>;
const travelDocumentType = 'IDENTIFICATION_DOCUMENT';
const required = { required: true, travelDocumentType } as const;
const missing = { captured: false, travelDocumentType } as const;
const captured = { captured: true, travelDocumentType } as const;

/**
 * The requirement itself comes from the sample passenger. Without it, an uncaptured document
 * wouldn't count as missing.
 */
const withoutDocument: Wish = { travelDocumentsCaptured: [missing] };
const withoutDetails: Wish = { detailsCaptured: 'PARTIAL' };

test.each<[string, Wish, boolean, boolean]>([
  ['everything known', {}, false, false],
  ['the document missing', withoutDocument, true, true],
  ['the details incomplete', withoutDetails, true, true],
  ['nothing said of the document', { travelDocumentsCaptured: [] }, false, false],
  [
    'a document that nobody asks for',
    { travelDocumentsRequired: [{ ...required, required: false }], ...withoutDocument },
    false,
    false,
  ],
  // The count uses only the first entries, everything else uses all of them.
  ['a second entry missing', { travelDocumentsCaptured: [captured, missing] }, true, false],
])('with %s information is missing: %s, and counted: %s', (_case, wish, isMissing, isCounted) => {
  expect(hasMissingPassengerInformation(aPassenger(wish, 0))).toBe(isMissing);
  // The plain second passenger has a seat too, which makes the total 2. When nobody owes anything,
  // the result is null and not a count of zero.
  expect(countRequiredTravelDocs(aBooking({ passengers: [wish, {}] }))).toEqual(
    isCounted ? { notCaptured: 1, passengers: 2 } : null,
  );
});

test('passengers with missing information come first, and the given list isn’t changed', () => {
  // `map` also passes the index, which gives the passengers the ids `passenger_1` to
  // `passenger_4`.
  const passengers = [{}, withoutDetails, {}, withoutDocument].map(aPassenger);
  const sorted = sortPassengersByWhoHasMissingInformation(passengers);
  // The second and fourth lack something and move to the front. Within both halves the old order
  // remains: 2, 4, then 1, 3.
  expect(sorted.map(({ id }) => id.at(-1))).toEqual(['2', '4', '1', '3']);
  expect(passengers[0]?.id).toBe('passenger_1');
  expect(atLeastOneButNotAllPassengersHaveRequiredInformation(passengers)).toBe(true);
  // In an empty list nobody lacks anything, yet the answer is false because at least one complete
  // passenger is needed.
  expect(allPassengersHaveRequiredInformation([])).toBe(false);
});

test.each([
  ['everyone with a place', {}, ['passenger_1', 'passenger_2']],
  ['nobody without a place left', { products: [{ isCancelled: true }, {}] }, ['passenger_2']],
  ['nobody on a withdrawn train', { products: [{ exchangeOverrideReason: 'PRR' }] }, []],
  ['nobody after the arrival', { departsIn: -days(2) }, []],
])('still travelling: %s', (_case, leg, expected) => {
  const booking = aBooking({ passengers: [{}, {}], outbound: [aLeg(leg)] });
  // A cancelled product removes its own passenger, while a withdrawn train removes everyone on it.
  // After the arrival there are no active legs left to search for seats.
  expect(getValidPassengers(booking).map(({ id }) => id)).toEqual(expected);
  // Once nobody travels, the tickets of all can still be opened.
  expect(getTicketHolders(booking)).toHaveLength(expected.length || 2);
});
