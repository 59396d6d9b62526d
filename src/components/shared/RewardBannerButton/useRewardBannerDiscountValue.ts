import { logError } from '@/core/services/logError';
import { useAppSelector } from '@/core/store/hooks';
import { getCurrencySymbol, getLocaleCurrency } from '@/localisation';

/**
 * `ratio` points are worth one currency unit. Only full steps of `minPoints` count, up to
 * `maxPoints`.
 */
const REWARD_BANNER_POINTS = {
  GBP: { ratio: 40, minPoints: 200, maxPoints: 1200 },
  EUR: { ratio: 34, minPoints: 170, maxPoints: 1020 },
  USD: { ratio: 34, minPoints: 170, maxPoints: 1020 },
} as const;

const formatCurrency = (value: number, market: string): string =>
  `${getCurrencySymbol(getLocaleCurrency(market))}${value}`;

/**
 * The discount that the member's points give on the next journey, such as "£10". Undefined below
 * the first step, and while the club's service is down, since points can't be used then.
 */
export function useRewardBannerDiscountValue(): string | undefined {
  const market = useAppSelector(state => state.locale.locale);
  const points = useAppSelector(({ user }) => {
    const loyalty = user.account?.profile?.loyalty;
    const canSpend = loyalty?.membershipNumber && !user.isLoyaltyServiceUnavailable;
    return canSpend ? (loyalty.rewardPoints ?? 0) : 0;
  });

  if (!market) {
    logError('Tring to render RewardBannerButton without locale', { market });
    return undefined;
  }
  const { ratio, minPoints, maxPoints } = REWARD_BANNER_POINTS[getLocaleCurrency(market)];
  const steps = Math.floor(Math.min(points, maxPoints) / minPoints);
  return steps > 0 ? formatCurrency((steps * minPoints) / ratio, market) : undefined;
}
