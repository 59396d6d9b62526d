import { getAirshipLocale } from '@/localisation';
import { push } from '@/platform/push';

/**
 * Sets the language of notifications to the market's. At the first start there is no market yet.
 */
export function setPushLanguage(market: string): void {
  const locale = getAirshipLocale(market);
  if (locale) push.setLocale(locale);
}
