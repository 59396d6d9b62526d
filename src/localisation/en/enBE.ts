/*
 * Builds the complete English table for Belgium by laying the shared non-British wording, the
 * rewritten market links and a few Belgian texts over `enGB`. Only deviations are written here.
 */
import { DOTCOM_URL, PARTNER_SITES, SERVICE_NUMBERS } from '@/config/sites';

import { enGB } from '.';
import { joinTexts } from '../joinTexts';
import { MarketCode } from '../markets';
import type { Differences, Table } from '../texts';
import { abroad, getMarketPages } from './abroad';

/**
 * `DOTCOM_URL` is inserted at load, but `{{market}}` stays in the address as a placeholder. The
 * Lille departure time also stands in `enUS`, so a new timetable means editing both.
 */
const differences: Differences = {
  'compareSubscriptions.url': `${DOTCOM_URL}/{{market}}/subscription-passes`,
  'customsCheck.label.intro2': 'Your train leaves Lille for London at 21.36.',
  'insurance.feedback.number': SERVICE_NUMBERS.belgium,
  'loginScreen.CTA.createAccount': 'Create account',
  'more.label.compareSubscription': 'Compare subscription',
  'more.label.liveTrainTimes': 'Live train times',
  'partnerOffers.amex.url': `${PARTNER_SITES.amexCatalogue}/myca/intl/catalog/emea/action?request_type=un_intlCatalog&action=RewardDetailSearch&Face=en_BE&rewardID=CV&seqNo=2`,
  'partnerOffers.hertz.url': `${PARTNER_SITES.hertzBelgium}/p/partners/corvanta`,
  'ticketsScreen.label.tgvFirst': 'First Class',
  'ticketsScreen.label.tgvStandard': 'Standard Class',
  'widget.lff.content': 'Travel from just 29€ each way*',
  'widget.specialOffer.subtitle': 'You’ve got until 07 March to book.',
  'widget.specialOffer.title': 'London for €39 each way*',
};

/**
 * Runs on import, so `enGB` must already have its value; an import cycle through `.` could break
 * that.
 */
export const enBE: Table = joinTexts(enGB, abroad, getMarketPages(MarketCode.BE_EN), differences);
