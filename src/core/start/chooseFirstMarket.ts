import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { setPushLanguage } from '@/analytics/push';
import { setLocale } from '@/core/store/actions/setLocale';
import { initialLoad } from '@/core/store/slices/launch/slice';
import type { store as theStore } from '@/core/store/store';
import { getCurrentLocale, getMarketForRegion } from '@/localisation';
import { device } from '@/platform/device';

/**
 * At the first start the market comes from the phone's region, whenever the phone answers. Without
 * a region it is the market for the rest of the world.
 */
export async function chooseFirstMarket(store: typeof theStore): Promise<void> {
  const answer = device.getRegion().catch(() => undefined);
  store.dispatch(initialLoad(false));

  const region = await answer;
  const deviceLocale = getCurrentLocale();
  const market = getMarketForRegion(region, deviceLocale);
  if (region) {
    void sendDataLayer({
      event: ANALYTICS_EVENT.LAUNCH,
      device_region: region,
      internationalisation: deviceLocale,
      app_locale: market,
    });
  }
  store.dispatch(setLocale(market));
  setPushLanguage(market);
}
