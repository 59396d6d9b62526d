import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { setPushLanguage } from '@/analytics/push';
import { setLocale } from '@/core/store/actions/setLocale';
import { initialLoad } from '@/core/store/slices/launch/slice';
import type { store as theStore } from '@/core/store/store';
import { getCurrentLocale, getMarketForRegion } from '@/localisation';
import type { MarketCode } from '@/localisation';
import { device } from '@/platform/device';

/** No market of ours: it gives the one for the rest of the world. */
const UNKNOWN_REGION = '';

function applyMarket(store: typeof theStore, market: MarketCode): void {
  store.dispatch(setLocale(market));
  setPushLanguage(market);
}

/** The first start takes the market from the phone's region, whenever the phone answers. */
export async function chooseMarket(store: typeof theStore): Promise<void> {
  const region = device.getRegion();
  store.dispatch(initialLoad(false));
  try {
    const deviceRegion = await region;
    const deviceLocale = getCurrentLocale();
    const market = getMarketForRegion(deviceRegion, deviceLocale);
    void sendDataLayer({
      event: ANALYTICS_EVENT.LAUNCH,
      device_region: deviceRegion,
      internationalisation: deviceLocale,
      app_locale: market,
    });
    applyMarket(store, market);
  } catch {
    applyMarket(store, getMarketForRegion(UNKNOWN_REGION, getCurrentLocale()));
  }
}
