/*
 * Holds the texts printed on the card, kept apart so that the card and the popup shown during a
 * hold print the same ones. Colours come from the card's design, whose own styles are applied last
 * and so override the defaults.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy';
import { i18n } from '@/localisation';
import type { CardFront } from '@/screens/loyalty/cardTypes';

/** What is printed on the card. */
export type CardOwner = {
  userName: string;
  membershipNo: string;
  /** The last day of the membership, followed by midnight in UTC. */
  validity?: string | null;
};

type CardTextsProps = CardOwner & { card: CardFront };

/**
 * A name may take two lines and is cut off after that. The two short views above and below are
 * decorative bars, visible only if the design gives them a colour.
 */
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

/** Without the time: it is midnight in London, when America still has the day before. */
const showLastDay = (validity: string) => dayjs(validity.split('T')[0]).format('ddd D MMM YYYY');

/**
 * Without a date, trimEnd removes the space left after the label. With one, only the part before
 * the "T" is read, which dayjs takes as a local day, so no time zone can shift it.
 */
export const Validity = ({ card, validity }: CardTextsProps) => (
  <LegacyCorvantaText center style={[{ color: card.colourScheme }, card.styles?.validityText]}>
    {`${i18n.t('clubcard.text.validuntil')} ${validity ? showLastDay(validity) : ''}`.trimEnd()}
  </LegacyCorvantaText>
);

const styles = StyleSheet.create({
  nameWrapBorder: { width: 52, height: 4 },
  nameText: { fontSize: 28, paddingTop: 10, paddingHorizontal: 10 },
  membershipNoText: { fontSize: 22, paddingBottom: 16 },
});
