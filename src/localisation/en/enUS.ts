/*
 * Builds the complete American table from `enGB`, the shared non-British wording, the rewritten
 * links, respelled texts and a few texts of its own. The respelled layer is computed from the
 * British texts at load, so later edits to those carry over.
 */
import { PARTNER_SITES, SERVICE_NUMBERS } from '@/config/sites';

import { enGB } from '.';
import { joinTexts } from '../joinTexts';
import { MarketCode } from '../markets';
import type { Differences, Table } from '../texts';
import { abroad, getMarketPages } from './abroad';

/** All other texts keep the British spelling. */
const AMERICAN_SPELLING = [
  'bookingScreen.placeholder.pnr',
  'cancelledJourney.label.cancelledMessage',
  'cancelledJourney.label.cancelledMessageFree',
  'cancelledJourney.label.cancelledTrain',
  'common.error.passengerSurname',
  'passengerAgeScreen.label.instruction',
  'passengerAgeScreen.label.subTitle',
  'passengerScreen.feedback.overNinePax',
  'passengerScreen.label.childrenUnderFour',
  'passengerScreen.title.screen',
  'success.label.changedOtherPassengers',
] as const;

/**
 * Leaving out the first letter covers both cases: "Travellers" becomes "Travelers" and "cancelled"
 * becomes "canceled". "Cancellation" stays as it is, since it doesn't contain "ancelled". Other
 * British spellings, such as "colour", pass through unchanged.
 */
const spellAmerican = (text: string) =>
  text.replaceAll('ravell', 'ravel').replaceAll('ancelled', 'anceled');

/**
 * Reads `enGB`, not `abroad`, so a listed key that also gets a text in `abroad` would still be
 * respelled from the British one.
 */
const american: Differences = Object.fromEntries(
  AMERICAN_SPELLING.map(key => [key, spellAmerican(enGB[key])]),
);

/**
 * Holds whole replacements; a text that needs only American spelling belongs in
 * `AMERICAN_SPELLING`.
 */
const differences: Differences = {
  'accountOptions.deleteYourAccount.information':
    'You’ll lose your account details, your history and all your unspent points for good, even if you open another account later. The bookings in your account will also disappear from the app, with the tickets for coming trips. To add them again, you’ll need the booking references.',
  'customsCheck.label.intro2': 'Your train leaves Lille for London at 21.36.',
  'insurance.feedback.number': SERVICE_NUMBERS.international,
  // Deliberately empty: a missing text would fall back to the link to the British pages.
  'partnerOffers.amex.url': '',
  'partnerOffers.discountedAttractions.url': '',
  'partnerOffers.hertz.url': `${PARTNER_SITES.hertz}/p/partners/corvanta`,
  'widget.lff.content': 'Travel from just $49 each way*',
};

export const enUS: Table = joinTexts(
  enGB,
  abroad,
  getMarketPages(MarketCode.US_EN),
  american,
  differences,
);
