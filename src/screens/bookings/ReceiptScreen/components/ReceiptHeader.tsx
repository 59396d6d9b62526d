/*
 * Draws the top row of the receipt card: a label that may shrink on the left, and the booking
 * reference at its full width on the right.
 */
import { View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { i18n } from '@/localisation';

import { styles as S } from '../ReceiptScreen.styles';

export const ReceiptHeader = ({ pnr }: { pnr: string }) => (
  <View style={S.header}>
    <LegacyCorvantaText style={S.label}>
      {i18n.t('receipt.label.bookingReference')}
    </LegacyCorvantaText>
    <LegacyCorvantaText style={S.medium}>{pnr}</LegacyCorvantaText>
  </View>
);
