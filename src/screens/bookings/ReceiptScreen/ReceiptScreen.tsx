/*
 * Draws the receipt of one booking as a scrolling card. The screen gets the booking's reference,
 * selects the booking from the store and hands its details to the parts for the journey and the
 * payments, so a change in the store redraws them.
 */
import { ScrollView, View } from 'react-native';

import { RECEIPT_SCREEN, useTrackScreenView } from '@/analytics';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { i18n } from '@/localisation';
import { useCloseOnRemoval } from '@/screens/bookings/hooks';

import { ReceiptFooter } from './components/ReceiptFooter';
import { ReceiptHeader } from './components/ReceiptHeader';
import { ReceiptJourneyInformation } from './components/ReceiptJourneyInformation';
import { TransactionHistory } from './components/TransactionHistory';
import { styles as S } from './ReceiptScreen.styles';

/** Shows the stored booking, so that it also opens without a network. */
export const ReceiptScreen: ScreenComponent<'ReceiptScreen'> = ({ pnr }) => {
  useTrackScreenView(RECEIPT_SCREEN);
  const booking = useAppSelector(state => getBookingByPNR(state, pnr));
  useCloseOnRemoval(booking);
  const details = booking?.details;
  // Stands below the hooks, since React needs the same hooks in the same order on each render.
  if (!details) return null;

  return (
    <ScrollView style={S.page} contentContainerStyle={S.content}>
      <View style={S.card}>
        <ReceiptHeader pnr={pnr} />
        <View style={S.body}>
          <ReceiptJourneyInformation booking={details} />
          <TransactionHistory booking={details} />
        </View>
        <ReceiptFooter />
      </View>
    </ScrollView>
  );
};

// A function, so that the title is translated when the options are asked for, not when the module
// loads.
ReceiptScreen.options = () => ({
  topBar: { title: { text: i18n.t('receipt.label.yourReceipt') } },
});
