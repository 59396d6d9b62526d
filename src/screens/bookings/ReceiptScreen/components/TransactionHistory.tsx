/*
 * Lists the payments of a booking and, below them, its total. The wording and rounding come from
 * describeTransaction and formatMoney; the components here decide what is drawn and where the
 * lines go.
 */
import { View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { Booking } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { styles as S } from '../ReceiptScreen.styles';
import { describeTransaction, formatMoney } from '../rules/transaction';

export function TransactionHistory({ booking }: { booking: Booking }) {
  // Only null leaves the total out; a total of 0 is still shown.
  const { totalPriceWithCurrency: total, currency } = booking;
  return (
    <View>
      <LegacyCorvantaText accessibilityRole="header" style={[S.medium, S.heading]}>
        {i18n.t('receipt.label.payment')}
      </LegacyCorvantaText>
      <Transactions booking={booking} />
      {total !== null && (
        <LegacyCorvantaText style={[S.large, S.total]}>
          {i18n.t('receipt.label.total')}
          <LegacyCorvantaText style={[S.large, S.medium, S.figures]}>
            {` ${formatMoney(total, currency)}`}
          </LegacyCorvantaText>
        </LegacyCorvantaText>
      )}
    </View>
  );
}

function Transactions({ booking }: { booking: Booking }) {
  const payments = booking.payments ?? [];
  // An empty list would still draw its bottom border, a line with nothing above it.
  if (payments.length === 0) return null;
  return (
    <View style={S.transactions}>
      {payments.map((payment, index) => {
        // Undefined for the method "refund", which still gets its separator, so the receipt shows
        // a line without text.
        const transaction = describeTransaction(payment);
        // The position can serve as key, since the rows keep no state of their own.
        if (!transaction) return <View key={index} style={S.separator} />;
        const { date, label, amount } = transaction;
        return (
          <View key={index} style={[S.separator, S.transaction]}>
            {date && <LegacyCorvantaText style={S.medium}>{date}</LegacyCorvantaText>}
            <View style={S.row}>
              <LegacyCorvantaText style={S.label}>{label}</LegacyCorvantaText>
              <LegacyCorvantaText style={[S.medium, S.figures]}>{amount}</LegacyCorvantaText>
            </View>
          </View>
        );
      })}
    </View>
  );
}
