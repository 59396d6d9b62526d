import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy';
import { i18n } from '@/localisation';
import type { CardFront } from '@/screens/loyalty/cardTypes';

/** What is printed on the card. */
export type CardOwner = {
  userName: string;
  membershipNo: string;
  /** The date and time at which the membership ends. */
  validity?: string | null;
};

type CardTextsProps = CardOwner & { card: CardFront };

export const NameAndNumber = ({ card, userName, membershipNo }: CardTextsProps) => (
  <>
    <View style={[styles.nameWrapBorder, card.styles?.nameWrapBorder]} />
    <LegacyCorvantaText
      fontType="medium"
      center
      numberOfLines={2}
      style={[styles.nameText, { color: card.colourScheme }, card.styles?.nameText]}
    >
      {userName}
    </LegacyCorvantaText>
    <LegacyCorvantaText
      center
      style={[styles.membershipNoText, { color: card.colourScheme }, card.styles?.membershipNoText]}
    >
      {membershipNo}
    </LegacyCorvantaText>
    <View style={[styles.nameWrapBorder, card.styles?.nameWrapBorder]} />
  </>
);

export const Validity = ({ card, validity }: CardTextsProps) => (
  <LegacyCorvantaText center style={[{ color: card.colourScheme }, card.styles?.validityText]}>
    {`${i18n.t('clubcard.text.validuntil')} ${validity ? dayjs(validity).format('ddd D MMM YYYY') : ''}`.trimEnd()}
  </LegacyCorvantaText>
);

const styles = StyleSheet.create({
  nameWrapBorder: { width: 52, height: 4 },
  nameText: { fontSize: 28, paddingTop: 10, paddingHorizontal: 10 },
  membershipNoText: { fontSize: 22, paddingBottom: 16 },
});
