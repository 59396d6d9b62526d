import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';

import { isIOS } from '@/config/device';
import { links } from '@/platform/links';
import { network } from '@/platform/network';

import type { WebViewProps } from './contract';

/** What a page wants to open. Android doesn't say from which frame. */
type Navigation = { url: string; isTopFrame?: boolean; navigationType?: string };

/** Otherwise the package shows the error in English, as developers need it. */
const renderNothing = () => <></>;

const PAGE_ADDRESS = /^(https?|about|data|blob):/i;

/** Before a payment some pages open an empty window. An iPhone would show it in place of the shop. */
const isEmptyWindow = ({ url, isTopFrame }: Navigation) =>
  isIOS && isTopFrame && url === 'about:blank';

/** On Android `intent://pay#Intent;scheme=bank;end` stands for `bank://pay`. */
const unwrapIntent = (url: string) =>
  url.replace(/^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);.*$/i, '$2:$1');

/**
 * Opens another app, such as a bank's. The package would ask first whether there is one, and phones
 * only answer that for the apps that ours declares.
 */
function openApp({ url, isTopFrame = true, navigationType }: Navigation): void {
  // An advertisement inside a page could open apps by itself.
  if (!isTopFrame && navigationType !== 'click') return;
  links.open(unwrapIntent(url)).catch(() => console.warn('No app for a link in a web page'));
}

const Page = ({
  Failure,
  takesBackButton,
  onError,
  onShouldStartLoadWithRequest,
  onProcessEnded,
  ...props
}: WebViewProps & { onProcessEnded: () => void }) => {
  const page = useRef<PhoneWebView>(null);
  const hasLoaded = useRef(false);
  const canGoBack = useRef(false);
  const [isFailed, setIsFailed] = useState(false);

  const tryAgain = () => {
    // An iPhone still has the page before the failed one, with everything typed there. To load that
    // one again could send its form a second time, and with it a payment.
    if (isIOS && hasLoaded.current) setIsFailed(false);
    else page.current?.reload();
  };
  const followNetwork = useEffectEvent((isLost: boolean) => {
    // The phone may report the lost network only after the page has failed because of it.
    if (isFailed && !isLost) tryAgain();
  });
  useEffect(() => network.onChange(isLost => followNetwork(isLost)), []);

  useEffect(() => {
    if (!takesBackButton) return undefined;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (canGoBack.current) page.current?.goBack();
      return canGoBack.current;
    });
    return () => listener.remove();
  }, [takesBackButton]);

  return (
    <>
      <PhoneWebView
        {...props}
        ref={page}
        // What is covered must not be read out either. On Android it is the system's own error page.
        accessibilityElementsHidden={isFailed}
        importantForAccessibility={isFailed ? 'no-hide-descendants' : 'auto'}
        renderError={renderNothing}
        // Only so that the next function is asked for every address.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={request => {
          if (isEmptyWindow(request)) return false;
          if (PAGE_ADDRESS.test(request.url))
            return onShouldStartLoadWithRequest?.(request) ?? true;
          openApp(request);
          return false;
        }}
        onNavigationStateChange={state => {
          canGoBack.current = state.canGoBack;
        }}
        onLoad={() => {
          hasLoaded.current = true;
          setIsFailed(false);
        }}
        onError={event => {
          setIsFailed(true);
          onError(event);
        }}
        onContentProcessDidTerminate={onProcessEnded}
        onRenderProcessGone={onProcessEnded}
      />
      {isFailed && <Failure onRetry={tryAgain} />}
    </>
  );
};

/**
 * Phones end a page's process when they need its memory, such as for a bank's app, and leave a white
 * place. The page then opens anew from its first address: a reload could send a payment twice.
 */
export const WebView = (props: WebViewProps) => {
  const [opening, openAnew] = useReducer((former: number) => former + 1, 0);
  return <Page key={opening} {...props} onProcessEnded={openAnew} />;
};
