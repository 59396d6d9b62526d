/*
 * Opens the passenger selection as a modal in a simulated phone and checks the order of the cards,
 * the wording and effect of the ticket button, and the ways on and out. Bookings are samples or
 * are built for the test, and they go into the real store first. Opening returns the mock given as
 * onCtaClick, so a test can follow when it is called.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { FindBookingScreen, HelpAndFeedbackScreen } from '@/core/navigation/names';
import { pushOnTop } from '@/core/navigation/navigator';
import { showAdvancePassengerInformationModal } from '@/core/screens/modals';
import { addManualBooking } from '@/data/bookings/slice';
import type { Booking } from '@/data/bookings/state';

import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { days } from '../../../../simulator/samples/durations';
import { drawTickets } from '../../../../simulator/samples/tickets';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

/**
 * The page below has to be shown first, so that closing the modal has something to return to. The
 * extra props let a test switch the button from tickets to the booking.
 */
async function open(details: Booking, props: { useViewBookingCta?: boolean } = {}) {
  const { reference: pnr, customer } = details;
  phone.store.dispatch(addManualBooking({ pnr, lastName: customer?.lastName ?? '', details }));
  await phone.show({ stack: [{ name: FindBookingScreen, id: 'below' }] });
  const onCtaClick = jest.fn();
  await act(() => showAdvancePassengerInformationModal({ pnr, onCtaClick, ...props }, details));
  return onCtaClick;
}

/**
 * The anchored pattern matches the state label of a card and no longer text that contains it, so
 * the result gives the cards' states from top to bottom.
 */
const readCards = () =>
  screen.getAllByText(/^Information (required|complete)$/).map(state => state.props.children);
/**
 * A query instead of a get, because some tests expect no button and need null rather than an
 * error.
 */
const findCta = () => screen.queryByTestId('button-action-passenger-information-tickets');

const allDone = () => aBooking({ reference: 'LLDN11', outbound: [aLeg({ departsIn: days(3) })] });

test('whoever owes something comes first, and the tickets of the others can be downloaded', async () => {
  const onCtaClick = await open(sampleBookings.documentsMissing());

  expect(readCards()).toEqual([
    'Information required',
    'Information required',
    'Information complete',
  ]);
  // One of the three passengers is complete, which calls for the singular text. The booking has no
  // stored tickets, so the button offers a download.
  expect(screen.getByText('1 passenger')).toBeTruthy();
  expect(findCta()).toHaveTextContent('Download tickets');

  fireEvent.press(screen.getByText('Download tickets'));
  // The callback must wait until the modal has been dismissed, so straight after the press it
  // hasn't run yet.
  expect(onCtaClick).not.toHaveBeenCalled();
  await waitFor(() => expect(onCtaClick).toHaveBeenCalledTimes(1));
  expect(findCta()).toBeNull();
});

// The bookings are made by functions because drawing tickets is asynchronous and has to be awaited
// inside the test. The first entry of a row serves as its title and also picks the expected button
// text.
test.each([
  ['stored tickets', async () => ({ ...allDone(), tickets: await drawTickets(allDone()) }), {}],
  ['its booking', async () => allDone(), { useViewBookingCta: true }],
])('the button leads to %s', async (target, makeBooking, props) => {
  await open(await makeBooking(), props);
  expect(screen.getByText('all passengers')).toBeTruthy();
  expect(findCta()).toHaveTextContent(target === 'its booking' ? 'View booking' : 'View tickets');
});

// The only passenger is PARTIAL and needs no document, so nobody counts as complete: the button is
// missing, and so is the explanation about mandatory details.
test('where nobody needs a document or has given an e-mail address, only that is asked for', async () => {
  await open(
    aBooking({
      reference: 'NBDY11',
      passengers: [{ detailsCaptured: 'PARTIAL', travelDocumentsRequired: [] }],
      outbound: [aLeg({ departsIn: days(3) })],
    }),
  );
  expect(screen.getByRole('heading', { name: 'Passenger information' })).toBeTruthy();
  expect(screen.queryByText('Why is this mandatory?')).toBeNull();
  expect(findCta()).toBeNull();
});

// Both uuids are null, so a key made from the uuid alone couldn't tell the two apart. The heading
// shows that the form is Tomas's, and the save button that it isn't the error view.
test('passengers without a uuid open their own forms', async () => {
  const passengers = ['Nora', 'Tomas'].map(firstName => ({ firstName, uuid: null }));
  await open(aBooking({ passengers, outbound: [aLeg({ departsIn: days(3) })] }));
  await act(async () => fireEvent.press(screen.getByText(/^Tomas/)));
  expect(await screen.findByRole('heading', { name: /^Tomas/ })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Save' })).toBeTruthy();
});

// With a second page open in the modal, going back one step would show the passenger list; the
// cross has to reach the page below the modal.
test('the cross closes the sheet, also above another page that opened in it', async () => {
  await open(allDone());
  await act(() => pushOnTop({ name: HelpAndFeedbackScreen }));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Close' })));
  expect(phone.shown.at(-1)?.componentName).toBe(FindBookingScreen);
});
