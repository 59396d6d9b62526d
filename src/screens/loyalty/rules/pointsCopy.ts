import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

/** The club hub's link, by the balance of reward points. */
export function getStatusPointsHeader(points: number): TranslationKey {
  if (points > 600) return 'statusPoints.header.bookJourney';
  if (points > 400) return 'statusPoints.header.upgradeNow';
  return 'statusPoints.header.bookJourneyEarnPoints';
}

type Copy = { from: number; text: TranslationKey; value?: string; link: TranslationKey };

const discount = 'rewardPoints.headerCopy.discountJourney';
const book = 'dashboardScreen.CTA.bookJourney';
const bookToEarn = 'rewardPoints.headerLink.bookingToEarn';

/** What a balance can buy, from the highest down. The bounds differ from those of the hub's link. */
const copies: readonly Copy[] = [
  { from: 6000, text: 'rewardPoints.headerCopy.enjoyBusinessOrbelle', link: book },
  { from: 4000, text: 'rewardPoints.headerCopy.orbelleReturnJourney', link: book },
  { from: 2000, text: 'rewardPoints.headerCopy.bookReturnJourney', link: book },
  {
    from: 600,
    text: 'rewardPoints.headerCopy.upgradeToOrbelle',
    link: 'rewardPoints.headerLink.upgradeNow',
  },
  { from: 400, text: discount, value: '10', link: bookToEarn },
  { from: 200, text: discount, value: '5', link: bookToEarn },
  { from: 1, text: 'rewardPoints.headerCopy.unlockingDiscounts', link: bookToEarn },
];

const nothingYet: Omit<Copy, 'from'> = {
  text: 'rewardPoints.headerCopy.default',
  link: bookToEarn,
};

/** The texts above the rewards, in the current language. */
export function rewardPointsCopy(points: number): { text: string; link: string } {
  const { text, value, link } = copies.find(({ from }) => points >= from) ?? nothingYet;
  return { text: i18n.t(text, value ? { value } : undefined), link: i18n.t(link) };
}
