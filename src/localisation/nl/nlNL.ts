/*
 * Derives the texts for the Netherlands from the Belgian Dutch table, so only wording that differs
 * is kept here. One group of differences is computed by rewriting market paths in the Belgian
 * texts; the others are written out. joinTexts combines them with the base, and a text without a
 * difference here needs editing only in the Belgian source.
 */
import { PARTNER_SITES, SERVICE_NUMBERS } from '@/config/sites';

import { nlBE } from '.';
import { joinTexts } from '../joinTexts';
import { MarketCode } from '../markets';
import type { Differences, Table } from '../texts';
import { BOOKING_REFERENCE } from './shared';
import { CHANGE_PASSWORD_ERRORS } from './signIn';

/** Texts that link to the market's own pages. */
const MARKET_PAGES = [
  'registerScreen.link.marketingPrivacyPolicy',
  'bookingMagnetScreen.groupBooking.url',
  'eVoucherScreen.footer',
  'passengerSelector.youth.info',
  'passengerSelector.maxPassengers',
  'passengerInformationSelectDetails.api.accordion.link.url',
  'advancePassengerInformationForm.travelDocumentType.linkUrl',
] as const;

/**
 * The slashes on both sides make sure that only a whole path segment matches, not the same letters
 * inside a word. Each occurrence is replaced, and text without the segment comes back unchanged.
 */
const moveToNetherlands = (text: string) =>
  text.replaceAll(`/${MarketCode.BE_NL}/`, `/${MarketCode.NL_NL}/`);

/**
 * Reads nlBE while the module loads, so that table must be complete by then. Every listed key must
 * hold a plain string, since an object of plural forms or errors has no replaceAll.
 */
const marketPages: Differences = Object.fromEntries(
  MARKET_PAGES.map(key => [key, moveToNetherlands(nlBE[key])]),
);

/** In the Netherlands a train "rijdt niet", where Belgians say "afgeschaft". */
const cancelledTrains: Differences = {
  'cancelledJourney.label.cancelledTrain': 'Je trein rijdt niet',
  'cancelledJourney.label.cancelledMessage':
    'Het spijt ons dat je trein niet rijdt. Je kunt je reis omboeken.',
  'cancelledJourney.label.cancelledMessageFree':
    'Het spijt ons dat je trein niet rijdt. Je kunt je reis gratis omboeken.',
  'dashboard.label.cancelled': 'Rijdt niet',
  'dashboard.label.cancelledTrain': 'Rijdt niet',
  'widgets.disruptions.trainCancelled': 'Je trein rijdt niet',
};

/** A Dutch journey has a "verstoring", a Belgian one "hinder". */
const disruptions: Differences = {
  'advancePassengerInformationForm.detailsExplainer.title':
    'Met deze gegevens mailen we je ticket en waarschuwen we je bij wijzigingen, vertraging en verstoringen.',
  'dashboard.label.routeAlertTrain': 'Verstoring op je reis',
  'notifications.toggle.journeyAlerts.subtitle':
    'Updates over je trein, verstoringen onderweg en handige informatie over je reis.',
  'widgets.disruptions.options.text':
    'Het spijt ons dat je reis van %{origin} naar %{destination} verstoord is.',
  'widgets.disruptions.travelAlert': 'Verstoring op je reis',
};

export const nlNL: Table = joinTexts(nlBE, marketPages, cancelledTrains, disruptions, {
  'changePasswordScreen.errors': {
    ...CHANGE_PASSWORD_ERRORS,
    password: { invalid: 'Dit wachtwoord is ongeldig.', ...CHANGE_PASSWORD_ERRORS.password },
  },
  'common.placeholder.pnr': BOOKING_REFERENCE,
  'freeRailBrusselsInfoScreen.label.howToUse':
    'Toon je Corvanta-ticket, op papier of op je telefoon, aan de conducteur.',
  'insurance.feedback.number': SERVICE_NUMBERS.netherlands,
  // This market doesn't have the offer that the page belongs to.
  'partnerOffers.amex.url': '',
  'partnerOffers.hertz.url': `${PARTNER_SITES.hertz}/p/partners/corvanta`,
  'registerScreen.CTA.submit': 'Account maken',
  'widget.specialOffer.title': 'Parijs voor €\u00a032, enkele reis*',
});
