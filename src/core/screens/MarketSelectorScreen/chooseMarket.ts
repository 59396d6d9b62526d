import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { setPushLanguage } from '@/analytics/push';
import { dispatch } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import type { MarketCode } from '@/localisation';

/**
 * Open screens update by themselves. Only the services that write to the traveller must be told.
 */
export function chooseMarket(market: MarketCode): void {
  dispatch(setLocale(market));
  setPushLanguage(market);
  void sendDataLayer({ event: ANALYTICS_EVENT.CHANGE_MARKET, localised_string: market });
}
