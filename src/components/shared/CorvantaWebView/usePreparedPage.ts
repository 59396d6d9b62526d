import { useEffect, useState } from 'react';

import { isAndroid } from '@/config/device';
import { logError, SENTRY_WEB_CONTEXT } from '@/core/services/logError';
import type { SessionTokens } from '@/data/identity';
import { findSessionTokens } from '@/data/webPages/headers';
import { inTime } from '@/platform/inTime';
import { tagManagement } from '@/platform/tagManagement';
import type { PageRequest } from '@/platform/webView/contract';

type Source = PageRequest['source'];

export type Analytics = {
  /** Whether the traveller consents. */
  analyticsFlag: boolean;
  appInstanceIdAndSessionId?: string | null;
};

/** Nothing is encoded, since the pages read the values unchanged. */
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

const LONGEST_WAIT_MS = 2000;

/** The page opens without the id if the service doesn't answer. */
const findVisitorId = () =>
  inTime(LONGEST_WAIT_MS, tagManagement.getVisitorId()).catch((error: unknown) => {
    logError('Visitor id for a web page', error, SENTRY_WEB_CONTEXT);
    return '';
  });

type PreparedPage = {
  /** The address, with everything the page should know about the app. */
  source: Source;
  /** Null for a guest. Undefined if the page gets no tokens. */
  tokens?: SessionTokens | null;
};

/**
 * The page to show, at first without what is still being asked for. The current page stays while the
 * next one is prepared. Responses can arrive out of order, and only those to the latest request
 * count. An open page keeps the headers and the consent it was opened with: a phone loads it anew if
 * any of them changes, and a purchase would be lost.
 */
export function usePreparedPage(
  source: Source,
  injectAuth: boolean,
  analytics: Analytics,
): PreparedPage {
  const [opened, setOpened] = useState({ source, analytics });
  if (opened.source.uri !== source.uri) setOpened({ source, analytics });
  const [page, setPage] = useState<PreparedPage>({ source });
  useEffect(() => {
    let isNewest = true;
    const { uri, headers } = opened.source;
    async function prepare() {
      const [visitorId, tokens] = await Promise.all([
        findVisitorId(),
        injectAuth ? findSessionTokens() : undefined,
      ]);
      if (!isNewest) return;
      setPage({
        source: { uri: decorateAddress(uri, opened.analytics, visitorId), headers },
        tokens: injectAuth ? (tokens ?? null) : undefined,
      });
    }
    void prepare();
    return () => {
      isNewest = false;
    };
  }, [opened, injectAuth]);
  return page;
}
