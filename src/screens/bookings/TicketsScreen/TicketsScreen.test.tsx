/*
 * Tests the tickets screen from the outside, on a phone with its own store and a server that can
 * be told to fail. Most tests make a sample booking, store and open it with open, and then read
 * the screen, the store or the server's records. Faults decide whether a load succeeds, is dropped
 * or is held until the test lets it go. Where stored data has to stay as it is, the booking gets
 * the reference in UNKNOWN. Times are given relative to now, so which ticket comes first follows
 * from the offsets in each test.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AccessibilityInfo, AppState } from 'react-native';

import {
  FindBookingScreen,
  PassengerInformationSelectScreen,
  TicketsScreen,
} from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import { updateConnectionStatus } from '@/core/store/slices/connection/slice';
import {
  addManualBooking,
  addTicketsToBooking,
  bookingChanged,
  moveUpcomingToPast,
} from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import type { Booking, Leg, Product } from '@/data/bookings/state';
import { fetchBookingDetails } from '@/data/bookings/thunks';
import { i18n } from '@/localisation';

import { postpone } from '../../../../simulator/bookings/exchange';
import { changeLegs, changePlaces, givenUp } from '../../../../simulator/bookings/places';
import type { Fault } from '../../../../simulator/faults';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { aLocalTrain } from '../../../../simulator/samples/aLocalTrain';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { days, hours, minutes } from '../../../../simulator/samples/durations';
import { drawTickets } from '../../../../simulator/samples/tickets';
import { scenarios } from '../../../../simulator/scenarios';
import { aPhone } from '../../../../tests/aPhone';
import type { Opened } from './rules/ticketPages';

const phone = aPhone();

/**
 * Gives the booking tickets as if they had been loaded earlier, so that the screen has something
 * to show at once.
 */
const withTickets = async (booking: Booking) => ({
  ...booking,
  tickets: await drawTickets(booking),
});

/**
 * Stores the booking and pushes the screen on top of another one. props come last and replace the
 * defaults: a genericLeg with its direction opens the screen as the card of that train does, and
 * without them it opens for the whole booking.
 */
async function open(details: Booking, props: Partial<Opened> = {}) {
  const { reference: pnr } = details;
  const lastName = details.customer?.lastName ?? '';
  phone.store.dispatch(addManualBooking({ pnr, lastName, details }));
  // Has to follow the line above, since it moves what is already stored.
  if (props.searchType === SearchType.PAST_BOOKINGS) phone.store.dispatch(moveUpcomingToPast());
  await phone.show({ stack: [{ name: FindBookingScreen, id: 'below' }] });
  const passProps = { pnr, searchType: SearchType.UPCOMING_BOOKINGS, ...props };
  await act(() => push('below', { name: TicketsScreen, passProps }));
}

/**
 * Looks in one list only, so undefined may also mean that the booking is in the other.
 */
const getStored = (list: 'upcoming' | 'past', { reference }: Booking) =>
  phone.store.getState().bookingsVireo[list].bookings[reference]?.details;

/** The service doesn't know this booking, so the stored one stays. */
const UNKNOWN = { reference: 'LCLB31' };

/**
 * Waits for at least one page with a ticket and fails if none comes. Pages that ask for passenger
 * information have a test id of their own and aren't counted.
 */
const findTickets = () => screen.findAllByTestId('ticket-container');
const PROBLEMS = /having a few problems/;

/** A message would cover the barcode. */
async function seeNoMessage() {
  // The failure has to be on record first. Without this wait the check below would pass simply
  // because nothing had gone wrong yet.
  await waitFor(async () =>
    expect(JSON.stringify(await phone.server.getRecords())).toContain('Error fetching tickets'),
  );
  expect(screen.queryByText(PROBLEMS)).toBeNull();
}

test('tickets are loaded when the screen first opens, and the top bar names the passenger', async () => {
  const booking = sampleBookings.withInfant();
  await open(booking);
  // The infant has no page of his own: he is named on the first passenger's page and is gone once
  // the second is in view.
  expect(await findTickets()).toHaveLength(2);
  expect(getStored('upcoming', booking)?.tickets).toHaveLength(2);
  expect(screen.getByText('+ Milo Whitcombe (Under 4)')).toBeTruthy();
  expect(screen.getByRole('img', { name: /^Tomas Verhaege, Ticket number \d+$/ })).toBeTruthy();

  // Beyond the end, as while a list bounces.
  fireEvent.scroll(screen.getByTestId('horizontal-scrollview'), {
    nativeEvent: { contentOffset: { x: 5000, y: 0 } },
  });
  // An offset of 5000 lies far past the second page, and must still count as the last page rather
  // than as none.
  expect(screen.getByRole('heading', { name: 'Tomas Verhaege' })).toBeTruthy();
  expect(screen.queryByText(/Milo/)).toBeNull();
});

