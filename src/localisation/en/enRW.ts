/*
 * Builds the complete English table for the `RW_EN` market from `enGB`, the shared non-British
 * wording, the rewritten links and its own texts. Keys that none of these layers mention keep
 * their British text.
 */
import { PARTNER_SITES, SERVICE_NUMBERS } from '@/config/sites';

import { enGB } from '.';
import { joinTexts } from '../joinTexts';
import { MarketCode } from '../markets';
import type { Differences, Table } from '../texts';
import { abroad, getMarketPages } from './abroad';

/**
 * Replaces three separate general errors with one sentence. The closing space is part of the value
 * and reaches all three keys.
 */
const SOMETHING_WENT_WRONG =
  'Sorry, we’re having some problems at the moment. Please try again later. ';

/**
 * Phone number and car hire link use the international entries, as in `enUS`; `enBE` has Belgian
 * ones.
 */
const differences: Differences = {
  AFTERSALES_GENERAL_ERROR: SOMETHING_WENT_WRONG,
  'auth.generalError': SOMETHING_WENT_WRONG,
  'credentials.blocked':
    'We’ve blocked your account after too many attempts. Reset your password to use it again.',
  'customsCheckNotification.body.content':
    'On your way to the UK, you’ll leave the train at Lille for customs checks. Take your passport, your ticket and all your luggage with you.',
  'error.label.general': SOMETHING_WENT_WRONG,
  'insurance.feedback.number': SERVICE_NUMBERS.international,
  // This market doesn't have the offers that these pages belong to.
  'partnerOffers.amex.url': '',
  'partnerOffers.discountedAttractions.url': '',
  'partnerOffers.hertz.url': `${PARTNER_SITES.hertz}/p/partners/corvanta`,
  'passengerSelector.wheelChair.info': 'You can book for one wheelchair user and one companion.',
  'receipt.label.total': 'Total paid: ',
  'ticketsScreen.label.customsContext':
    'Take your luggage through customs, then board the same train again.',
  'verifyEmail.email': 'We’ve sent an email to:',
};

/**
 * The three layers after `enGB` share no key at present, so their relative order decides nothing
 * until one key appears in two of them.
 */
export const enRW: Table = joinTexts(enGB, abroad, getMarketPages(MarketCode.RW_EN), differences);
