import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { setPushLanguage } from '@/analytics/push';
import {
  BookingMagnetScreen,
  DashboardScreen,
  MoreScreen,
  YourBookingsScreen,
} from '@/core/navigation/names';
import { mergeOptions, pop } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { NAVIGATOR_STYLE } from '@/core/screens/navigatorStyle';
import { dispatch } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { i18n } from '@/localisation';
import type { MarketCode } from '@/localisation';

/** The tabs out of view keep the labels they were built with. */
function relabelTabs(): void {
  const { dashboard, bookingMagnet, yourBookings, more } = getTabConfig();
  const labels = {
    [DashboardScreen]: dashboard,
    [BookingMagnetScreen]: bookingMagnet,
    [YourBookingsScreen]: yourBookings,
    [MoreScreen]: more,
  };
  for (const [tabRoot, label] of Object.entries(labels)) {
    mergeOptions(tabRoot, { bottomTab: { ...NAVIGATOR_STYLE.bottomTab, ...label } });
  }
}

export function chooseMarket(market: MarketCode, componentId: string): void {
  dispatch(setLocale(market));
  setPushLanguage(market);
  void sendDataLayer({ event: ANALYTICS_EVENT.CHANGE_MARKET, localised_string: market });
  relabelTabs();
  mergeOptions(componentId, {
    topBar: { title: { text: i18n.t('settings.label.countryAndLanguage') } },
  });
  void pop(componentId);
}
