import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import { isIOS } from '@/config/device';
import { network } from '@/platform/network';

import type { WebViewProps } from './contract';

/** Otherwise the package shows the error in English, as developers need it. */
const renderNothing = () => <></>;

export const WebView = ({ renderFailure, onError, ...props }: WebViewProps) => {
  const page = useRef<PhoneWebView>(null);
  const hasLoaded = useRef(false);
  const [isFailed, setIsFailed] = useState(false);

  const tryAgain = useEffectEvent((isLost: boolean) => {
    // The phone may report the lost network only after the page has failed because of it.
    if (!isFailed || isLost) return;
    // An iPhone still has the page before the failed one, with everything typed there. To load that
    // one again could send its form a second time, and with it a payment.
    if (isIOS && hasLoaded.current) setIsFailed(false);
    else page.current?.reload();
  });
  useEffect(() => network.onChange(isLost => tryAgain(isLost)), []);

  return (
    <>
      <PhoneWebView
        {...props}
        ref={page}
        // What is covered must not be read out either. On Android it is the system's own error page.
        accessibilityElementsHidden={isFailed}
        importantForAccessibility={isFailed ? 'no-hide-descendants' : 'auto'}
        renderError={renderNothing}
        onLoad={() => {
          hasLoaded.current = true;
          setIsFailed(false);
        }}
        onError={event => {
          setIsFailed(true);
          onError(event);
        }}
      />
      {isFailed && renderFailure()}
    </>
  );
};
