/*
 * Creates saved payment cards for a holder, with expiry dates counted from the current month so
 * that each card keeps its state whenever the samples are built.
 */
import type { SavedCard } from '@/data/customer/state';

/**
 * The number also forms the alias and both references, so no two cards of a customer should share
 * it.
 */
type CardOnFile = {
  variant: string;
  /** The last digits. */
  number: string;
  /** Counted from this month. Negative for a card that has expired. */
  expiresInMonths: number;
  /**
   * Replaces single fields of the default address, and an explicit null clears one.
   */
  billingAddress?: Partial<SavedCard['billingAddress']>;
};

function aCard(holderName: string, card: CardOnFile): SavedCard {
  const { variant, number, expiresInMonths, billingAddress } = card;
  const now = new Date();
  // Date carries months over the year's end: in January, -1 gives December of the year before. The
  // day defaults to the first, so short months cause no shift.
  const expiry = new Date(now.getFullYear(), now.getMonth() + expiresInMonths);
  // getMonth counts from 0, hence the + 1 for expiryMonth, which has no leading zero.
  return {
    additionalData: { cardBin: '400000' },
    alias: `H${number}0042`,
    aliasType: 'Default',
    billingAddress: {
      houseNumberOrName: '12 Harbour Row',
      street: null,
      city: 'London',
      stateOrProvince: null,
      postalCode: 'ZZ1 4AB',
      country: 'GB',
      ...billingAddress,
    },
    card: {
      number,
      holderName,
      expiryMonth: String(expiry.getMonth() + 1),
      expiryYear: String(expiry.getFullYear()),
    },
    contractTypes: ['ONECLICK'],
    creationDate: `${now.getFullYear() - 1}-02-11T09:30:00Z`,
    firstPspReference: `88${number}`,
    name: null,
    paymentMethodVariant: variant,
    recurringDetailReference: `card-${number}`,
    variant,
  };
}

/** Valid, in its last month, expired, of a brand without an icon, and of an unknown brand. */
export const cardsInEachState = (holderName: string): SavedCard[] => [
  aCard(holderName, {
    variant: 'visa',
    number: '1234',
    expiresInMonths: 26,
    billingAddress: { street: 'Old Quay', stateOrProvince: 'Greater London' },
  }),
  aCard(holderName, { variant: 'mc', number: '5511', expiresInMonths: 0 }),
  aCard(holderName, { variant: 'amex', number: '0005', expiresInMonths: -1 }),
  aCard(holderName, {
    variant: 'bcmc',
    number: '7706',
    expiresInMonths: 14,
    billingAddress: { houseNumberOrName: null, postalCode: null, country: 'BE' },
  }),
  aCard(holderName, { variant: 'northcard', number: '8190', expiresInMonths: 5 }),
];
