/*
 * Tests the receipt in two ways: describeTransaction directly, with single payments, and the whole
 * screen, drawn from a store that holds one booking. The second way also covers how the parts of
 * the screen treat missing data.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import { addManualBooking } from '@/data/bookings/slice';
import type { Booking, BookingPayment } from '@/data/bookings/state';

import { ReceiptScreen } from '.';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aPayment } from '../../../../simulator/samples/aPayment';
import { sampleBookings } from '../../../../simulator/samples/bookings';
import { describeTransaction } from './rules/transaction';

/**
 * Puts the booking into a fresh store before rendering, since the screen finds it there by its
 * reference. The locale is set first, because labels and city names depend on it.
 */
function draw(details: Booking) {
  const store = createStore();
  bindStore(store);
  store.dispatch(setLocale('uk-en'));
  store.dispatch(addManualBooking({ pnr: details.reference, lastName: 'Whitcombe', details }));
  render(
    <Provider store={store}>
      <ReceiptScreen componentId="receipt" pnr={details.reference} />
    </Provider>,
  );
}

// The amount is rounded before its sign is read: -0.001 becomes -0, which isn't below zero, so it
// is neither a refund nor shown with a minus. A voucher stays a voucher even with an external
// reference.
test.each<[Partial<BookingPayment>, string | undefined, string]>([
  [{ amount: 382.5, externalReference: '991111' }, 'Card ending ...1111', '£382.50'],
  [{ amount: -12.5 }, 'Card refund', '-£12.50'],
  [{ amount: -12.5, method: 'Paypal' }, 'Refund', '-£12.50'],
  [{ amount: 19.999, method: 'voucher', externalReference: '1' }, 'Voucher', '£20.00'],
  [{ amount: 0.1, method: 'Applepay', currency: 'EUR' }, 'Applepay', '€0.10'],
  [{ amount: -0.001, method: null, currency: null, externalReference: null }, undefined, '0.00'],
  [{ amount: null, method: 'iDeal', currency: 'CHF' as never }, 'iDeal', 'CHF0.00'],
])('the payment %j is labelled %s', (payment, label, amount) => {
  expect(describeTransaction(aPayment(payment))).toMatchObject({ label, amount });
});

test('a receipt names the journey, each payment and the total', () => {
  // Still the same day in New Zealand.
  const transactionTimestamp = '2023-07-10T10:43:45Z';
  draw({
    ...sampleBookings.return(),
    payments: [
      aPayment({ amount: 28, currency: 'EUR', transactionTimestamp }),
      aPayment({ amount: 99, method: 'refund' }),
    ],
  });
  for (const text of ['London', 'Paris', /^Going out:/, /^Coming back:/, /2 passengers/])
    expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByText('10 Jul 2023')).toBeTruthy();
  expect(screen.getByText('€28.00')).toBeTruthy();
  expect(screen.getByText(' £326.50')).toBeTruthy();
  // The payment of 99 has the method "refund", whose block stays empty.
  expect(screen.queryByText(/99/)).toBeNull();
});

test('what a booking lacks is left out', () => {
  // Each gap takes its own path: no legs, no passengers, no total, and a date that can't be read.
  // Only the missing amount is replaced, by zero.
  draw({
    ...aBooking(),
    outbound: null as never,
    passengers: null,
    totalPriceWithCurrency: null,
    payments: [aPayment({ transactionTimestamp: 'soon', amount: null })],
  });
  expect(screen.getByText('£0.00')).toBeTruthy();
  expect(screen.queryByText(/Invalid|NaN|null|undefined|passenger|Total/)).toBeNull();
});
