/*
 * Shows a short menu about travel passes, with entries that differ by market. Viewing the passes
 * stays in the app, while comparing and buying open a web page outside it. The market comes from
 * the store and decides both the entries and the addresses.
 */
import { useTrackScreenView, YOUR_ACCOUNT_SCREEN } from '@/analytics';
import { Menu } from '@/components/shared/Menu';
import type { MenuItem } from '@/components/shared/Menu';
import { WEBVIEW } from '@/config/webPages';
import { ViewSubscriptionsScreen } from '@/core/navigation/names';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { openExternalLink } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { getLocaleLanguage, i18n } from '@/localisation';
import { isOverseas } from '@/screens/loyalty/rules/isOverseas';

/** The customer's travel passes, and the operator's pages about them. */
export const SubscriptionPassScreen = () => {
  useTrackScreenView(YOUR_ACCOUNT_SCREEN);
  const { push } = useNavigation();
  const market = useAppSelector(state => state.locale.locale);
  const language = getLocaleLanguage(market);

  const view: MenuItem = {
    title: i18n.t('more.label.viewSubscriptions'),
    onPress: () => void push({ name: ViewSubscriptionsScreen }),
  };
  // The address is itself a translation, filled in with the market.
  const compare: MenuItem = {
    title: i18n.t('more.label.compareSubscription'),
    rightIcon: 'link',
    onPress: () =>
      openExternalLink('Compare Subscriptions', i18n.t('compareSubscriptions.url', { market })),
  };
  const purchase: MenuItem = {
    title: i18n.t('more.label.purchaseSubscription'),
    rightIcon: 'link',
    // The language is part of the path, so without one there is no page to open and the press does
    // nothing.
    onPress: () => {
      if (!language) return;
      openExternalLink(
        i18n.t('more.label.purchaseSubscription'),
        `${WEBVIEW.accounts.baseUrl}/${language}/subscribe`,
      );
    },
  };
  // Overseas markets get two entries, without the comparison; the others get three.
  return (
    <Menu theme="light" data={isOverseas(market) ? [view, purchase] : [view, compare, purchase]} />
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
SubscriptionPassScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('more.label.subscriptionPass') } },
  statusBar: { visible: true },
  bottomTab: getTabConfig().more,
});