test('tickets that come with errors are shown', async () => {
  // The answer carries errors beside its data, so the presence of errors alone mustn't discard the
  // tickets.
  await phone.server.change({
    faults: [{ kind: 'errors', operation: 'getTickets', errors: [{ message: 'x' }] }],
  });
  await open(sampleBookings.oneWay());
  expect(await findTickets()).toHaveLength(1);
});

test('stored tickets are shown even if the service fails', async () => {
  // Set before opening, because the screen asks for tickets as soon as it opens.
  await phone.server.change({ faults: scenarios['tickets-fail'].faults });
  const booking = await withTickets(sampleBookings.oneWay());
  await open(booking);
  expect(screen.getByTestId('barcodeHolder')).toBeTruthy();
  await seeNoMessage();
  // A failed load must leave the stored tickets alone, not replace them with an empty list.
  expect(getStored('upcoming', booking)?.tickets).toEqual(booking.tickets);
});

test('an old ticket can be opened after a change, but not added to the wallet', async () => {
  await phone.server.change({ faults: scenarios['tickets-fail'].faults });
  const booking = await withTickets(sampleBookings.oneWay());
  await open(booking);
  // Seen first, so that its absence at the end is known to come from the change.
  expect(await screen.findByTestId('add-to-wallet-button')).toBeTruthy();

  // void drops what dispatch returns, since act expects a synchronous callback to return nothing.
  act(() => void phone.store.dispatch(bookingChanged({ pnr: booking.reference })));
  expect(screen.getByText('Your booking has changed')).toBeTruthy();
  expect(screen.getByTestId('barcodeHolder')).toBeTruthy();
  expect(screen.queryByTestId('add-to-wallet-button')).toBeNull();
});

test('without the service and without stored tickets, the traveller reads so once', async () => {
  await phone.server.change({ faults: scenarios['tickets-fail'].faults });
  await open(sampleBookings.oneWay());
  const tryAgain = await screen.findByText('Try again');
  // The page itself explains the failure here, so a message that says the same would be one too
  // many.
  expect(screen.getAllByText(/^Sorry/)).toHaveLength(1);
  // Losing the connection swaps the apology for advice about the network, on a page that is
  // already open.
  act(() => void phone.store.dispatch(updateConnectionStatus(false)));
  expect(screen.queryByText(/^Sorry/)).toBeNull();
  // An assertion without expect: getByText throws if the text isn't there.
  screen.getByText('Please check your network connection, or try again later.');
  await act(async () => fireEvent.press(tryAgain));
  // Satisfied as soon as the button is gone once, so it doesn't tell whether the button comes back
  // after another failure.
  await waitFor(() => expect(screen.queryByText('Try again')).not.toBeOnTheScreen());
});

test('a page that asks for information doesn’t say that loading has failed, so a message does', async () => {
  await phone.server.change({ faults: scenarios['tickets-fail'].faults });
  await open(sampleBookings.documentsMissing());
  // The opposite of seeNoMessage: no ticket was stored, so there is no barcode that the message
  // could cover.
  await screen.findByText(PROBLEMS);
  expect(screen.getAllByText('Information required')).not.toHaveLength(0);
});

