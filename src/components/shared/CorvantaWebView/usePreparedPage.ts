import { useEffect, useState } from 'react';

import { isAndroid } from '@/config/device';
import { logError, SENTRY_WEB_CONTEXT } from '@/core/services/logError';
import type { SessionTokens } from '@/data/identity';
import { findSessionTokens } from '@/data/webPages/headers';
import { tagManagement } from '@/platform/tagManagement';
import type { PageRequest } from '@/platform/webView/contract';

type Source = PageRequest['source'];

export type Analytics = {
  /** The traveller's consent. */
  analyticsFlag: boolean;
  appInstanceIdAndSessionId?: string | null;
};

/** Nothing is encoded: the pages read the values as they stand. */
function decorateAddress(
  uri: string,
  { analyticsFlag, appInstanceIdAndSessionId: session }: Analytics,
  visitorId: string,
): string {
  const parameters = [
    'app_webview=true',
    `app_platform=${isAndroid ? 'Android' : 'IOS'}`,
    `consent=${analyticsFlag}`,
    session && `user_joined_session_id=${session}`,
    visitorId && `user_joined_visitor_id=${visitorId}`,
  ].filter(Boolean);
  return `${uri}${uri.includes('?') ? '&' : '?'}${parameters.join('&')}`;
}

const findVisitorId = () =>
  tagManagement.getVisitorId().catch((error: unknown) => {
    logError('Visitor id for a web page', error, SENTRY_WEB_CONTEXT);
    return '';
  });

type PreparedPage = {
  /** With all that the page should know of the app. */
  source: Source;
  /** Null for a visitor; undefined when the page gets none. */
  tokens?: SessionTokens | null;
};

/**
 * Undefined at first, then the latest there is: a page stays in view while the next one is prepared.
 * Answers can overtake each other, and only those to the newest question count.
 */
export function usePreparedPage(
  { uri, headers }: Source,
  injectAuth: boolean,
  { analyticsFlag, appInstanceIdAndSessionId }: Analytics,
): PreparedPage | undefined {
  const [page, setPage] = useState<PreparedPage>();
  useEffect(() => {
    let isNewest = true;
    async function prepare() {
      const [visitorId, tokens] = await Promise.all([
        findVisitorId(),
        injectAuth ? findSessionTokens() : undefined,
      ]);
      if (!isNewest) return;
      const analytics = { analyticsFlag, appInstanceIdAndSessionId };
      setPage({
        source: { uri: decorateAddress(uri, analytics, visitorId), headers },
        tokens: injectAuth ? (tokens ?? null) : undefined,
      });
    }
    void prepare();
    return () => {
      isNewest = false;
    };
  }, [uri, headers, injectAuth, analyticsFlag, appInstanceIdAndSessionId]);
  return page;
}
