/*
 * Checks which cards `renderTickets` draws by rendering them with a real store and reading their
 * text back. `draw` gives a sample booking its tickets and renders it, then `readCards` reduces
 * the screen to one string for each card. The table covers which trains get a card, in what order
 * and with what title. The tests after it cover times, names and the disabled ticket button.
 * Expected texts are English because `draw` sets the locale first.
 */
import { render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import { getAllLegs } from '@/data/bookings/rules';
import { SearchType } from '@/data/bookings/state';
import type { Booking } from '@/data/bookings/state';

import { renderTickets } from '.';
import { changeLegs, changePlaces } from '../../../../../../simulator/bookings/places';
import { aBooking, onSeparateTrains } from '../../../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../../../simulator/samples/aLeg';
import { sampleBookings } from '../../../../../../simulator/samples/bookings';
import { drawTickets } from '../../../../../../simulator/samples/tickets';

/**
 * Flags a case leaves out stay undefined, so the defaults of `renderTickets` apply.
 */
type Look = { showTicketInfo?: boolean; isABS?: boolean };

async function draw(booking: Booking, look: Look = {}) {
  // A new store for each drawing, so nothing carries over from the case before.
  const store = createStore();
  bindStore(store);
  store.dispatch(setLocale('uk-en'));
  // The tickets are made from the finished booking, so their passenger ids match its passengers.
  // Without them nobody would count as a ticket holder, and only local trains could have a card.
  const details = { ...booking, tickets: await drawTickets(booking) };
  render(
    <Provider store={store}>
      {renderTickets({
        ...look,
        bookingDetails: details,
        legs: getAllLegs({ details }) ?? [],
        reference: details.reference,
        lastName: 'Whitcombe',
        searchType: SearchType.UPCOMING_BOOKINGS,
        handleWebviewPostMessage: jest.fn(),
      })}
    </Provider>,
  );
}

/**
 * Gives one line for each card in drawing order, such as `Return | London - Paris | View or change
 * seats`. The ticket button's label is dropped because it is on every card. `queryAll` yields an
 * empty list when there are no cards, where `getAll` would throw.
 */
const readCards = () =>
  screen.queryAllByTestId('ticket-wrapper').map(card =>
    within(card)
      .queryAllByText(/./)
      .map(({ props }) => String(props.children))
      .filter(text => text !== 'View your tickets')
      .join(' | '),
  );

const SEATS = 'View or change seats';
const { localTrainAfter } = sampleBookings;
const toParis = aLeg();
const fromParis = aLeg({ from: 'paris', to: 'london' });
const localTrainBack = aLeg({ from: 'anyBelgianStation', to: 'brussels' });
/**
 * Marks a passenger whose details are still missing, so that their ticket is withheld.
 */
const owesDetails = { detailsCaptured: 'NOT_CAPTURED' } as const;

/**
 * Adds a local train to the way out. `outbound` comes after the spread, so one given in `wish` is
 * ignored. The type of `products` allows only an empty list: passing it takes away the local
 * train's places, and leaving it out keeps the sample's.
 */
const withLocalTrain = (wish: Parameters<typeof aBooking>[0], products?: []) => {
  const { outbound } = localTrainAfter();
  return aBooking({
    ...wish,
    outbound: outbound.map(leg => ({
      ...leg,
      addOnLeg: leg.addOnLeg && { ...leg.addOnLeg, products: products ?? leg.addOnLeg.products },
    })),
  });
};

// Each row holds a name, a booking, the flags and the expected cards. On separate trains, for
// example, the cancelled way out is reduced to `London - Paris`, the second way out absorbs its
// way back as a return, and the first way back is left with a one-way card of its own.
test.each<[string, Booking, Look, string[]]>([
  [
    'a return the same way is one card',
    aBooking({ outbound: [toParis], inbound: [fromParis] }),
    {},
    [`Return | London - Paris | ${SEATS}`],
  ],
  [
    'on separate trains, a way back has its own card if its way out is cancelled',
    onSeparateTrains(
      aBooking({
        passengers: [{}, {}],
        outbound: [{ ...toParis, cancelled: true }, toParis],
        inbound: [fromParis, fromParis],
      }),
    ),
    {},
    ['London - Paris', `Return | London - Paris | ${SEATS}`, `One way | Paris - London | ${SEATS}`],
  ],
  [
    'a return with a change of train is one card for each train',
    aBooking({
      outbound: [toParis],
      inbound: [aLeg({ from: 'paris', to: 'lille' }), aLeg({ from: 'lille', to: 'london' })],
    }),
    {},
    [
      `One way | London - Paris | ${SEATS}`,
      `One way | Paris - Lille | ${SEATS}`,
      `One way | Lille - London | ${SEATS}`,
    ],
  ],
  [
    'a local train has a card of its own',
    localTrainAfter(),
    { isABS: true },
    [`One way | London - Brussels | ${SEATS}`, 'One way | Brussels - Any Belgian station'],
  ],
  [
    'who still owes details has no ticket for the train, and the local train is open to all',
    withLocalTrain({ passengers: [owesDetails] }),
    { isABS: true },
    ['One way | Brussels - Any Belgian station'],
  ],
  [
    'a local train without places has no card',
    withLocalTrain({}, []),
    { isABS: true },
    [`One way | London - Brussels | ${SEATS}`],
  ],
  [
    'a local train that is only for the way back has a card of its own',
    withLocalTrain(
      { inbound: [aLeg({ from: 'brussels', to: 'london', addOnLeg: localTrainBack })] },
      [],
    ),
    { isABS: true },
    [`Return | London - Brussels | ${SEATS}`, 'One way | Any Belgian station - Brussels'],
  ],
  [
    'a place without stations has those of its train',
    changeLegs(aBooking(), leg =>
      changePlaces(leg, place => ({ ...place, origin: null, destination: null })),
    ),
    {},
    [`One way | London - Paris | ${SEATS}`],
  ],
  [
    'a cancelled train says nothing of the way back',
    aBooking({ outbound: [aLeg({ cancelled: true })] }),
    {},
    ['London - Paris'],
  ],
])('%s', async (_, booking, look, cards) => {
  await draw(booking, look);
  // Compares the whole list, so an extra card or a different order fails too.
  expect(readCards()).toEqual(cards);
});

test('separate travellers see times and names, of passengers who have their ticket', async () => {
  const leg = aLeg();
  // The train arrives on the day after it leaves, so showing the same date twice would be noticed.
  const timing = { ...leg.timing, departureDate: '2027-03-09', arrivalDate: '2027-03-10' };
  const outbound = [
    {
      ...leg,
      timing: { isoDate: null, duration: null, ...timing, departs: '22:24', arrives: '01:41' },
    },
  ];
  // Covers the name rules in one list: the sample's default passenger appears as "Nora W", the one
  // who owes details is missing, Ines Carvalho becomes "Ines C", and a last name alone leaves "O".
  const passengers = [
    {},
    owesDetails,
    { firstName: 'Ines', lastName: 'Carvalho' },
    { firstName: null, lastName: 'Okafor' },
  ];
  await draw(aBooking({ passengers, outbound }), { showTicketInfo: true });
  expect(screen.getByText('22:24 9 Mar')).toBeTruthy();
  expect(screen.getByText('01:41 10 Mar')).toBeTruthy();
  expect(screen.getByText('Nora W, Ines C, O')).toBeTruthy();
});

test('who has given up the way out is only on the card for the way back', async () => {
  // One product for each passenger, in order: the first has given up the place, the second keeps
  // it, so the train itself still runs.
  const outbound = [aLeg({ products: [{ isCancelled: true }, {}] })];
  const booking = aBooking({ passengers: [{}, {}], outbound, inbound: [fromParis] });
  await draw(booking, { showTicketInfo: true });
  // The times are skipped with `.*`. The bars on both sides of the names make sure that nobody
  // else is listed.
  expect(readCards()).toEqual([
    expect.stringMatching(/London - Paris .* \| Tomas V \|/),
    expect.stringMatching(/Paris - London .* \| Nora W, Tomas V \|/),
  ]);
});

test('the tickets of a cancelled train can’t be opened', async () => {
  // This reason is enough for the train to count as not running, although `isCancelled` isn't set.
  const products = [{ exchangeOverrideReason: 'PRR' }];
  await draw(aBooking({ outbound: [aLeg({ products })] }));
  // The shared button puts `button-action-` before the `testId` that the card gives it.
  expect(screen.getByTestId('button-action-view-tickets')).toBeDisabled();
});
