/*
 * Holds the shop offers shown on the back of the loyalty cards and picks those of one tier. The
 * list is constant and shared by the tiers; getCardBenefitsAndDiscountsData filters it and numbers
 * the offers that carry terms. Texts are kept as translation keys, so the translating is left to
 * whoever displays them.
 */
import type { ImageSourcePropType } from 'react-native';

import eln from '@/assets/company_logos/eln.png';
import jigsaw from '@/assets/company_logos/jigsaw.png';
import kineya from '@/assets/company_logos/kineya.png';
import lePain from '@/assets/company_logos/lePain.png';
import lkbennett from '@/assets/company_logos/lkbennett.png';
import loccitaneenprovence from '@/assets/company_logos/loccitaneenprovence.png';
import primeburger from '@/assets/company_logos/primeburger.png';
import type { TranslationKey } from '@/localisation';

export type TierNumber = 1 | 2 | 3 | 4;

/** What members get in a shop at the station. */
export type CardDiscount = {
  icon: ImageSourcePropType;
  title: TranslationKey;
  subTitle?: TranslationKey;
  store: TranslationKey;
  /** In per cent. */
  discountAmount?: string;
  /** A short text for offers that aren't a percentage. */
  discountAmountAlt?: TranslationKey;
  /**
   * An offer is left out for a tier that isn't in this list.
   */
  tiers: readonly TierNumber[];
  /** A condition that the offer refers to by number. */
  terms?: TranslationKey;
  /**
   * Filled in by getCardBenefitsAndDiscountsData, because the number depends on the tier and can't
   * be fixed in the list.
   */
  termsReferenceNumber?: number;
};

/**
 * Spread into each offer below. The satisfies check compares the fields with CardDiscount without
 * widening the type, so the spread still supplies the required store and tiers.
 */
const atStPancras = {
  store: 'clubcard.store.stPancras',
  tiers: [1, 2, 3, 4],
} satisfies Partial<CardDiscount>;

/**
 * The order here is the order in which a tier's offers are returned.
 */
const cardDiscounts: readonly CardDiscount[] = [
  {
    ...atStPancras,
    icon: eln,
    title: 'clubcard.store.eln',
    subTitle: 'clubcard.text.eln',
    discountAmount: '20',
  },
  {
    ...atStPancras,
    icon: jigsaw,
    title: 'clubcard.store.jigsaw',
    subTitle: 'clubcard.text.jigsaw',
    discountAmount: '20',
  },
  {
    ...atStPancras,
    icon: kineya,
    title: 'clubcard.store.kineya',
    subTitle: 'clubcard.text.kineya',
    discountAmount: '10',
  },
  {
    ...atStPancras,
    icon: lePain,
    title: 'clubcard.store.lepain',
    subTitle: 'clubcard.text.diningIn',
    discountAmount: '10',
  },
  {
    ...atStPancras,
    icon: lkbennett,
    title: 'clubcard.store.lkBennett',
    subTitle: 'clubcard.text.lkBennett',
    discountAmount: '10',
  },
  {
    ...atStPancras,
    icon: loccitaneenprovence,
    title: 'clubcard.store.lOccitaneEnProvence',
    subTitle: 'clubcard.text.lOccitaneEnProvence',
    discountAmount: '10',
  },
  {
    ...atStPancras,
    icon: primeburger,
    title: 'clubcard.store.primeBurger',
    subTitle: 'clubcard.text.primeBurger',
    discountAmount: '20',
  },
];

/** The tier's offers. Those with terms are numbered, from 1 for each tier. */
export function getCardBenefitsAndDiscountsData(
  tier: TierNumber,
  discounts = cardDiscounts,
): CardDiscount[] {
  // Local to the call, so the count starts afresh for each tier.
  let termsReferenceNumber = 0;
  // Filtering comes first, so another tier's offers use up no numbers. If a tier keeps four offers
  // and the second and fourth have terms, those get 1 and 2. A numbered offer is a copy, because
  // the objects are shared between tiers and a number written into them would leak into the next
  // tier's result.
  return discounts
    .filter(({ tiers }) => tiers.includes(tier))
    .map(discount =>
      discount.terms
        ? { ...discount, termsReferenceNumber: (termsReferenceNumber += 1) }
        : discount,
    );
}
