/*
 * Builds the cards that tell members about partners, from a market code and the current
 * translations. One function gives the benefits, the other the places to earn or exchange points,
 * and lists of market codes decide which cards are left out. The cards are built anew at each
 * call, so their texts follow the language that is set at that moment. Links open a web address,
 * except the one for hotels, which runs the caller's action.
 */
import accor from '@/assets/partnerOffers/accor.jpg';
import amex from '@/assets/partnerOffers/amex.jpg';
import hertz from '@/assets/partnerOffers/hertz.jpg';
import london from '@/assets/partnerOffers/london.jpg';
import paris from '@/assets/partnerOffers/paris.jpg';
import type { CtaCardProps } from '@/components/shared/CtaCard';
import { DOTCOM_URL } from '@/config/sites';
import { openUrl } from '@/core/services/links';
import { i18n } from '@/localisation';

type Card = CtaCardProps['content'];

/**
 * Compared with the whole code: 'be-nl' isn't covered by 'nl-nl', and gets a single benefit.
 */
const MARKETS_WITH_ATTRACTIONS = ['nl-nl', 'uk-en', 'fr-fr', 'de-de'];
/**
 * Names the exceptions, unlike the list above: a market in neither list, such as 'us-en', gets
 * this card but no attractions.
 */
const MARKETS_WITHOUT_AMEX = ['nl-nl', 'rw-en', 'de-de'];

const toPage = (text: string, url: string) => ({
  text,
  external: true,
  action: () => void openUrl(url),
});

/** What members get from partners in this market. */
export function getPartnerBenefits(market: string): Card[] {
  // The market comes from the argument but the end of the path from the translations, so the
  // language must already be set to that of `market`.
  const club = `${DOTCOM_URL}/${market}/club-corvanta`;
  const offers: Card = {
    image: london,
    title: i18n.t('partnerOffers.exclusiveOffers.title'),
    copy: i18n.t('partnerOffers.exclusiveOffers.copy'),
    link: toPage(
      i18n.t('partnerOffers.exclusiveOffers.link'),
      `${club}/${i18n.t('partnerOffers.exclusiveOffers.url')}`,
    ),
  };
  if (!MARKETS_WITH_ATTRACTIONS.includes(market)) return [offers];
  const attractions: Card = {
    image: paris,
    title: i18n.t('partnerOffers.discountedAttractions.title'),
    copy: i18n.t('partnerOffers.discountedAttractions.copy'),
    link: toPage(
      i18n.t('partnerOffers.discountedAttractions.link'),
      `${club}/${i18n.t('partnerOffers.discountedAttractions.url')}`,
    ),
  };
  return [offers, attractions];
}

/** Where members of this market earn or exchange points. */
export function getPartnerOffers(market: string, exchangePoints: () => void): Card[] {
  const cardIssuer: Card = {
    image: amex,
    title: i18n.t('partnerOffers.amex.title'),
    copy: i18n.t('partnerOffers.amex.copy'),
    link: toPage(i18n.t('partnerOffers.amex.link'), i18n.t('partnerOffers.amex.url')),
  };
  const carHire: Card = {
    image: hertz,
    title: i18n.t('partnerOffers.hertz.title'),
    copy: i18n.t('partnerOffers.hertz.copy'),
    link: toPage(i18n.t('partnerOffers.hertz.link'), i18n.t('partnerOffers.hertz.url')),
  };
  const hotels: Card = {
    image: accor,
    title: i18n.t('partnerOffers.accor.title'),
    copy: i18n.t('partnerOffers.accor.copy'),
    link: { text: i18n.t('partnerOffers.accor.link'), action: exchangePoints },
  };
  return MARKETS_WITHOUT_AMEX.includes(market) ? [carHire, hotels] : [cardIssuer, carHire, hotels];
}
