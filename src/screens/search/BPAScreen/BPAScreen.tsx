/*
 * Shows the booking pages in a web view, starting at the address it is given. `WithAuthHeaders`
 * supplies the request headers, `useBookingMessages` turns what the page posts into navigation,
 * and `keepInside` decides for each requested address whether it loads here. Without an address
 * there is nothing to load, so an error view offers the way back.
 */
import { useState } from 'react';

import { ErrorBoundary } from '@/components/legacy/ErrorBoundary';
import { CorvantaError } from '@/components/shared/CorvantaError';
import { CorvantaWebView, useVisit, WithAuthHeaders } from '@/components/shared/CorvantaWebView';
import type { ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { openUrl } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { isBPAExternallLink } from '@/data/webPages/addresses';
import type { PageHeaders } from '@/data/webPages/headers';

import { useBookingMessages } from './useBookingMessages';

type Props = ScreenComponentProps<'BPAScreen'> & { headers: PageHeaders };

/** Pages of partners open outside the app, so that the purchase isn't lost. */
const keepInside = ({ url }: { url: string }): boolean => {
  if (!isBPAExternallLink(url)) return true;
  // The answer is due at once, so opening the link isn't awaited. Returning false leaves the
  // current booking page in place.
  void openUrl(url);
  return false;
};

/** The operator's pages for choosing and buying a journey. */
const BPAScreenUnconnected = ({ componentId, vireoUri = '', headers }: Props) => {
  const { pop } = useNavigation();
  // Keeps the address of the first render, so a later change of the prop doesn't restart a
  // purchase under way.
  const [uri] = useState(vireoUri);
  // Without a `cid` in the stored authentication, the web view runs incognito.
  const formerSession = useAppSelector(state => state.auth.authentication?.cid);
  const { analytics, version } = useVisit();
  const followPageMessage = useBookingMessages(componentId);

  // A notification can open this screen without a search.
  if (!uri) return <CorvantaError onPress={() => void pop()} />;

  return (
    <ErrorBoundary screen="BPAScreen">
      <CorvantaWebView
        source={{ uri, headers }}
        onMessageHandler={followPageMessage}
        onShouldStartLoadWithRequest={keepInside}
        incognito={!formerSession}
        startInLoadingState
        containsPayment
        {...analytics}
        {...version}
      />
    </ErrorBoundary>
  );
};

export const BPAScreen = WithAuthHeaders(BPAScreenUnconnected);
