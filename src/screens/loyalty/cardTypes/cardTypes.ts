/*
 * Describes the look of each loyalty card, front and back, as constant data. Each tier's object
 * joins images, colours and an animation with the offers that getDiscounts fetches for its number.
 * All of them are gathered in cardTypes, whose keys define the CardType names. Raw tier codes go
 * through getCardDesign, which always ends at an existing key, whereas isCardType only tells
 * whether a name is one. The objects are built once, when the module loads, and are shared by
 * everyone who reads them.
 */
import type { ImageSourcePropType, TextStyle, ViewStyle } from 'react-native';

import chevronUpBlue from '@/assets/chevronUpBlue.png';
import chevronUpWhite from '@/assets/chevronUpWhite.png';
import altura from '@/assets/clubCorvanta/altura.png';
import alturaBack from '@/assets/clubCorvanta/alturaBack.png';
import alturaBg from '@/assets/clubCorvanta/alturaBg.jpg';
import alturaBgBack from '@/assets/clubCorvanta/alturaBgBack.png';
import ambrelle from '@/assets/clubCorvanta/ambrelle.png';
import ambrelleBack from '@/assets/clubCorvanta/ambrelleBack.png';
import ambrelleBg from '@/assets/clubCorvanta/ambrelleBg.jpg';
import ambrelleBgBack from '@/assets/clubCorvanta/ambrelleBgBack.png';
import { cardAnimations } from '@/assets/clubCorvanta/cardAnimations';
import clubCorvanta from '@/assets/clubCorvanta/clubCorvanta.png';
import clubCorvantaBg from '@/assets/clubCorvanta/clubCorvantaBg.jpg';
import dorance from '@/assets/clubCorvanta/dorance.png';
import doranceBack from '@/assets/clubCorvanta/doranceBack.png';
import doranceBg from '@/assets/clubCorvanta/doranceBg.jpg';
import doranceBgBack from '@/assets/clubCorvanta/doranceBgBack.png';
import velline from '@/assets/clubCorvanta/velline.png';
import vellineBack from '@/assets/clubCorvanta/vellineBack.png';
import vellineBg from '@/assets/clubCorvanta/vellineBg.jpg';
import vellineBgBack from '@/assets/clubCorvanta/vellineBgBack.png';
import cross from '@/assets/cross.png';
import crossBlue from '@/assets/crossBlue.png';
import { CARD_COLOUR_VELLINE, COLOUR_TERTIARY } from '@/components/legacy/theme';
import type { TranslationKey } from '@/localisation';
import type { AnimationDocument } from '@/platform/animation/contract';

import { getCardBenefitsAndDiscountsData } from './cardDiscounts';
import type { CardDiscount, TierNumber } from './cardDiscounts';

const WHITE = '#FFFFFF';
const BLACK = '#000000';

/**
 * The fields that every card has, including the Preloader card. Readonly covers the top level
 * only, so nested styles could still be changed by mistake, and with them the shared card.
 */
export type CardFront = Readonly<{
  cardBackground: ImageSourcePropType;
  cardTypeImg: ImageSourcePropType;
  /**
   * The colour of the status bar's text, not of its background: the cards with white navigation
   * buttons use 'light', and those with black ones 'dark'.
   */
  statusBarTextColorScheme: 'light' | 'dark';
  navBarButtonColor: string;
  /** The colour of the texts, and of the button's border. */
  colourScheme: string;
  /** What the tier draws differently. */
  styles?: {
    nameWrapBorder?: ViewStyle;
    nameText?: TextStyle;
    membershipNoText?: TextStyle;
    validityText?: TextStyle;
  };
  /**
   * A ready-coloured image, so it has to be changed together with colourScheme: the white chevron
   * goes with the white scheme.
   */
  discountsChevron: ImageSourcePropType;
  /**
   * Tier 1 and the Preloader card use the same animation.
   */
  animationSrc: AnimationDocument;
}>;

/**
 * One titled group of offers. The titles are translation keys, not finished texts.
 */
type DiscountSection = {
  key: string;
  title: TranslationKey;
  subTitle: TranslationKey;
  data: CardDiscount[];
};

/**
 * The fields that only tier cards have. getBackFields recognises a back by cardBackgroundBack and
 * copies the fields by name, so a field added here must be added there too.
 */
export type CardBack = Readonly<{
  cardBackgroundBack: ImageSourcePropType;
  cardTypeImgBack: ImageSourcePropType;
  /**
   * An image with its own colour: the blue cross goes with the back of tier 3, the plain one with
   * the white colour scheme of the other backs.
   */
  crossBack: ImageSourcePropType;
  colourSchemeBack: string;
  /**
   * True for tiers 3 and 4, false for 1 and 2. The offers are filled in either way.
   */
  showBenefits: boolean;
  cardBenefitsAndDiscounts: DiscountSection[];
}>;

/**
 * Wraps the tier's offers in a list with a single section. It runs while the module loads, so the
 * offers are fixed from then on.
 */