describe('a booking that was changed elsewhere', () => {
  /** As stored before the change, with another seat and its ticket. */
  async function openOutdated(booking = sampleBookings.oneWay(), props: Partial<Opened> = {}) {
    // The number is replaced in the seats here and in the tickets below. The two have to agree, so
    // that the old ticket belongs to the stored seat, while both differ from what the service
    // sends.
    const outbound = booking.outbound.map(leg => ({
      ...leg,
      products: leg.products?.map(place => ({ ...place, ticketNumber: 'former' })) ?? null,
    }));
    const tickets = (await drawTickets(booking)).map(ticket => ({
      ...ticket,
      ticketNumber: 'former',
    }));
    // Opens as from the card of the first train. The caller's props come last, so a test can
    // choose another list.
    await open(
      { ...booking, outbound, tickets },
      { genericLeg: outbound[0], direction: 'outbound', ...props },
    );
    // Returns the booking as it was before the numbers were replaced; its reference still finds
    // the stored one.
    return booking;
  }

  test.each([
    // Opened from a list that no longer contains it.
    ['upcoming', sampleBookings.oneWay],
    ['past', sampleBookings.arrivedAnHourAgo],
  ] as const)('gets its new tickets while a train is open: %s', async (list, makeBooking) => {
    // Holding the load leaves time to look at the old ticket. Only the first load is held; a
    // second one would pass and be counted at the end.
    await phone.server.change({ faults: [{ kind: 'hold', operation: 'getTickets', times: 1 }] });
    const booking = makeBooking();
    await openOutdated(booking, { searchType: SearchType.PAST_BOOKINGS });
    expect(screen.getByText('former')).toBeTruthy();
    // The request has to have arrived before it can be let go.
    await phone.server.waitForHeld();
    await act(() => phone.server.letGo());
    await waitFor(() => expect(screen.queryByText('former')).not.toBeOnTheScreen());
    expect(screen.getByTestId('barcodeHolder')).toBeTruthy();
    expect(getStored(list, booking)?.tickets).toHaveLength(1);
    const requests = await phone.server.getRequests();
    // Storing the new booking and its tickets mustn't set off another load.
    expect(requests.filter(name => name === 'getTickets')).toHaveLength(1);
  });

  test.each<[string, Fault['kind']]>([
    ['the page was idle', 'drop'],
    ['a load from before the change is just ending', 'hold'],
  ])('never says that something is wrong while its new ticket loads: %s', async (_, kind) => {
    // With bookingLogin dropped, the postponed booking stays in the store until the test itself
    // fetches the current one below.
    const faults: Fault[] = [
      { kind: 'drop', operation: 'bookingLogin' },
      { kind, operation: 'getTickets' } as Fault,
    ];
    await phone.server.change({ faults });
    const booking = sampleBookings.oneWay();
    await open(await withTickets(postpone(booking, 1)));
    // Brings each case to its starting point: the held load is still under way, while the dropped
    // one has failed and is on record.
    await (kind === 'hold' ? phone.server.waitForHeld() : seeNoMessage());

    // The spy sees each text that is asked for, so it also catches a button that is drawn for a
    // moment and gone before the screen is read.
    const say = jest.spyOn(i18n, 't');
    // Takes the place of the earlier faults: the login works again, and one load of tickets is
    // dropped, so the new ticket comes only if the screen tries once more by itself.
    await phone.server.change({ faults: [{ kind: 'drop', operation: 'getTickets', times: 1 }] });
    // As the booking's page below does when the traveller returns to the app.
    const request = { pnr: booking.reference, lastName: 'Whitcombe' };
    await act(() => phone.store.dispatch(fetchBookingDetails(request)));
    await act(() => phone.server.letGo());
    await waitFor(() => expect(getStored('upcoming', booking)?.tickets).toHaveLength(1));
    expect(await findTickets()).toHaveLength(1);
    expect(say).not.toHaveBeenCalledWith('common.cta.tryAgain');
    say.mockRestore();
  });

  test('keeps its old tickets until all new ones are there, since they may still open a gate', async () => {
    // The login fails, so the stored seats keep their former number, while getTickets has no fault
    // and sends tickets with other numbers.
    await phone.server.change({ faults: [{ kind: 'drop', operation: 'bookingLogin' }] });
    await openOutdated();
    // Waits until the load has ended, since the old ticket would be on the screen before that in
    // any case.
    await seeNoMessage();
    expect(screen.getByText('former')).toBeTruthy();
  });
});

test('tickets that can’t be shown are replaced for the next opening', async () => {
  // Errors on the console are expected here and would only clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
  // Not a list, which the cast hides from the compiler; stored data isn't checked by types at run
  // time.
  const booking = { ...sampleBookings.oneWay(), tickets: 'damaged' as never };
  await open(booking);
  expect(screen.getByText('Try again')).toBeTruthy();
  // What counts is the store: one proper ticket has replaced the damaged value, so the next
  // opening finds a list.
  await waitFor(() => expect(getStored('upcoming', booking)?.tickets).toHaveLength(1));
  jest.restoreAllMocks();
});

test('a passenger without a ticket gets a message, and the others can still board', async () => {
  const booking = await withTickets(aBooking({ ...UNKNOWN, passengers: [{}, {}] }));
  // Two passengers but one stored ticket, and the service can't supply the other. The second page
  // has to say so without taking the first one along.
  await open({ ...booking, tickets: booking.tickets.slice(0, 1) });
  await screen.findByText('There are no mobile tickets for this journey.');
  expect(screen.getAllByTestId('ticket-container')).toHaveLength(1);
});

test('the ticket of an arrived train stays on the screen', async () => {
  // Opened as an upcoming booking although its train has arrived, so time alone mustn't empty the
  // page.
  await open(await withTickets(sampleBookings.arrivedAnHourAgo()));
  expect(await findTickets()).toHaveLength(1);
});

test('the tickets of a past booking are stored in the past list', async () => {
  const booking = sampleBookings.arrivedAnHourAgo();
  await open(booking, { searchType: SearchType.PAST_BOOKINGS });
  await findTickets();
  expect(getStored('past', booking)?.tickets).toHaveLength(1);
  // Storing the tickets mustn't bring the booking back into the list it has left.
  expect(getStored('upcoming', booking)).toBeUndefined();
});

test('the open ticket of a trip that is cancelled says by whom, and leads back', async () => {
  const booking = await withTickets(aBooking(UNKNOWN));
  await open(booking);
  // Replaces the open booking by one with the same reference whose only train is cancelled. places
  // adds what tells the two kinds of cancellation apart.
  const storeWith = (places: Partial<Product>) => {
    const outbound = [aLeg({ cancelled: true, products: [{ isCancelled: true, ...places }] })];
    const details = aBooking({ ...UNKNOWN, outbound });
    const pnr = UNKNOWN.reference;
    act(() => {
      phone.store.dispatch(addManualBooking({ pnr, lastName: 'Whitcombe', details }));
    });
  };
  // With this reason the page blames the operator. Without it, as in the next call, the same
  // cancelled train counts as cancelled by the traveller.
  storeWith({ exchangeOverrideReason: 'CANCELLATION PRR' });
  expect(screen.getByText('Train cancelled')).toBeTruthy();
  storeWith({});
  expect(screen.getByText('Your booking has been cancelled')).toBeTruthy();
  expect(screen.getByText('Go back')).toBeTruthy();
});

