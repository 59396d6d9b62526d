/*
 * Asks the simulator on the app's server for a page and keeps its latest answer as state. An
 * effect sends the question whenever `source` or the attempt number changes, then stores the
 * answer and reports failures through the callbacks. Trying again only raises the attempt number,
 * so first loads and repeated ones take the same path.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { atAppServer } from '@/config/appServer';
import { network } from '@/platform/network';

import type { PageRequest, WebViewProps } from './contract';
import type { PageAnswer, PageQuestion } from './simulatedPage';

/** Android's code for errors without their own. The description says more. */
const UNKNOWN_CODE = -1;

/**
 * Never rejects, so the effect below needs no error handling. An answer that isn't JSON ends in
 * the same failure as a lost connection.
 */
async function openPage(question: PageQuestion): Promise<PageAnswer> {
  try {
    const answer = await fetch(atAppServer('/_simulator/webView'), {
      method: 'POST',
      body: JSON.stringify(question),
    });
    return (await answer.json()) as PageAnswer;
  } catch {
    return { failure: 'net::ERR_INTERNET_DISCONNECTED' };
  }
}

/**
 * Loads the page at `source` like a phone's web view, and reports failures. A page that couldn't be
 * loaded is asked for again when the network changes, and by `tryAgain`.
 */
export function useSimulatedPage(
  source: PageRequest['source'],
  { onError, onHttpError, ...request }: Omit<WebViewProps, 'source'>,
): { page: PageAnswer | undefined; tryAgain: () => void } {
  const [page, setPage] = useState<PageAnswer>();
  const [attempt, setAttempt] = useState(1);

  // Reads the props of the latest render without making them dependencies: new scripts or another
  // user agent don't load the page again by themselves.
  const open = useEffectEvent(() =>
    openPage({
      source,
      userAgent: [navigator.userAgent, request.applicationNameForUserAgent].join(' ').trim(),
      incognito: request.incognito,
      enableApplePay: request.enableApplePay,
      injectedJavaScriptBeforeContentLoaded: request.injectedJavaScriptBeforeContentLoaded,
      injectedJavaScript: request.injectedJavaScript,
    }),
  );
  // A status such as 404 is reported, but its page is still stored and shown. Only a `failure`
  // leaves nothing to show.
  const show = useEffectEvent((answer: PageAnswer) => {
    const page = { url: source.uri, title: source.uri };
    setPage(answer);
    if ('failure' in answer) {
      onError({ nativeEvent: { ...page, description: answer.failure, code: UNKNOWN_CODE } });
    } else if (answer.status >= 400) {
      const { status } = answer;
      onHttpError({
        nativeEvent: { ...page, description: `Status ${status}`, statusCode: status },
      });
    }
  });
  // `source` is compared by identity, so a new object with the same address loads the page again.
  useEffect(() => {
    // Each run has its own flag. Its cleanup drops a late answer, which could otherwise replace
    // the page of a newer `source` or attempt.
    let isNewest = true;
    void open().then(answer => {
      if (isNewest) show(answer);
    });
    return () => {
      isNewest = false;
    };
  }, [source, attempt]);

  const tryAgain = () => setAttempt(attempt + 1);
  const followNetwork = useEffectEvent(() => {
    if (page && 'failure' in page) tryAgain();
  });
  useEffect(() => network.onChange(() => followNetwork()), []);

  return { page, tryAgain };
}
