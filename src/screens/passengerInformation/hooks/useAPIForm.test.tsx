/*
 * Runs `useAPIForm` against a simulated server and a real store, and checks the requests sent, the
 * booking stored afterwards and the order in which the screen closes and the list is told. A test
 * usually opens the form with a sample booking, saves one or more times and then reads the server
 * and the store. Navigation is the part that is replaced: closing is merely noted in `happened`.
 * Server, store and notes are renewed before each test, so no test depends on another.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { FeedbackStateProvider } from '@/components/shared/FeedbackMessage';
import * as navigator from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { addManualBooking, addTicketsToBooking } from '@/data/bookings/slice';
import type { Booking } from '@/data/bookings/state';
import type { APIFormValues } from '@/data/passengerInformation/formValues';
import { i18n } from '@/localisation';

import type { Answer } from '../../../../simulator/exchange';
import type { Fault } from '../../../../simulator/faults';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { days } from '../../../../simulator/samples/durations';
import { drawTickets } from '../../../../simulator/samples/tickets';
import { scenarios } from '../../../../simulator/scenarios';
import { serveTests } from '../../../../simulator/testServer';
import type { TestServer } from '../../../../simulator/testServer';
import { useAPIForm } from './useAPIForm';

// The copy has plain properties that `jest.spyOn` can replace below, while the functions that
// aren't spied on keep their real behaviour.
jest.mock('@/core/navigation/navigator', () => ({
  __esModule: true,
  ...jest.requireActual('@/core/navigation/navigator'),
}));

let server: TestServer;
let store: ReturnType<typeof createStore>;
/**
 * What the user would notice, in order: "closed" from `pop` and "told the list" from `onSuccess`.
 */
let happened: string[];

beforeAll(async () => {
  server = await serveTests();
});
afterAll(() => server.close());

// The store has to be bound as well as provided: the hook renders from the `Provider`, but its
// save reads the booking through `getState`, and both must see the same store.
beforeEach(async () => {
  await server.beginAnew();
  store = createStore();
  bindStore(store);
  happened = [];
  jest.spyOn(navigator, 'pop').mockImplementation(async () => {
    happened.push('closed');
  });
  jest.spyOn(navigator, 'mergeOptions').mockReturnValue();
});

const Surroundings = ({ children }: PropsWithChildren) => (
  <NavigationContext value="form">
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <FeedbackStateProvider>{children}</FeedbackStateProvider>
      </SafeAreaInsetsContext>
    </Provider>
  </NavigationContext>
);

/** Opens the form of one passenger, by the position in the booking. */
function open(details: Booking, position = 0) {
  const { reference: pnr, customer, passengers } = details;
  // The booking has to be in the store before the hook renders, because `showAPIForm` is decided
  // once, on the first render.
  store.dispatch(addManualBooking({ pnr, lastName: customer?.lastName ?? '', details }));
  const uuid = passengers?.[position]?.uuid ?? '';
  const { result } = renderHook(() => useAPIForm(pnr, uuid, () => happened.push('told the list')), {
    wrapper: Surroundings,
  });
  // Looks the booking up again with each call, so the expectations see what a save has stored and
  // not the `details` passed in.
  const findStored = () => getBookingByPNR(store.getState(), pnr)?.details;
  return {
    form: result,
    getPassenger: () => findStored()?.passengers?.[position],
    getTicketHolders: () => findStored()?.tickets?.map(({ passengerId }) => passengerId),
    // `handleSubmit` checks the values first, so with invalid entries `onSubmit` isn't reached.
    // `act` waits until the whole save has ended.
    save: (change: Partial<APIFormValues> = {}) =>
      act(async () => {
        for (const [name, value] of Object.entries(change)) {
          result.current.form.setValue(name as keyof APIFormValues, value);
        }
        await result.current.form.handleSubmit(result.current.onSubmit)();
      }),
  };
}

/**
 * The spaces around "Nora" are deliberate: the first test expects the name to be sent without
 * them. The expiry in 2041 lies after the last travel date of 2031.
 */
const travelDocument = {
  travelDocumentType: 'passport',
  travelDocumentNumber: 'AB1234567',
  travelDocumentIssuingCountry: 'GBR',
  expiryDate: { day: '13', month: '05', year: '2041', lastTravelDate: '2031-01-01' },
  firstName: ' Nora ',
  lastName: 'Whitcombe',
  nationality: 'BEL',
  gender: 'F',
  dateOfBirth: { day: '13', month: '05', year: '1978' },
};

/**
 * Two empty names are how the form expresses that there is no infant, and also what its remove
 * button leaves behind.
 */
