/*
 * Draws the foot of the receipt card: two centred, translated lines, the first in the medium font
 * and the second in small type.
 */
import { View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { i18n } from '@/localisation';

import { styles as S } from '../ReceiptScreen.styles';

export const ReceiptFooter = () => (
  <View style={S.footer}>
    <LegacyCorvantaText center style={S.medium}>
      {i18n.t('receipt.label.corvanta')}
    </LegacyCorvantaText>
    <LegacyCorvantaText center style={S.small}>
      {i18n.t('receipt.label.officeLocation')}
    </LegacyCorvantaText>
  </View>
);
