import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CSSProperties } from 'react';

import type { WebViewProps } from './contract';
import { readFrameMessage } from './simulatedPage';
import { useSimulatedPage } from './useSimulatedPage';

/**
 * For development and tests. Browsers can't set headers, cookies or scripts for a page in a frame,
 * so the simulator loads the page with them and returns an address for the frame.
 */
export const WebView = (props: WebViewProps) => {
  const { startInLoadingState, renderLoading, onShouldStartLoadWithRequest, onMessage } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [followed, setFollowed] = useState({ from: props.source, source: props.source });
  const source = followed.from === props.source ? followed.source : props.source;
  const { page, tryAgain } = useSimulatedPage(source, props);
  const [standing, setStanding] = useState<typeof page>();

  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    if (event.source !== frame.current?.contentWindow) return;
    const url = page && 'sites' in page ? page.sites[event.origin] : undefined;
    const posted = readFrameMessage(event.data);
    if (!url || !posted) return;

    if ('message' in posted) {
      onMessage({ nativeEvent: { data: posted.message, url } });
    } else if (onShouldStartLoadWithRequest?.({ url: posted.link }) !== false) {
      setFollowed({ from: props.source, source: { uri: posted.link } });
    }
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const isFailed = page && 'failure' in page;
  const isLoading = !isFailed && (!page || page !== standing);
  return (
    <div data-testid={props.testID} style={styles.place}>
      {page && 'address' in page && (
        // A new frame for each page, so that the back button controls the app and not the frame.
        <iframe
          key={page.address}
          ref={frame}
          src={page.address}
          title={new URL(source.uri).host}
          sandbox="allow-forms allow-same-origin allow-scripts"
          onLoad={() => setStanding(page)}
          style={styles.page}
        />
      )}
      {isFailed && <props.Failure onRetry={tryAgain} />}
      {startInLoadingState && isLoading && renderLoading()}
    </div>
  );
};

const styles = {
  place: { position: 'relative', display: 'flex', flex: 1 },
  page: { flex: 1, border: 'none' },
} satisfies Record<string, CSSProperties>;
