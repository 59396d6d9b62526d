export { getLoyaltyCardConfig, getLoyaltyModalProps } from './cardBack';
export type { CardDiscount } from './cardDiscounts';
export { cardTypes, getCardDesign } from './cardTypes';
export type { CardBack, CardFront } from './cardTypes';
