/*
 * Puts one sample booking into a real store, renders the widget and checks which notices appear
 * and where a press leads. The widget takes no props, so the store is the one way to feed it.
 * Modals and pushes are mocked and show up as calls of showModal and mockPush.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { BookingDetailsScreen } from '@/core/navigation/names';
import { showModal } from '@/core/navigation/navigator';
import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import { AOP } from '@/data/bookings/constants';
import { addManualBooking } from '@/data/bookings/slice';
import { SearchType } from '@/data/bookings/state';
import { setStationData } from '@/stations';

import { SubsetBookingsWidget } from '.';
import { aBooking } from '../../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../../simulator/samples/aLeg';
import { days, hours } from '../../../../../simulator/samples/durations';

const mockPush = jest.fn();
jest.mock('@/core/navigation/navigator', () => ({
  ...jest.requireActual('@/core/navigation/navigator'),
  showModal: jest.fn(),
}));
jest.mock('@/core/navigation/useNavigation', () => ({
  useNavigation: () => ({ push: mockPush }),
}));

// The tests expect a single call of showModal, so calls from earlier tests must not remain.
beforeEach(() => jest.clearAllMocks());

/**
 * The store must be filled before rendering, with the station data too, because the widget takes
 * its station labels from there. bindStore also makes this store available to code that doesn't
 * use the Provider.
 */
function draw(wish: Parameters<typeof aBooking>[0]) {
  const store = createStore();
  bindStore(store);
  store.dispatch(setLocale('uk-en'));
  store.dispatch(setStationData('uk-en'));
  // Travelling separately is the default here. `wish` is spread last, so a test can override it
  // with isHomogeneous: true.
  const details = aBooking({ isHomogeneous: false, ...wish });
  store.dispatch(addManualBooking({ pnr: details.reference, lastName: 'Whitcombe', details }));
  render(
    <Provider store={store}>
      <SubsetBookingsWidget />
    </Provider>,
  );
}

const lacking = { detailsCaptured: 'PARTIAL' } as const;
const bookingDetails = {
  name: BookingDetailsScreen,
  passProps: { pnr: 'NWTC42', searchType: SearchType.UPCOMING_BOOKINGS },
};

// The second case replaces the outbound journey with a train that left nine hours ago.
test.each([
  ['travels together', { isHomogeneous: true }],
  ['has arrived', { outbound: [aLeg({ departsIn: -hours(9) })] }],
])('a group that %s has no widget', (_, wish) => {
  draw(wish);
  expect(screen.toJSON()).toBeNull();
});

// One of three gives the title with the count. Two of two gives the sentence about access instead.
// A press must open the form once, although both the notice and the button inside it carry the
// handler.
test.each([
  [[lacking, {}, {}], 'Information required (1/3 passengers)'],
  [[lacking, lacking], /^To access your tickets/],
])('the notice about missing information opens the form', (passengers, title) => {
  draw({ passengers });
  fireEvent.press(screen.getByText(title));
  expect(showModal).toHaveBeenCalledTimes(1);
});

test('if nothing is missing it shows the journey, and opens the booking', () => {
  draw({});
  expect(screen.queryByTestId('subset-personal-formation-action')).toBeNull();
  fireEvent.press(screen.getByText('Your London to Paris journey'));
  expect(mockPush).toHaveBeenCalledWith(bookingDetails);
});

// The disrupted train runs from Paris to London, yet the text names London to Paris: the labels
// come from the trip as a whole, while the time comes from the disrupted leg. The inexact match
// allows for other words around them.
test('a disrupted return train shows its own time, with the stations of the outbound journey', () => {
  const back = aLeg({
    from: 'paris',
    to: 'london',
    departsIn: days(9),
    products: [{ exchangeOverrideReason: AOP.CANCELLATION_PRR }],
  });
  draw({ inbound: [back] });
  fireEvent.press(screen.getByText(`${back.timing?.departs}, London to Paris`, { exact: false }));
  expect(screen.getByText('Train cancelled')).toBeTruthy();
  expect(mockPush).toHaveBeenCalledWith(bookingDetails);
});

// In the first half, a rebooking flag without a reason must not produce a notice.
test('a disruption without a reason, or without station names, isn’t shown', () => {
  draw({ outbound: [aLeg({ products: [{ isRebookOFEActive: true }] })] });
  expect(screen.queryByTestId('icon-warningTriangle')).toBeNull();

  const leg = aLeg({ products: [{ exchangeOverrideReason: AOP.PRR }] });
  // The changed code has no entry in the station data, so no label is found. The title can fall
  // back to the leg's own name, but the disruption notice needs both labels and stays away.
  const unknown = leg.origin && { ...leg.origin, uic: '1', name: 'Harbour Halt' };
  draw({ outbound: [{ ...leg, origin: unknown }] });
  expect(screen.getByText('Your Harbour Halt to Paris journey')).toBeTruthy();
  expect(screen.queryByTestId('icon-warningTriangle')).toBeNull();
});