/** As after a refresh, while the tickets are open. */
const store = (details: Booking) =>
  act(async () => {
    const pnr = details.reference;
    phone.store.dispatch(addManualBooking({ pnr, lastName: 'Whitcombe', details }));
  });

test('whoever gets another seat after her only train was cancelled sees the new ticket', async () => {
  const booking = sampleBookings.oneWay();
  await open(booking);
  await findTickets();
  // The reason comes on top of the given up place, so that the page speaks of a cancelled train.
  const withdrawn = { ...givenUp, exchangeOverrideReason: 'CANCELLATION PRR' };
  await store(changeLegs(booking, leg => changePlaces(leg, place => ({ ...place, ...withdrawn }))));
  expect(screen.getByText('Train cancelled')).toBeTruthy();
  // The same booking again stands for the new seat. The notice must give way, and findTickets
  // waits because the ticket may have to load first.
  await store(booking);
  expect(await findTickets()).toHaveLength(1);
});

test('the first ticket is in view after a notice has come and gone, and its name above it', async () => {
  // Both passengers get the same place on the first train, so withdrawing it affects both at once,
  // while the second train stays as it is.
  const bookWith = (place: Partial<Product>) =>
    withTickets(
      aBooking({
        ...UNKNOWN,
        passengers: [{}, {}],
        outbound: [
          aLeg({ to: 'brussels', products: [place, place] }),
          aLeg({ from: 'brussels', to: 'cologne', departsIn: days(8) }),
        ],
      }),
    );
  const booking = await bookWith({});
  await open(booking);
  fireEvent.scroll(screen.getByTestId('horizontal-scrollview'), {
    nativeEvent: { contentOffset: { x: 5000, y: 0 } },
  });
  expect(screen.getByRole('heading', { name: 'Tomas Verhaege' })).toBeTruthy();
  // The notice changes the layout around the tickets while the second passenger is in view, and
  // the original booking then takes it away again.
  await store(await bookWith({ exchangeOverrideReason: 'PRR' }));
  expect(screen.getByText('Train cancelled')).toBeTruthy();
  await store(booking);
  // The first ticket is in view again, so a name remembered from the scroll would stand above the
  // wrong barcode.
  expect(screen.getByRole('heading', { name: 'Nora Whitcombe' })).toBeTruthy();
});

test('whoever listens hears once what changes on an open ticket', async () => {
  // The function may already be a mock with calls from earlier tests; clearing it lets the list at
  // the end be compared as a whole.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  // Takes one place for each train, in the order of travel, so bookWith(withdrawn, {}) cancels
  // only the train to Brussels.
  const bookWith = (...places: Partial<Product>[]) => {
    const [toBrussels, toCologne] = places.map(place => [place]);
    return withTickets(
      aBooking({
        ...UNKNOWN,
        outbound: [
          aLeg({ to: 'brussels', products: toBrussels }),
          aLeg({ from: 'brussels', to: 'cologne', departsIn: days(8), products: toCologne }),
        ],
      }),
    );
  };
  const withdrawn = { exchangeOverrideReason: 'PRR' };
  await open(await bookWith({}, {}));
  await store(await bookWith(withdrawn, {}));
  act(() => void phone.store.dispatch(bookingChanged({ pnr: UNKNOWN.reference })));
  await store(await bookWith(withdrawn, withdrawn));
  // Three changes, three messages in this order, and nothing repeated. The first names its train,
  // because the other one still runs; the last needs no name, since both are cancelled by then.
  expect(announce.mock.calls.flat()).toEqual([
    expect.stringMatching(/^Train cancelled, [\d:]+, London.* to Brussels/),
    'Your booking has changed',
    'Train cancelled',
  ]);
});

test('a passenger without a valid seat has no page', async () => {
  const products = [{}, { isCancelled: true }, {}];
  const outbound = [aLeg({ products })];
  const booking = aBooking({ ...UNKNOWN, passengers: [{}, {}, {}], outbound });
  await open(await withTickets(booking));
  // Three passengers less the one whose place is cancelled. The page left out is the middle one,
  // so the passenger after it must still be matched with his own ticket.
  expect(await findTickets()).toHaveLength(2);
});

