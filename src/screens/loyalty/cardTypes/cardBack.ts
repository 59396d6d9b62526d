/*
 * Prepares what is needed to open the back of a loyalty card in a modal. getLoyaltyCardConfig
 * turns a card type into a status bar style and the back's props, and getLoyaltyModalProps turns
 * that result into a screen for the navigator. A null from the first has to be handled before the
 * second is called.
 */
import { LoyaltyCardInfoScreen } from '@/core/navigation/names';
import type { Screen, ScreenOptions } from '@/core/navigation/navigator';

import { cardTypes, isCardType } from './cardTypes';
import type { CardBack, CardFront, CardType } from './cardTypes';

export type LoyaltyCardConfig = {
  navigatorStyle: ScreenOptions;
  passProps: Partial<CardBack> & { cardType: CardType };
};

/**
 * Looks for one field of the back to tell the two kinds of card apart. The Preloader card lacks it
 * and gives an empty object, so its config holds nothing but the card type.
 */
function getBackFields(card: CardFront | (CardFront & CardBack)): Partial<CardBack> {
  if (!('cardBackgroundBack' in card)) return {};
  const { cardBackgroundBack, cardBenefitsAndDiscounts, cardTypeImgBack } = card;
  const { colourSchemeBack, showBenefits, crossBack } = card;
  return {
    cardBackgroundBack,
    cardBenefitsAndDiscounts,
    cardTypeImgBack,
    colourSchemeBack,
    showBenefits,
    crossBack,
  };
}

/** What the back of the card needs. Null for a card type without a design. */
export function getLoyaltyCardConfig(
  cardType: string | null | undefined,
): LoyaltyCardConfig | null {
  // Tier codes aren't mapped here: 'Tier5' gives null, while getCardDesign would turn it into
  // 'Tier4'.
  if (!cardType || !isCardType(cardType)) return null;
  const card = cardTypes[cardType];
  return {
    navigatorStyle: { statusBar: { style: card.statusBarTextColorScheme } },
    passProps: { ...getBackFields(card), cardType },
  };
}

/**
 * The status bar style moves into the props as navOptions, next to the fields of the back.
 */
export const getLoyaltyModalProps = ({ navigatorStyle, passProps }: LoyaltyCardConfig): Screen => ({
  name: LoyaltyCardInfoScreen,
  passProps: { ...passProps, navOptions: { ...navigatorStyle } },
});
