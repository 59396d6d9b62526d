/*
 * Turns the payments of a booking into the words, status and dates that the reports use. The
 * methods become one text, a single unsettled payment makes the whole booking pending, and the
 * transaction date is taken from the first payment alone. A booking without payments is treated
 * like one with an empty list.
 */
import type { Booking, BookingPayment } from '@/data/bookings/state';
import { PaymentMethodEnum } from '@/data/schema/gateway.generated';

import { formatDate } from './dates';

type Payments = Booking['payments'];

/** The names used in reports. Other methods are sent unchanged. */
const paymentWords: ReadonlyMap<string, string> = new Map([
  [PaymentMethodEnum.CASH, 'Cash'],
  [PaymentMethodEnum.CC, 'Card'],
  [PaymentMethodEnum.APPLEPAY, 'ApplePay'],
  [PaymentMethodEnum.GOOGLEPAY, 'GooglePay'],
  [PaymentMethodEnum.IDEAL, 'iDEAL'],
  [PaymentMethodEnum.PAYPAL, 'PayPal'],
  [PaymentMethodEnum.SOFORT, 'Sofort'],
  ['Bank transfer', 'BACS'],
  [PaymentMethodEnum.BLUE_VOUCHER, 'Voucher'],
  [PaymentMethodEnum.PAPER_VOUCHER, 'Voucher'],
  [PaymentMethodEnum.EVOUCHER, 'Voucher'],
  [PaymentMethodEnum.VOUCHER, 'Voucher'],
]);

/**
 * A payment without a method gives an empty text, so it keeps its place in the joined list: a card
 * followed by such a payment becomes "Card|".
 */
const getPaymentWord = ({ method }: BookingPayment) =>
  method ? (paymentWords.get(method) ?? method) : '';

const getFormattedPaymentMethods = (payments: Payments) =>
  (payments ?? []).map(getPaymentWord).join('|');

/** An iDEAL payment is confirmed later by the bank, whatever its status says. */
const isPendingPayment = (payments: Payments) =>
  (payments ?? []).some(
    ({ method, paymentStatus }) =>
      method?.toLowerCase() === 'ideal' || paymentStatus?.toLowerCase() !== 's',
  );

export const getPointsOrRegular = ({ isLoyalty }: Booking) =>
  isLoyalty ? 'points booking' : 'regular booking';

/** The date of the first payment, as "YYYYMMDD". */
export function getTransactionDate({ payments }: Booking): string | undefined {
  // Later payments aren't tried if the first one has no timestamp.
  const paidAt = payments?.[0]?.transactionTimestamp;
  return paidAt ? formatDate(paidAt) : undefined;
}

/**
 * With no payments at all, none is pending, so the status is "confirmed" and the list of methods
 * is empty.
 */
export function getPaymentInfo(booking: Booking) {
  const { payments, currency } = booking;
  // Paying with points is reported as "true" even if the amount is missing or zero. The value is
  // null then.
  const points = payments?.find(({ method }) => method === PaymentMethodEnum.LOYALTY_POINTS);

  return {
    paymentDetails: getFormattedPaymentMethods(payments),
    payment_status: isPendingPayment(payments) ? 'pending' : 'confirmed',
    loyalty_points_discount_usage: String(points !== undefined),
    loyalty_points_discount_value: points?.amount || null,
    currency: currency ?? '',
    pointsOrRegular: getPointsOrRegular(booking),
  };
}
