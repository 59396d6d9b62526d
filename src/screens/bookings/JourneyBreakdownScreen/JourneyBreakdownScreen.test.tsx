/*
 * Opens the breakdown of a journey on a simulated phone and checks what it shows for changes of
 * trains, cancelled and local trains, and gaps in the data. `open` puts the booking in the store
 * first, because the screen is given just a reference and a direction. `at` and `readLine` belong
 * together: one fixes the times of a leg, the other reads stations and times back from the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { FindBookingScreen, JourneyBreakdownScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import type { JourneyDirection } from '@/data/bookings/constants';
import { addManualBooking, removeBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import type { Booking, Leg } from '@/data/bookings/state';

import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { days } from '../../../../simulator/samples/durations';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

/**
 * The screen with the id "below" has to be there before the push, which names it as its starting
 * point. It is also what must reappear when the breakdown closes, as the last test checks.
 */
async function open(details: Booking, defaultOpenDirection: JourneyDirection = 'outbound') {
  const pnr = details.reference;
  phone.store.dispatch(addManualBooking({ pnr, lastName: 'Whitcombe', details }));
  await phone.show({ stack: [{ name: FindBookingScreen, id: 'below' }] });
  const passProps = { pnr, defaultOpenDirection };
  await act(() => push('below', { name: JourneyBreakdownScreen, passProps }));
}

/** Station names and times, from top to bottom. */
const readLine = () =>
  screen
    .getAllByText(/^(London|Paris|Brussels|Cologne|Amsterdam|Any Belgian)|^\d\d:\d\d/)
    .map(({ props }) => [props.children].flat()[0]);

/**
 * Replaces the sample's own times by fixed ones, so that the expected line can be written out. A
 * leg without timing stays without it.
 */
const at = (departs: string, arrives: string, leg: Leg): Leg => ({
  ...leg,
  timing: leg.timing && { ...leg.timing, departs, arrives },
});

test('a change of trains is one line of stations and times', async () => {
  const outbound = [
    at('08:16', '11:17', aLeg({ to: 'brussels' })),
    at('12:01', '13:51', aLeg({ from: 'brussels', to: 'cologne' })),
  ];
  await open(aBooking({ outbound }));
  // Brussels is there twice, once with the arrival at 11:17 and once with the departure at 12:01,
  // as each leg brings its own two stations. Where a text has several children, readLine takes the
  // first and drops what follows the name or time.
  expect(readLine()).toEqual([
    "London St Pancras Int'l",
    '08:16',
    'Brussels Midi / Zuid',
    '11:17',
    'Brussels Midi / Zuid',
    '12:01',
    'Cologne Hbf',
    '13:51',
  ]);
  expect(screen.queryByTestId('free-transfer-info-button')).toBeNull();
});

test('the direction that the traveller came from is open, and the other one opens by a press', async () => {
  await open(sampleBookings.return(), 'inbound');
  // False means closed or absent. The press below rules out the second for the outbound direction,
  // since getByRole throws when there is no such button.
  const isOpen = (name: RegExp) => screen.queryByRole('button', { name, expanded: true }) !== null;
  expect([isOpen(/Outbound/), isOpen(/Return/)]).toEqual([false, true]);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /Outbound/ })));
  // Opening one direction leaves the other one open.
  expect([isOpen(/Outbound/), isOpen(/Return/)]).toEqual([true, true]);
});

test('nobody is sent to the gates for a cancelled train', async () => {
  const outbound = [aLeg({ to: 'brussels', cancelled: true }), aLeg({ from: 'brussels' })];
  await open(aBooking({ outbound }));
  // One of the two trains runs, so one advice is expected. A second would mean that the cancelled
  // train has one as well.
  expect(screen.getAllByText('Cancelled')).toHaveLength(1);
  expect(screen.getAllByText(/^Check your ticket/)).toHaveLength(1);
});

test('each train has its own class, and the advice for its gates', async () => {
  const classOfService = { code: 'BP', name: 'Business' } as const;
  const outbound = [aLeg({ to: 'brussels' }), aLeg({ from: 'brussels', classOfService })];
  await open(aBooking({ outbound }));
  // Matches come in the order of the screen, so this also checks that each advice stands above the
  // class of its own train. The first train has the advice about arriving at the station, the
  // second the one about ticket checks.
  const shown = screen.getAllByText(/^(Standard|Business|Check your ticket .*)$/);
  expect(shown.map(({ props }) => props.children)).toEqual([
    'Check your ticket to see when you should arrive at the station.',
    'Standard',
    'Check your ticket to see when ticket checks close.',
    'Business',
  ]);
});

test('a local train has no times, and says when the ticket is valid on it', async () => {
  await open(sampleBookings.localTrainAfter());
  // The departure and arrival of the main train make two. A third time would belong to the local
  // train.
  expect(screen.getAllByText(/\d\d:\d\d/)).toHaveLength(2);
  expect(screen.getByText(/24 hours after your Corvanta train arrives/)).toBeTruthy();
  expect(screen.getByTestId('button-action-abs-link')).toBeTruthy();
});

test('what the service doesn’t know is left out', async () => {
  const leg = aLeg();
  // Neither null may end up on the screen as a failed calculation, such as "Invalid Date" or
  // "NaN", or as a number of minutes that nobody supplied.
  const unknown = { departureDate: null, duration: null };
  const timing = leg.timing && { ...leg.timing, ...unknown };
  await open(aBooking({ outbound: [{ ...leg, timing }] }));
  expect(screen.queryByText(/Invalid|NaN|\d min/)).toBeNull();
});

test('a booking that is removed takes its breakdown with it', async () => {
  // Two days ahead, in keeping with the list of upcoming bookings from which it is removed below.
  const booking = aBooking({ outbound: [aLeg({ departsIn: days(2) })] });
  await open(booking);
  const searchType = SearchType.UPCOMING_BOOKINGS;
  await act(async () =>
    phone.store.dispatch(removeBooking({ pnr: booking.reference, searchType })),
  );
  // Nothing is pressed here: the change in the store alone has to close the breakdown, which
  // leaves the screen below it on top.
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(FindBookingScreen));
});