test('the card of a train doesn’t open the ticket of somebody who only has the way back', async () => {
  // Places stand in the order of the passengers: the first has lost the way out, the second still
  // has it.
  const outbound = [aLeg({ products: [{ isCancelled: true }, {}] })];
  const inbound = [aLeg({ from: 'paris', to: 'london', departsIn: days(9) })];
  const booking = aBooking({ ...UNKNOWN, passengers: [{}, {}], outbound, inbound });
  await open(await withTickets(booking), {
    genericLeg: booking.outbound[0],
    direction: 'outbound',
  });
  // Both still have a seat on the way back, but the card stands for the way out, which only the
  // second passenger takes.
  expect(await findTickets()).toHaveLength(1);
  expect(screen.getByRole('heading', { name: 'Tomas Verhaege' })).toBeTruthy();
});

describe('passengers on separate trains', () => {
  test('each have their own ticket, behind their own card', async () => {
    // UNKNOWN is spread last, so that its reference replaces the sample's own and the service
    // can't overwrite what is stored.
    const booking = await withTickets({ ...sampleBookings.subset(), ...UNKNOWN });
    const [, second] = booking.outbound;
    await open(booking, { genericLeg: second, direction: 'outbound' });
    expect(await findTickets()).toHaveLength(1);
    expect(screen.getByRole('heading', { name: 'Tomas Verhaege' })).toBeTruthy();
    expect(screen.getByText(second?.products?.[0]?.ticketNumber ?? '')).toBeTruthy();
  });

  test('find all of them when the tickets are downloaded', async () => {
    const booking = await withTickets({ ...sampleBookings.subset(), ...UNKNOWN });
    // Opened without a genericLeg, so no card narrows the pages to one train.
    await open(booking);
    expect(await findTickets()).toHaveLength(2);
    const [first, second] = booking.outbound.map(leg => leg.products?.[0]?.ticketNumber ?? '');
    expect(screen.getByText(first ?? '')).toBeTruthy();
    expect(screen.getByText(second ?? '')).toBeTruthy();
  });
});

test('whoever takes the earlier train comes first', async () => {
  // The first passenger has given up the way out and travels in nine days. The second takes the
  // way out before that, so the order of the pages differs from the order of the passengers.
  const booking = aBooking({
    ...UNKNOWN,
    passengers: [{}, {}],
    outbound: [aLeg({ products: [givenUp, {}] })],
    inbound: [aLeg({ from: 'paris', to: 'london', departsIn: days(9) })],
  });
  await open(await withTickets(booking));
  expect(screen.getByRole('heading', { name: 'Tomas Verhaege' })).toBeTruthy();
});

test('whoever still takes a train comes first', async () => {
  // The way out left two days ago for both. In three hours a train leaves that only the second
  // passenger still has a place on.
  const booking = aBooking({
    ...UNKNOWN,
    passengers: [{}, {}],
    outbound: [aLeg({ departsIn: -days(2) })],
    inbound: [aLeg({ from: 'paris', to: 'london', departsIn: hours(3), products: [givenUp, {}] })],
  });
  await open(await withTickets(booking));
  expect(screen.getByRole('heading', { name: 'Tomas Verhaege' })).toBeTruthy();
});

test('the ticket of a new train doesn’t show the old one, whose seat had the same number', async () => {
  // Stands on the given up place as well as on the new one, so the number alone can't tell which
  // train a ticket is for.
  const ticketNumber = '809156001';
  const booking = aBooking({
    ...UNKNOWN,
    outbound: [
      aLeg({ products: [{ ...givenUp, ticketNumber }] }),
      aLeg({ to: 'brussels', products: [{ ticketNumber }] }),
    ],
  });
  await open(await withTickets(booking));
  // The route settles it: the new train goes to Brussels.
  expect(screen.getByText('LON - BRU')).toBeTruthy();
});

test('a ticket card of a train that has been exchanged opens the ticket of the new one', async () => {
  const booking = await withTickets(aBooking({ ...UNKNOWN, outbound: [aLeg({ to: 'brussels' })] }));
  // This leg comes from another sample and isn't part of the stored booking, like a card that was
  // drawn before the exchange.
  await open(booking, { genericLeg: sampleBookings.oneWay().outbound[0], direction: 'outbound' });
  expect(screen.getByText('LON - BRU')).toBeTruthy();
});

// Each row gives what is changed about the first of two trains and how many notices that leaves. A
// train cancelled by the traveller goes without a word (0); one withdrawn by the operator leaves a
// notice (1).
test.each<[string, Partial<Leg>, number]>([
  ['the traveller', { cancelled: true }, 0],
  [
    'the operator',
    { products: aLeg({ products: [{ exchangeOverrideReason: 'PRR' }] }).products },
    1,
  ],
])(
  'of two trains, one cancelled by %s has no ticket, and the other one has',
  async (_, change, notices) => {
    const booking = aBooking({
      ...UNKNOWN,
      outbound: [
        aLeg({ to: 'brussels', ...(change as object) }),
        aLeg({ from: 'brussels', to: 'cologne', departsIn: days(8) }),
      ],
    });
    await open(await withTickets(booking));
    const [cancelled, running] = booking.outbound.map(leg => leg.products?.[0]?.ticketNumber ?? '');
    expect(screen.getByText(running ?? '')).toBeTruthy();
    expect(screen.queryByText(cancelled ?? '')).toBeNull();
    expect(screen.queryAllByText('Train cancelled')).toHaveLength(notices);
  },
);