const getDiscounts = (tier: TierNumber): DiscountSection[] => [
  {
    key: 'discounts',
    title: 'clubcard.title.discounts',
    subTitle: 'clubcard.subtitle.discounts',
    data: getCardBenefitsAndDiscountsData(tier),
  },
];

/** The card of somebody without a tier. It has no back. */
const preloader: CardFront = {
  cardBackground: clubCorvantaBg,
  cardTypeImg: clubCorvanta,
  statusBarTextColorScheme: 'light',
  navBarButtonColor: WHITE,
  colourScheme: COLOUR_TERTIARY,
  discountsChevron: chevronUpBlue,
  animationSrc: cardAnimations.ambrelle,
};

/**
 * Both halves are required, so the compiler reports a tier card that lacks any field of its back.
 */
type TierCard = CardFront & CardBack;

/**
 * Front and back differ in colour: the texts on the front use COLOUR_TERTIARY, those on the back
 * are white.
 */
const tier1: TierCard = {
  cardBackground: ambrelleBg,
  cardTypeImg: ambrelle,
  statusBarTextColorScheme: 'dark',
  navBarButtonColor: BLACK,
  colourScheme: COLOUR_TERTIARY,
  styles: { nameWrapBorder: { backgroundColor: BLACK } },
  discountsChevron: chevronUpBlue,
  animationSrc: cardAnimations.ambrelle,
  cardBackgroundBack: ambrelleBgBack,
  cardTypeImgBack: ambrelleBack,
  crossBack: cross,
  colourSchemeBack: WHITE,
  showBenefits: false,
  cardBenefitsAndDiscounts: getDiscounts(1),
};

const tier2: TierCard = {
  cardBackground: doranceBg,
  cardTypeImg: dorance,
  statusBarTextColorScheme: 'light',
  navBarButtonColor: WHITE,
  colourScheme: WHITE,
  styles: { nameWrapBorder: { backgroundColor: WHITE } },
  discountsChevron: chevronUpWhite,
  animationSrc: cardAnimations.dorance,
  cardBackgroundBack: doranceBgBack,
  cardTypeImgBack: doranceBack,
  crossBack: cross,
  colourSchemeBack: WHITE,
  showBenefits: false,
  cardBenefitsAndDiscounts: getDiscounts(2),
};

/**
 * The one tier that recolours the name, the number and the validity text as well as the border.
 * CARD_COLOUR_VELLINE is used on both sides of the card.
 */
const tier3: TierCard = {
  cardBackground: vellineBg,
  cardTypeImg: velline,
  statusBarTextColorScheme: 'dark',
  navBarButtonColor: BLACK,
  colourScheme: CARD_COLOUR_VELLINE,
  styles: {
    nameWrapBorder: { backgroundColor: CARD_COLOUR_VELLINE },
    nameText: { color: CARD_COLOUR_VELLINE },
    membershipNoText: { color: CARD_COLOUR_VELLINE },
    validityText: { color: CARD_COLOUR_VELLINE },
  },
  discountsChevron: chevronUpBlue,
  animationSrc: cardAnimations.velline,
  cardBackgroundBack: vellineBgBack,
  cardTypeImgBack: vellineBack,
  crossBack: crossBlue,
  colourSchemeBack: CARD_COLOUR_VELLINE,
  showBenefits: true,
  cardBenefitsAndDiscounts: getDiscounts(3),
};

/**
 * Also serves members of 'Tier5', by way of getCardDesign, so a change here alters the card of
 * both tiers.
 */
const tier4: TierCard = {
  cardBackground: alturaBg,
  cardTypeImg: altura,
  statusBarTextColorScheme: 'light',
  navBarButtonColor: WHITE,
  colourScheme: WHITE,
  styles: { nameWrapBorder: { backgroundColor: WHITE } },
  discountsChevron: chevronUpWhite,
  animationSrc: cardAnimations.altura,
  cardBackgroundBack: alturaBgBack,
  cardTypeImgBack: alturaBack,
  crossBack: cross,
  colourSchemeBack: WHITE,
  showBenefits: true,
  cardBenefitsAndDiscounts: getDiscounts(4),
};

/** The whole look of the older card, front and back. */
export const cardTypes = {
  Preloader: preloader,
  Tier1: tier1,
  Tier2: tier2,
  Tier3: tier3,
  Tier4: tier4,
} as const;

/**
 * Derived from the keys above, so a new design extends the type without further edits.
 */
export type CardType = keyof typeof cardTypes;

/**
 * Only own keys count. With the in operator, inherited names such as 'toString' would pass, and
 * the lookup would return a function instead of a card.
 */
export const isCardType = (name: string): name is CardType => Object.hasOwn(cardTypes, name);

/** The top tier has no design of its own. */
export function getCardDesign(tierCode: string | null | undefined): CardType {
  // Has to come before the general check, which would send 'Tier5' to the Preloader card for want
  // of a key.
  if (tierCode === 'Tier5') return 'Tier4';
  // Null, an empty code and unknown codes such as 'Tier9' all end at 'Preloader', so the result
  // can be used as a key of cardTypes without a further check.
  return tierCode && isCardType(tierCode) ? tierCode : 'Preloader';
}
