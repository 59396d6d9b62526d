/*
 * Shows the magazine, the page about the sister brand and the luggage service. `VerdelScreen` is
 * on the operator's site and gets the request headers, while the other two load without them. An
 * error boundary around two of the pages reports a failure to draw under the screen's name.
 */
import { ErrorBoundary } from '@/components/legacy/ErrorBoundary';
import { CorvantaError } from '@/components/shared/CorvantaError';
import { WithAuthHeaders } from '@/components/shared/CorvantaWebView';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { buildVerdelURL, luggageUrl, tessarineMagazineUrl } from '@/data/webPages/addresses';
import { i18n } from '@/localisation';

import { ContentPage } from './ContentPage';

/** The on-board magazine. */
export const TessarineMagazineScreen = () => (
  <ContentPage uri={tessarineMagazineUrl} containsPayment namesVersion />
);

/** What the merger with the sister brand means for travellers. */
export const VerdelScreen = WithAuthHeaders(({ headers }) => {
  const market = useAppSelector(state => state.locale.locale);
  return (
    <ErrorBoundary screen="VerdelScreen">
      <ContentPage
        uri={buildVerdelURL(market)}
        headers={headers}
        containsPayment
        namesVersion
        isCounted
      />
    </ErrorBoundary>
  );
});

/** The partner for door-to-door luggage. */
export const LuggageScreen = () => {
  const market = useAppSelector(state => state.locale.locale);
  const { pop } = useNavigation();
  // Undefined while no market is set, and also for a market that has no luggage address.
  const uri = market && luggageUrl[market];
  // Checked before the page is built, so the traveller gets an explanation and a way back in place
  // of an empty web view.
  if (!uri) {
    return (
      <CorvantaError title={i18n.t('widget.luggage.unavailable')} onPress={() => void pop()} />
    );
  }
  return (
    <ErrorBoundary screen="LuggageScreen">
      <ContentPage uri={uri} containsPayment namesVersion isCounted />
    </ErrorBoundary>
  );
};