const noInfant = { firstName: '', lastName: '' };
/**
 * Uses the key that `onSubmit` gives to `explainFailure`, so finding this text means that the save
 * was reported as failed.
 */
const PROBLEMS = i18n.t('advancePassengerInformationForm.error');

/**
 * Gives the data of the first request with this name, or undefined if there was none.
 */
const findSent = async (name: string) =>
  (await server.getRecords()).find(record => record.name === name)?.data;

test('a travel document opens the tickets that waited for it', async () => {
  const { form, save, getPassenger, getTicketHolders } = open(sampleBookings.documentsMissing());
  // Both flags are true at first: the document is missing, so the long form shows.
  expect(form.current).toMatchObject({ showAPIForm: true, hasMissingPassengerInformation: true });

  await save(travelDocument);

  // `toEqual` fixes the order too: the token comes first, then the contact details, the document,
  // the tickets and finally the booking itself.
  expect(await server.getRequests()).toEqual([
    'getBookingAccessToken',
    'updatePassengersAdditionalDetails',
    'POST /passenger-information',
    'getTickets',
    'bookingLogin',
  ]);
  // The date parts are joined for the service: day 13, month 05 and year 1978 become 1978-05-13.
  expect(await findSent('POST /passenger-information')).toMatchObject({
    headers: { 'x-channel': 'MOBILE' },
    body: {
      bookingReference: 'DCMN77',
      passenger: {
        passengerUUID: getPassenger()?.uuid,
        dateOfBirth: '1978-05-13',
        documentNumber: 'AB1234567',
        familyName: 'Whitcombe',
        givenName: 'Nora',
        gender: 'F',
        nationality: 'BEL',
        documentType: 'passport',
        countryOfIssue: 'GBR',
        expiryDate: '2041-05-13',
      },
    },
  });
  // Both flags are worked out from the stored passenger at each render, so they show that the
  // result of the save has reached the store.
  expect(form.current).toMatchObject({
    showAPIFormResubmission: true,
    hasMissingPassengerInformation: false,
  });
  expect(getTicketHolders()).toEqual(['passenger_1', 'passenger_3']);
  expect(happened).toEqual(['closed', 'told the list']);
});

// The second passenger of the same booking lacks no document, so the short form shows and its
// schema doesn't ask for one.
test('contact details are enough where no document is missing', async () => {
  const { form, save, getPassenger } = open(sampleBookings.documentsMissing(), 1);
  expect(form.current.showAPIForm).toBe(false);

  await save({
    email: 'tomas@example.com',
    mobileNumber: { countryCode: '+32', number: '470000000' },
  });

  expect(await server.getRequests()).not.toContain('POST /passenger-information');
  expect(getPassenger()).toMatchObject({
    email: 'tomas@example.com',
    unformattedPhoneNumber: { countryCode: '+32', number: '470000000' },
    detailsCaptured: 'CAPTURED',
  });
});

// The country code is filled in even for a traveller who enters no number. "+44" with an empty
// number must therefore give an empty phone number, not "+44".
test('without a number no dial code is recorded in its place', async () => {
  const { save } = open(sampleBookings.oneWay());
  await save({ mobileNumber: { countryCode: '+44', number: '' } });
  expect(await findSent('updatePassengersAdditionalDetails')).toMatchObject({
    body: { variables: { passengers: [{ phoneNumber: '' }] } },
  });
});

