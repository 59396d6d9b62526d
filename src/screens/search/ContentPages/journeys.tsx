/*
 * Shows live train times and travel news from the operator's site. `WithAuthHeaders` passes in the
 * request headers, the market from the store becomes the first part of the path, and `ContentPage`
 * does the loading.
 */
import { WithAuthHeaders } from '@/components/shared/CorvantaWebView';
import { DOTCOM_URL } from '@/config/sites';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

import { ContentPage } from './ContentPage';

export const LiveTrainTimesScreen: ScreenComponent<'LiveTrainTimesScreen'> = WithAuthHeaders(
  ({ headers }) => {
    const market = useAppSelector(state => state.locale.locale);
    // The path is translated as well: for `be-fr` the address ends in `/be-fr/voyage/horaires`.
    const page = i18n.t('webview.liveTrainTimes.url');
    return (
      <ContentPage
        uri={`${DOTCOM_URL}/${market}/${page}`}
        headers={headers}
        containsPayment
        isCounted
      />
    );
  },
);

// A function, so the title is translated when the options are read, in the language of that
// moment.
LiveTrainTimesScreen.options = () => ({
  topBar: { title: { text: i18n.t('more.label.liveTrainTimes') } },
});

/**
 * Without `isCounted`, the page is told that its visitor can't be tracked.
 */
export const TravelNewsScreen: ScreenComponent<'TravelNewsScreen'> = WithAuthHeaders(
  ({ headers }) => {
    const market = useAppSelector(state => state.locale.locale);
    return (
      <ContentPage uri={`${DOTCOM_URL}/${market}/travel-info/travel-updates`} headers={headers} />
    );
  },
);

TravelNewsScreen.options = () => ({
  topBar: { title: { text: i18n.t('more.label.travelNews') } },
});
