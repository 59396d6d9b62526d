import { getAirshipLocale } from '@/localisation';
import { push } from '@/platform/push';

/** Notifications come in the market's language. A first start has no market yet, and says nothing. */
export function setPushLanguage(market: string): void {
  const locale = getAirshipLocale(market);
  if (locale) push.setLocale(locale);
}