describe('an infant', () => {
  const milo = { firstName: 'Milo', lastName: 'Whitcombe' };

  // The first save fails the form's own check, so the server sees no request at all. The second
  // one adds the missing name in the same open form.
  test('is recorded with both names, and with one nothing is sent', async () => {
    const { save, getPassenger } = open(sampleBookings.oneWay());
    await save({ infant: { ...milo, lastName: '' } });
    expect(await server.getRequests()).toEqual([]);
    await save({ infant: milo });
    expect(getPassenger()?.infant).toEqual(milo);
  });

  // A single recorded name counts as an infant too, so emptying the fields has to remove it just
  // like a full one.
  test.each(['withInfant', 'infantWithOneName'] as const)(
    'that the form showed is removed from the booking: %s',
    async name => {
      const { save, getPassenger } = open(sampleBookings[name]());
      await save({ infant: noInfant });
      expect(getPassenger()?.infant).toBeNull();
      expect(happened).toContain('closed');
    },
  );

  test('that a save recorded before it failed is removed by the next one', async () => {
    // The tickets are asked for after the contact details, so the infant is already recorded when
    // this save fails. The form then has Milo as its stored value, and the two empty names count
    // as a removal.
    await server.change({ faults: answerOnce('getTickets', { status: 500 }) });
    const { save, getPassenger } = open(sampleBookings.oneWay());
    await save({ infant: milo });
    expect(screen.getByText(PROBLEMS)).toBeTruthy();
    await save({ infant: noInfant });
    expect(getPassenger()?.infant).toBeNull();
  });

  test('that the service refused isn’t deleted there', async () => {
    // Here the contact details themselves are refused, so the booking never gets the infant.
    // Stored and entered names are both empty at the second save, and there is nothing to delete.
    await server.change({ faults: scenarios['contact-details-refused'].faults });
    const { save } = open(sampleBookings.oneWay());
    await save({ infant: milo });
    await save({ infant: noInfant });
    expect(await server.getRequests()).not.toContain('deleteInfant');
    expect(happened).toContain('closed');
  });

  // The first form saves Milo, then a second one opens on a booking without him. When the booking
  // with him arrives, the untouched name fields take over his names, so the save that follows
  // doesn't wipe them.
  test('that came to the booking while the form was open stays', async () => {
    const details = sampleBookings.withInfant();
    const passengers = details.passengers?.map(passenger => ({ ...passenger, infant: null }));
    const openWithout = () => open({ ...details, passengers: passengers ?? null });
    await openWithout().save({ infant: milo });
    const { save, getPassenger } = openWithout();
    act(() => {
      store.dispatch(addManualBooking({ pnr: 'NFNT15', lastName: 'Whitcombe', details }));
    });
    await save();
    expect(getPassenger()?.infant).toEqual(milo);
  });
});

/**
 * With `times: 1` the fault meets the first such request and later ones are answered as usual,
 * which lets a second press succeed.
 */
const answerOnce = (operation: string, answer: Answer): Fault[] => [
  { kind: 'answer', operation, answer, times: 1 },
];
const withoutToken = JSON.stringify({ data: { bookingLogin: { booking: { accessToken: null } } } });

// Each case breaks a different step of the sequence that the first test lists. Whatever was
// already done by then, a further press has to reach the end.
test.each([
  ['no token', answerOnce('getBookingAccessToken', { body: withoutToken })],
  ['refused contact details', scenarios['contact-details-refused'].faults],
  ['a refused document', scenarios['document-refused'].faults],
  ['a document that was only received', answerOnce('POST /passenger-information', { status: 200 })],
  ['no tickets service', answerOnce('getTickets', { status: 500 })],
  ['no booking service', answerOnce('bookingLogin', { status: 500 })],
])('%s: the entries stay, and the next press works', async (_, faults) => {
  await server.change({ faults });
  const { form, save, getTicketHolders } = open(sampleBookings.documentsMissing());
  await save(travelDocument);
  expect(screen.getByText(PROBLEMS)).toBeTruthy();
  expect(form.current.form.getValues('travelDocumentNumber')).toBe('AB1234567');
  // After a failure the form neither closes nor tells the list, since the message to the passenger
  // would be wrong.
  expect(happened).toEqual([]);

  // No changes are passed this time, so the save relies on the entries that the form kept.
  await save();
  expect(happened).toEqual(['closed', 'told the list']);
  expect(getTicketHolders()).toContain('passenger_1');
});

// An empty list and a list with a null entry are both answers that mustn't replace the tickets
// already stored.
test.each([
  ['without tickets', []],
  ['that lacks one of them', [{ ticketNumber: 'new' }, null]],
])('an answer %s leaves the stored ones', async (_, answered) => {
  const body = JSON.stringify({ data: { bookingLogin: { booking: { tickets: answered } } } });
  await server.change({ faults: answerOnce('getTickets', { body }) });
  const details = sampleBookings.return();
  const { save, getTicketHolders } = open(details);
  const tickets = await drawTickets(details);
  // The tickets come into the store after the form has opened and before the save, so they are
  // what a poor answer could overwrite.
  act(() => {
    store.dispatch(addTicketsToBooking({ pnr: details.reference, tickets }));
  });
  await save();
  expect(happened).toContain('closed');
  // `arrayContaining` ignores the order and allows further holders: what counts is that none of
  // the earlier ones is lost.
  expect(getTicketHolders()).toEqual(expect.arrayContaining(tickets.map(t => t.passengerId)));
});

// The only leg left two days ago. The form still opens, as it finds the passenger by key alone,
// but the save looks among those who still travel and stops before the first request.
test('for a passenger whose train has arrived meanwhile nothing is sent', async () => {
  const { save } = open(aBooking({ outbound: [aLeg({ departsIn: -days(2) })] }));
  await save();
  expect(await server.getRequests()).toEqual([]);
  expect(screen.getByText(PROBLEMS)).toBeTruthy();
});