test('the ticket of the way out doesn’t replace that of a cancelled way back without a word', async () => {
  const cancelled = { isCancelled: true, exchangeOverrideReason: 'CANCELLATION PRR' };
  const wayBack = { from: 'paris', to: 'london', departsIn: hours(3) } as const;
  // The way back is cancelled and would leave in three hours; only the time of the way out differs
  // between the calls.
  const booking = (departsIn: number) =>
    aBooking({
      ...UNKNOWN,
      outbound: [aLeg({ departsIn })],
      inbound: [aLeg({ ...wayBack, cancelled: true, products: [cancelled] })],
    });
  // The way out was two days ago, so the cancelled way back is next and its notice is shown.
  await open(await withTickets(booking(-days(2))));
  expect(screen.getByText('Train cancelled')).toBeTruthy();
  // Now the way out leaves in one hour, before the way back in three, so its ticket comes first
  // and no notice is shown.
  await open(await withTickets(booking(hours(1))));
  expect(screen.queryByText('Train cancelled')).toBeNull();
  // Taken from a separate booking in which the way back isn't cancelled, like a card from before
  // the news. It has to lead to the notice, not to the ticket of the way out.
  const [genericLeg] = aBooking({ inbound: [aLeg(wayBack)] }).inbound;
  await open(await withTickets(booking(hours(1))), { genericLeg, direction: 'inbound' });
  expect(screen.getByText('Train cancelled')).toBeTruthy();
});

test('an open ticket follows its booking, such as to another coach', async () => {
  // Keeps the service's answer back, so that the seat from the store can be seen before it is
  // replaced.
  await phone.server.change({ faults: [{ kind: 'hold', operation: 'getTickets' }] });
  const booking = sampleBookings.oneWay();
  const seat = { carriage: '3', seatNumber: '12' };
  const outbound = booking.outbound.map(leg => ({
    ...leg,
    products: leg.products?.map(place => ({ ...place, seat })) ?? null,
  }));
  await open(await withTickets({ ...booking, outbound }));
  expect(screen.getByText(seat.carriage)).toBeTruthy();

  await phone.server.waitForHeld();
  await act(() => phone.server.letGo());
  // The screen isn't opened again, so the coach can only disappear because the open ticket follows
  // the store.
  await waitFor(() => expect(screen.queryByText(seat.carriage)).not.toBeOnTheScreen());
  expect(screen.getByTestId('barcodeHolder')).toBeTruthy();
});

test('on the return journey its ticket is shown first, even if it is the only one left', async () => {
  const booking = await withTickets(
    aBooking({
      ...UNKNOWN,
      outbound: [aLeg({ departsIn: -days(2) })],
      inbound: [aLeg({ from: 'paris', to: 'london', departsIn: hours(3) })],
    }),
  );
  await open(booking);
  expect(screen.getByRole('tab', { name: 'Return', selected: true })).toBeTruthy();

  // Drops the first ticket, that of the way out, and keeps the one for the way back.
  const tickets = booking.tickets.slice(1);
  await act(async () =>
    phone.store.dispatch(addTicketsToBooking({ pnr: booking.reference, tickets })),
  );
  // The selected tab was the second of two. With one tab left, a remembered position would point
  // past the end and show no barcode.
  expect(screen.getByRole('tab', { name: 'One way', selected: true })).toBeTruthy();
  expect(screen.getByTestId('barcodeHolder')).toBeTruthy();
});

// The numbers are minutes since the planned arrival of the way out and minutes until the way back
// leaves. After 40 minutes the way out still counts if the way back is 180 minutes off, but not if
// it is 85 off. After 130 minutes the way back counts in either case. In the last row -200 means
// that it left 200 minutes ago, so with 35 minutes on the way it should have arrived 165 minutes
// ago, and its ticket is still the one shown.
test.each<[string, number, number, string]>([
  ['40 minutes after the planned arrival, since the train may be late', 40, 180, 'Outbound'],
  ['the gates of the way back have opened', 40, 85, 'Return'],
  ['more than two hours after the planned arrival', 130, 180, 'Return'],
  ['long after the last train should have arrived, since it may be late', 500, -200, 'Return'],
])('a day trip opens the right ticket: %s', async (_, arrivedAgo, leavesIn, tab) => {
  // Minutes on the train. To have arrived 40 minutes ago, the way out must have left 35 + 40 = 75
  // minutes ago.
  const duration = 35;
  const booking = aBooking({
    ...UNKNOWN,
    outbound: [aLeg({ departsIn: -minutes(duration + arrivedAgo), duration })],
    inbound: [aLeg({ from: 'paris', to: 'london', departsIn: minutes(leavesIn), duration })],
  });
  await open(await withTickets(booking));
  expect(screen.getByRole('tab', { name: tab, selected: true })).toBeTruthy();
});

