import dayjs from 'dayjs';

import type { BookingPayment } from '@/data/bookings/state';
import { PaymentMethodEnum } from '@/data/schema/gateway.generated';
import { getCurrencySymbol, i18n } from '@/localisation';

/** "-£12.50": the minus comes before the symbol. */
export function formatMoney(amount: number, currency: string | null): string {
  const figure = `${getCurrencySymbol(currency ?? '')}${Math.abs(amount).toFixed(2)}`;
  return Number(amount.toFixed(2)) < 0 ? `-${figure}` : figure;
}

/** Undefined for a date that is missing or can't be read. */
export function formatDay(date: string | null | undefined): string | undefined {
  const day = dayjs(date ?? Number.NaN);
  return day.isValid() ? day.format('DD MMM YYYY') : undefined;
}

type Transaction = { date?: string; label?: string; amount: string };

/** How a payment was made, or where the money went back to. */
function getLabel({ method, externalReference }: BookingPayment, isRefund: boolean) {
  if (isRefund) {
    const isCard = method === PaymentMethodEnum.CC;
    return i18n.t(isCard ? 'receipt.label.cardRefund' : 'receipt.label.refund');
  }
  if (method === PaymentMethodEnum.VOUCHER) return i18n.t('receipt.label.voucher', { count: 1 });
  if (externalReference) {
    return `${i18n.t('receipt.label.cardEnding')} ...${externalReference.slice(-4)}`;
  }
  return method ?? undefined;
}

/** Undefined for the method "refund": the receipt leaves its block empty. */
export function describeTransaction(payment: BookingPayment): Transaction | undefined {
  if (payment.method === PaymentMethodEnum.REFUND) return undefined;
  const amount = Number((payment.amount ?? 0).toFixed(2));
  return {
    date: formatDay(payment.transactionTimestamp),
    label: getLabel(payment, amount < 0),
    amount: formatMoney(amount, payment.currency),
  };
}
