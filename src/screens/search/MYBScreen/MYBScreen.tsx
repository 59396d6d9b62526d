/*
 * Shows the page of a booking in a web view, or an error with a way back if that isn't possible.
 * The outer component first checks that there is an address and a pnr, so the inner one, which
 * asks for headers and cookies, isn't mounted without them. What the page posts then goes to the
 * handler from usePageMessages.
 */
import { CorvantaError, useOfflineText } from '@/components/shared/CorvantaError';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaWebView, useVisit, WithAuthHeaders } from '@/components/shared/CorvantaWebView';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import type { PageHeaders } from '@/data/webPages/headers';

import { useBookingCookies } from './useBookingCookies';
import { usePageMessages } from './usePageMessages';

type Props = ScreenComponentProps<'MYBScreen'>;

function NoPage() {
  const { pop } = useNavigation();
  return <CorvantaError pictogram="ticketDark" {...useOfflineText()} onPress={() => void pop()} />;
}

const BookingPage = WithAuthHeaders(({ headers, ...props }: Props & { headers: PageHeaders }) => {
  const { url, pnr, lastName } = props;
  const { analytics } = useVisit();
  const cookies = useBookingCookies(pnr, lastName);
  const followPageMessage = usePageMessages(props);

  // The web view is mounted only after the cookies are ready, since its first request would
  // otherwise go out without them. These returns stay below the hooks, which React needs in the
  // same order on each render.
  if (cookies === 'loading') return <CorvantaLoader />;
  if (cookies === 'failed') return <NoPage />;
  return (
    <CorvantaWebView
      source={{ uri: url, headers }}
      onMessageHandler={followPageMessage}
      startInLoadingState
      containsPayment
      {...analytics}
      privateValues={[pnr, lastName]}
    />
  );
});

/**
 * The operator's pages for changing a booking. If a link opens this screen, the booking may be
 * missing.
 */
export const MYBScreen: ScreenComponent<'MYBScreen'> = props =>
  props.url && props.pnr ? <BookingPage {...props} /> : <NoPage />;

MYBScreen.options = ({ navBarTitle }) => ({
  topBar: { title: { text: navBarTitle } },
});
