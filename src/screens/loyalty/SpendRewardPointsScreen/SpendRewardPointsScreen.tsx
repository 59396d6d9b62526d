/*
 * Shows a page of the website in a web view, at an address made of the site, the market and a
 * translated path. The store supplies the market and the cid, and the cid travels in a header
 * together with a mark for the app. Bookings are loaded again when the screen goes out of sight,
 * since a purchase may have been made on the page.
 */
import { useEffect } from 'react';

import { CorvantaWebView, useVisit } from '@/components/shared/CorvantaWebView';
import { DOTCOM_URL } from '@/config/sites';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useIsVisible } from '@/core/navigation/visibility';
import { dispatch } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { loadNewBookings } from '@/data/bookings/thunks';
import { uriCookieValue } from '@/data/webPages/cookieText';
import { i18n } from '@/localisation';

/** The operator's shop for tickets that are paid with points. */
export const SpendRewardPointsScreen: ScreenComponent<'SpendRewardPointsScreen'> = () => {
  const market = useAppSelector(state => state.locale.locale);
  const cid = useAppSelector(state => state.app.cid);
  const { analytics } = useVisit();

  // The page doesn't tell the app about a purchase, and stays open while another tab is visible.
  const isVisible = useIsVisible();
  // The load sits in the cleanup, so it runs when the screen turns from visible to hidden or
  // unmounts while visible, and not when it appears.
  useEffect(() => (isVisible ? () => dispatch(loadNewBookings()) : undefined), [isVisible]);

  return (
    <CorvantaWebView
      source={{
        uri: `${DOTCOM_URL}/${market}/${i18n.t('spendPoints.url')}`,
        headers: { _cvntaMobile: uriCookieValue(true), _cvntaCID: uriCookieValue(cid) },
      }}
      incognito
      injectAuth
      startInLoadingState
      {...analytics}
    />
  );
};

SpendRewardPointsScreen.options = ({ navBarTitle }) => ({
  topBar: { visible: true, drawBehind: false, title: { text: navBarTitle } },
});
