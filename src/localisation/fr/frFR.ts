/*
 * Derives the table for France from the Belgian French one, so only the differences are written
 * here. Six page texts get their market code swapped, then a few literals cover wording and
 * partner links. frBE must be complete before this module runs, because its entries are read at
 * load.
 */
import { PARTNER_SITES } from '@/config/sites';

import { frBE } from '.';
import { joinTexts } from '../joinTexts';
import { MarketCode } from '../markets';
import type { Differences, Table } from '../texts';

/** Texts that link to the market's own pages. */
const MARKET_PAGES = [
  'bookingMagnetScreen.groupBooking.url',
  'eVoucherScreen.footer',
  'passengerSelector.youth.info',
  'passengerSelector.maxPassengers',
  'passengerInformationSelectDetails.api.accordion.link.url',
  'advancePassengerInformationForm.travelDocumentType.linkUrl',
] as const;

/**
 * The slashes on both sides limit the swap to a whole path segment; text without one comes back
 * unchanged.
 */
const moveToFrance = (text: string) =>
  text.replaceAll(`/${MarketCode.BE_FR}/`, `/${MarketCode.FR_FR}/`);

const marketPages: Differences = Object.fromEntries(
  MARKET_PAGES.map(key => [key, moveToFrance(frBE[key])]),
);

export const frFR: Table = joinTexts(frBE, marketPages, {
  'advancePassengerInformationForm.mobileNumber': 'Numéro de mobile (facultatif)',
  'freeRailBrusselsInfoScreen.label.howToUse':
    'Il vous suffit de présenter votre billet Corvanta, sur papier ou sur votre téléphone, au contrôleur.',
  'partnerOffers.amex.url': frBE['partnerOffers.amex.url'].replace('fr_BE', 'fr_FR'),
  'partnerOffers.hertz.url': `${PARTNER_SITES.hertz}/p/fr/partners/corvanta`,
  'viewSubscriptions.label.customerService':
    'Pour obtenir la copie d’une facture ou d’un avoir, appelez notre service client au ',
  'widgets.disruptions.options.header': 'Vous avez le choix :',
});
