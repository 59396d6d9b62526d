import { CorvantaWebView, WithAuthHeaders } from '@/components/shared/CorvantaWebView';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import type { PageHeaders } from '@/data/webPages/headers';

import { followPageMessage } from './followPageMessage';
import { useBookingCookies } from './useBookingCookies';

type Props = ScreenComponentProps<'MYBScreen'>;

/** The operator's pages that change a booking, already open for it. */
const MYBScreenUnconnected = ({ headers, ...props }: Props & { headers: PageHeaders }) => {
  const { url, pnr, lastName } = props;
  const { analyticsFlag, appInstanceIdAndSessionId } = useAppSelector(state => state.app);
  const areCookiesReady = useBookingCookies(pnr, lastName);

  if (!areCookiesReady) return null;
  return (
    <CorvantaWebView
      source={{ uri: url, headers }}
      onMessageHandler={text => void followPageMessage(text, props)}
      startInLoadingState
      containsPayment
      analyticsFlag={analyticsFlag}
      appInstanceIdAndSessionId={appInstanceIdAndSessionId}
      privateValues={[pnr, lastName]}
    />
  );
};

export const MYBScreen: ScreenComponent<'MYBScreen'> = WithAuthHeaders(MYBScreenUnconnected);

MYBScreen.options = ({ navBarTitle }) => ({
  topBar: { title: { text: navBarTitle } },
});