describe('whoever unlocks the phone with an open ticket', () => {
  const duration = 35;
  const wayBack = { from: 'paris', to: 'london', departsIn: hours(8) } as const;
  // Typed by hand, because it is declared here but assigned before each test.
  let listen: jest.SpyInstance<unknown, Parameters<typeof AppState.addEventListener>>;
  beforeEach(() => {
    // Records the listeners, so that a test can call them as the system would. It has to be in
    // place before the screen opens and registers its own.
    listen = jest.spyOn(AppState, 'addEventListener');
  });

  // Lets time pass without waiting. The date is moved on by pause, while the timers and queues
  // listed below stay real, since the screen and the test library still need them.
  async function unlockAfter(pause: number) {
    jest.useFakeTimers({
      now: Date.now() + pause,
      doNotFake: ['setTimeout', 'setInterval', 'setImmediate', 'nextTick', 'queueMicrotask'],
    });
    // Tells the recorded listeners that the app is active again while the moved date is in force;
    // the real clock returns only afterwards.
    await act(async () => listen.mock.calls.forEach(([, tell]) => tell('active')));
    jest.useRealTimers();
  }

  test('in the evening sees the one for the way back', async () => {
    // Left 75 minutes ago and took 35, so it arrived 40 minutes ago, and the way back is still
    // eight hours off: the way out stays open at first.
    const outbound = [aLeg({ departsIn: -minutes(75), duration })];
    await open(await withTickets(aBooking({ ...UNKNOWN, outbound, inbound: [aLeg(wayBack)] })));
    expect(screen.getByRole('tab', { name: 'Outbound', selected: true })).toBeTruthy();
    // Seven hours later the way back leaves in one hour.
    await unlockAfter(hours(7));
    expect(screen.getByRole('tab', { name: 'Return', selected: true })).toBeTruthy();
  });

  test('at the change of trains sees the one for the next, even if a card opened the first', async () => {
    // The first train is still under way: it left 10 minutes ago and arrives in 25. The next one
    // leaves in 90.
    const booking = aBooking({
      ...UNKNOWN,
      outbound: [
        aLeg({ to: 'brussels', departsIn: -minutes(10), duration }),
        aLeg({ from: 'brussels', to: 'cologne', departsIn: minutes(90) }),
      ],
    });
    const [first, next] = booking.outbound;
    await open(await withTickets(booking), { genericLeg: first, direction: 'outbound' });
    expect(screen.getByText(first?.products?.[0]?.ticketNumber ?? '')).toBeTruthy();
    // The first train has now arrived 15 minutes ago and the next leaves in 50 minutes, so the
    // choice made by the card no longer holds.
    await unlockAfter(minutes(40));
    expect(screen.getByText(next?.products?.[0]?.ticketNumber ?? '')).toBeTruthy();
  });

  test('sees her own, although somebody else has no train left', async () => {
    const outbound = [aLeg({ departsIn: -minutes(75), duration })];
    // The first passenger has given up the way back, so nothing is left for her after the way out;
    // the second has both trains.
    const inbound = [aLeg({ ...wayBack, products: [givenUp, {}] })];
    await open(
      await withTickets(aBooking({ ...UNKNOWN, passengers: [{}, {}], outbound, inbound })),
    );
    fireEvent.scroll(screen.getByTestId('horizontal-scrollview'), {
      nativeEvent: { contentOffset: { x: 5000, y: 0 } },
    });
    expect(screen.getByRole('heading', { name: 'Tomas Verhaege' })).toBeTruthy();
    // Choosing the tickets anew mustn't throw the view back to the first page, since the second
    // passenger is the one looking.
    await unlockAfter(hours(7));
    expect(screen.getByRole('heading', { name: 'Tomas Verhaege' })).toBeTruthy();
  });
});

test('between two trains the ticket of the next one opens, since it opens the gates there', async () => {
  // The first train left 115 minutes ago and took 110, so it should have arrived 5 minutes ago,
  // and the next leaves in 85. Soon after an arrival the old ticket would normally stay, but the
  // departure is close enough to take precedence.
  const booking = aBooking({
    ...UNKNOWN,
    outbound: [
      aLeg({ to: 'brussels', departsIn: -minutes(115), duration: 110 }),
      aLeg({ from: 'brussels', to: 'cologne', departsIn: minutes(85) }),
    ],
  });
  await open(await withTickets(booking));
  expect(screen.getByText(booking.outbound[1]?.products?.[0]?.ticketNumber ?? '')).toBeTruthy();
});

