/*
 * Stores a booking, marks it as changed and checks which text follows a successful cancellation.
 * The text depends on the stored details: "changed" needs both a cancelled product and a passenger
 * who still counts as valid, and otherwise the whole booking is reported as cancelled.
 */
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';

import { givenUp } from '../../../simulator/bookings/places';
import { aBooking } from '../../../simulator/samples/aBooking';
import { aLeg } from '../../../simulator/samples/aLeg';
import { getBookingChangedMessage } from './changedMessage';
import { addManualBooking, bookingChanged } from './slice';

const passengers = [{}, {}];
const cancelled = aLeg({ cancelled: true, products: [givenUp] });

test.each([
  ['everybody stays at home', aBooking({ outbound: [cancelled] }), 'been cancelled'],
  [
    'only one of two stays at home',
    aBooking({ passengers, outbound: [aLeg({ products: [{}, givenUp] })] }),
    'changed',
  ],
  ['only the way back is gone', aBooking({ inbound: [cancelled] }), 'changed'],
  ['it couldn’t be loaded again', aBooking({ passengers }), 'been cancelled'],
])('after a cancellation, if %s, the booking has %s', (_, details, end) => {
  // getBookingChangedMessage takes no store and reads the bound one, so each case binds a fresh
  // store before dispatching.
  const store = createStore();
  bindStore(store);
  const pnr = details.reference;
  store.dispatch(addManualBooking({ pnr, lastName: 'Whitcombe', details }));
  // Its new tickets can still be missing.
  store.dispatch(bookingChanged({ pnr }));
  expect(getBookingChangedMessage('CANCELLATION_SUCCESS', pnr)).toBe(`Your booking has ${end}`);
});
