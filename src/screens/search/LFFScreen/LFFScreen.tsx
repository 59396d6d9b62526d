/*
 * Shows the fares page in a web view and turns what the page posts into navigation. The market and
 * the link's query make up the address, and the cid travels in the headers. Messages go to
 * followFareMessage, which is handed push because it is no hook and can't call useNavigation
 * itself.
 */
import { ErrorBoundary } from '@/components/legacy/ErrorBoundary';
import { CorvantaWebView, useVisit } from '@/components/shared/CorvantaWebView';
import type { ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { buildLFFUrl } from '@/data/webPages/addresses';
import { uriCookieValue } from '@/data/webPages/cookieText';

import { followFareMessage } from './followFareMessage';

/** The operator's page with the lowest fares. Choosing one starts a search. */
export const LFFScreen = ({ queryString }: ScreenComponentProps<'LFFScreen'>) => {
  const { push } = useNavigation();
  const market = useAppSelector(state => state.locale.locale);
  const cid = useAppSelector(state => state.app.cid);
  const { analytics, version } = useVisit();
  const headers = {
    _cvntaMobile: uriCookieValue(true),
    _cvntaCID: uriCookieValue(cid),
    'x-vireo-rebrand': 'false',
  };

  // A React error boundary catches errors of rendering, not those thrown later in the message
  // handler.
  return (
    <ErrorBoundary screen="LFFScreen">
      <CorvantaWebView
        source={{ uri: buildLFFUrl(market, queryString), headers }}
        onMessageHandler={text => followFareMessage(text, market, push)}
        startInLoadingState
        containsPayment
        {...analytics}
        {...version}
      />
    </ErrorBoundary>
  );
};