test('the card of a late first train opens the way out, although its connection leaves soon', async () => {
  // The first train should have arrived 125 - 110 = 15 minutes ago, but may be late, and its
  // connection leaves in 30 minutes. The way back is two days off.
  const booking = aBooking({
    ...UNKNOWN,
    outbound: [
      aLeg({ to: 'brussels', departsIn: -minutes(125), duration: 110 }),
      aLeg({ from: 'brussels', to: 'cologne', departsIn: minutes(30) }),
    ],
    inbound: [
      aLeg({ from: 'cologne', to: 'brussels', departsIn: days(2) }),
      aLeg({ from: 'brussels', to: 'london', departsIn: days(2) + hours(4) }),
    ],
  });
  // The card is that of the first train. Its planned arrival has passed, which mustn't make the
  // screen take the whole way out for finished.
  const [genericLeg] = booking.outbound;
  await open(await withTickets(booking), { genericLeg, direction: 'outbound' });
  expect(screen.getByRole('tab', { name: 'Outbound', selected: true })).toBeTruthy();
});

test('with a change of trains each card opens the ticket of its own train', async () => {
  const booking = aBooking({
    ...UNKNOWN,
    outbound: [
      aLeg({ to: 'brussels' }),
      aLeg({ from: 'brussels', to: 'cologne', departsIn: days(8) }),
    ],
  });
  const [first, second] = booking.outbound;
  await open(await withTickets(booking), { genericLeg: second, direction: 'outbound' });
  // Both trains belong to the way out, so the ticket number is what shows that the second train's
  // own ticket is open.
  expect(screen.getByText(second?.products?.[0]?.ticketNumber ?? '')).toBeTruthy();
  expect(screen.queryByText(first?.products?.[0]?.ticketNumber ?? '')).toBeNull();
});

test('the way out is open as long as its local trains can be taken', async () => {
  const local = { from: 'brussels', to: 'anyBelgianStation' } as const;
  const back = { from: 'anyBelgianStation', to: 'brussels' } as const;
  // The main train left four hours ago, but its local train is set three hours later. The way out
  // mustn't count as over by the main train alone.
  const outbound = aLeg({
    to: 'brussels',
    departsIn: -hours(4),
    addOnLeg: aLocalTrain(local, -hours(1)),
  });
  const inbound = aLeg({
    from: 'brussels',
    to: 'london',
    departsIn: days(2),
    addOnLeg: aLocalTrain(back, days(1)),
  });
  const booking = aBooking({ ...UNKNOWN, outbound: [outbound], inbound: [inbound] });
  // Turns a null into undefined, since an optional prop may be missing but not null.
  const genericLeg = booking.outbound[0]?.addOnLeg ?? undefined;
  await open(await withTickets(booking), { genericLeg, direction: 'outbound', isABS: true });
  expect(screen.getByRole('tab', { name: 'Outbound', selected: true })).toBeTruthy();
});

test('a ticket isn’t shown until its passenger’s details are complete, and links to the form', async () => {
  await open(await withTickets(sampleBookings.documentsMissing()));
  const [missing, ...others] = screen.getAllByTestId('ticket-container-api');
  // Two pages ask for details, missing and one other, while the third passenger's ticket can be
  // shown. The tickets of all are stored, so it's the details that hold two of them back.
  expect(others).toHaveLength(1);
  expect(screen.getAllByTestId('ticket-container')).toHaveLength(1);

  // Searches the first such page only, because the other one has a button as well. The fallback to
  // the root is there for the type: getAllByTestId throws rather than return an empty list.
  const button = within(missing ?? screen.root).getByText('Add passenger information');
  await act(async () => fireEvent.press(button));
  // The form opens asynchronously, so the last screen shown is checked again until it is the form.
  await waitFor(() =>
    expect(phone.shown.at(-1)?.componentName).toBe(PassengerInformationSelectScreen),
  );
});

test('a ticket on the phone is shown unless the service says that details are missing', async () => {
  // Neither a missing state nor a code that the app doesn't know may hold a ticket back; 'PARTIAL'
  // does. Three passengers thus give two tickets and one page that asks for information.
  const passengers = [
    { detailsCaptured: null },
    { detailsCaptured: 'NEW_CODE' as never },
    { detailsCaptured: 'PARTIAL' as const },
  ];
  const { tickets } = await withTickets(aBooking({ passengers: [{}, {}, {}] }));
  await open(aBooking({ ...UNKNOWN, passengers, tickets }));
  expect(await findTickets()).toHaveLength(2);
  expect(screen.getAllByTestId('ticket-container-api')).toHaveLength(1);
});

test('a ticket for any local train shows when it is valid instead of a train’s times', async () => {
  const booking = await withTickets(sampleBookings.localTrainBefore());
  // The card of the local train passes the leg inside the main one, not the main leg itself.
  const genericLeg = booking.outbound[0]?.addOnLeg ?? undefined;
  await open(booking, { genericLeg, direction: 'outbound', isABS: true });
  expect(screen.getByText('Any Belgian station - Brussels Midi / Zuid')).toBeTruthy();
  expect(screen.getByText(/24 hours before your Corvanta train leaves Brussels/)).toBeTruthy();
  expect(screen.getByTestId('barcodeHolder')).toBeTruthy();
  // The ticket isn't tied to one train, so there is no coach to name.
  expect(screen.queryByText('COACH')).toBeNull();
  expect(screen.queryByTestId('add-to-wallet-button')).toBeNull();
});
