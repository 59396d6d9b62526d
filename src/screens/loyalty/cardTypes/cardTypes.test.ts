/*
 * Checks the way from a tier code to a card design, the config and modal props for the back of a
 * card, and the numbering of offers with terms. The real designs are used for the first two, while
 * the numbering runs on a list made up in the test.
 */
import crossBlue from '@/assets/crossBlue.png';

import { getLoyaltyCardConfig, getLoyaltyModalProps } from './cardBack';
import { getCardBenefitsAndDiscountsData } from './cardDiscounts';
import { cardTypes, getCardDesign } from './cardTypes';

// 'toString' stands for names that every object inherits: they must not pass as card types.
test.each([
  ['Tier2', 'Tier2'],
  ['Tier5', 'Tier4'],
  ['Tier9', 'Preloader'],
  ['toString', 'Preloader'],
  [undefined, 'Preloader'],
])('a member of %p gets the card of %p', (tierCode, design) => {
  expect(getCardDesign(tierCode)).toBe(design);
});

test('only cards with a design have a back, and only those of a tier have something on it', () => {
  // 'Tier5' is a tier code but has no entry of its own among the designs, so it is refused here.
  for (const cardType of ['', null, 'Tier5']) expect(getLoyaltyCardConfig(cardType)).toBeNull();
  // The strict comparison also fails on keys that are present but undefined, so the back's fields
  // must be absent altogether.
  expect(getLoyaltyCardConfig('Preloader')).toStrictEqual({
    navigatorStyle: { statusBar: { style: 'light' } },
    passProps: { cardType: 'Preloader' },
  });

  const velline = getLoyaltyCardConfig('Tier3');
  expect(velline).toMatchObject({
    navigatorStyle: { statusBar: { style: 'dark' } },
    passProps: { showBenefits: true, crossBack: crossBlue, colourSchemeBack: '#06183D' },
  });
  expect(velline && getLoyaltyModalProps(velline)).toEqual({
    name: 'LoyaltyCardInfoScreen',
    passProps: { ...velline?.passProps, navOptions: velline?.navigatorStyle },
  });
});

test('offers with terms are numbered within their tier', () => {
  const [offer] = cardTypes.Tier1.cardBenefitsAndDiscounts[0]?.data ?? [];
  if (!offer) throw new Error('The first tier has no offers');
  const withTerms = { ...offer, terms: 'clubcard.text.searcys.terms' } as const;
  // The first offer belongs to tier 4 alone. Tier 1 must skip it without losing a number, which
  // gives 1 and 2, while tier 4 counts it and reaches 3.
  const offers = [{ ...withTerms, tiers: [4] as const }, offer, withTerms, offer, withTerms];
  const getNumbers = (tier: 1 | 4) =>
    getCardBenefitsAndDiscountsData(tier, offers).map(row => row.termsReferenceNumber);
  expect(getNumbers(1)).toEqual([undefined, 1, undefined, 2]);
  expect(getNumbers(4)).toEqual([1, undefined, 2, undefined, 3]);
});
