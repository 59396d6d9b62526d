/*
 * Turns the payment service's brand codes into a display name and an icon, and builds the short
 * text for a card. Both exported functions go through the same table, so name and icon can't
 * disagree.
 */
import type { IconName } from '@/components/shared/Icon';

type CardBrand = { name: string; icon: IconName };

/**
 * `satisfies` checks each entry while `as const` keeps the exact keys, which `isKnown` narrows to.
 * The `card` entry must stay, as it is the fallback for null, empty and unknown codes.
 */
const cardConstantMap = {
  card: { name: 'Credit Card', icon: 'creditCard' },
  mc: { name: 'Mastercard', icon: 'mastercard' },
  visa: { name: 'Visa', icon: 'visa' },
  maestro: { name: 'Maestro', icon: 'maestro' },
  amex: { name: 'American Express', icon: 'amex' },
  paypal: { name: 'PayPal', icon: 'paypal' },
  bcmc: { name: 'Bancontact', icon: 'creditCard' },
  ideal: { name: 'iDeal', icon: 'creditCard' },
  applepay: { name: 'Applepay', icon: 'creditCard' },
  amex_applepay: { name: 'American Express ApplePay', icon: 'amex' },
  discover_applepay: { name: 'Discover ApplePay', icon: 'creditCard' },
  maestro_applepay: { name: 'Maestro ApplePay', icon: 'maestro' },
  mc_applepay: { name: 'Mastercard ApplePay', icon: 'mastercard' },
  visa_applepay: { name: 'Visa ApplePay', icon: 'visa' },
  electron_applepay: { name: 'Electron ApplePay', icon: 'creditCard' },
  interac_applepay: { name: 'Interac ApplePay', icon: 'creditCard' },
  jcb_applepay: { name: 'JCB ApplePay', icon: 'creditCard' },
  directEbanking: { name: 'Sofort', icon: 'creditCard' },
  cartebancaire: { name: 'CarteBancaire', icon: 'creditCard' },
} as const satisfies Record<string, CardBrand>;

/**
 * Looks at own keys only, so a code like `toString` isn't mistaken for a brand. Case matters:
 * `visa` is found, `VISA` isn't.
 */
const isKnown = (code: string): code is keyof typeof cardConstantMap =>
  Object.hasOwn(cardConstantMap, code);

/** By the payment service's code. An unknown brand is simply a credit card. */
export const getCardBrand = (code: string | null): CardBrand =>
  cardConstantMap[code && isKnown(code) ? code : 'card'];

type CardOnFile = { variant: string | null; number: string | null | undefined };

/**
 * Variant `visa` with number `1234` gives `Visa **** 1234`; a missing number leaves nothing after
 * the stars.
 */
export const getCardText = ({ variant, number }: CardOnFile): string =>
  `${getCardBrand(variant).name} **** ${number ?? ''}`;
