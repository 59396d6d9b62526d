/*
 * Sums up the vouchers of a booking for reports, with discounts apart from prepaid vouchers. Each
 * group gets its code endings, joined by "|", and its total.
 */
import type { Booking } from '@/data/bookings/state';
import { VoucherClass } from '@/data/schema/gateway.generated';

type Vouchers = NonNullable<Booking['vouchers']>;

/** Enough to tell vouchers apart, but not enough to use them. */
const getCodeEndings = (vouchers: Vouchers) =>
  vouchers.map(({ code }) => code?.slice(-4) ?? '').join('|');

/** Rounded to cents, since sums of decimals aren't exact. */
const sumValues = (vouchers: Vouchers) =>
  Math.round(vouchers.reduce((sum, { value }) => sum + (value ?? 0), 0) * 100) / 100;

export function getVoucherInfo({ vouchers }: Booking) {
  const used = vouchers ?? [];
  const discounts = used.filter(voucher => voucher.class === VoucherClass.DISCOUNT);
  // A voucher without a class lands here, so each voucher is in exactly one group.
  const prepaid = used.filter(voucher => voucher.class !== VoucherClass.DISCOUNT);

  // An empty group has an undefined code but a null value, never a total of 0.
  return {
    voucher_usage: used.length > 0 ? 'Yes' : 'No',
    voucher_code: prepaid.length > 0 ? getCodeEndings(prepaid) : undefined,
    voucher_value: prepaid.length > 0 ? sumValues(prepaid) : null,
    discount_code: discounts.length > 0 ? getCodeEndings(discounts) : undefined,
    discount_value: discounts.length > 0 ? sumValues(discounts) : null,
  };
}
