import type { BookingPayment } from '@/data/bookings/state';

/** Paid by card, unless the wish says otherwise. */
export const aPayment = (wish: Partial<BookingPayment>): BookingPayment => ({
  currency: 'GBP',
  amount: 0,
  transactionTimestamp: null,
  method: 'CC',
  paymentStatus: 'S',
  reference: 'payment_1',
  externalReference: wish.method && wish.method !== 'CC' ? null : '000000004242',
  provider: 'ADYEN',
  ...wish,
});
