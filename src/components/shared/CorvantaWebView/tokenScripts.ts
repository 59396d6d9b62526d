import { OPERATOR_ORIGINS } from '@/config/operatorPages';
import type { SessionTokens } from '@/data/identity';
import type { PageRequest } from '@/platform/webView/contract';

const isOnOperatorPage = OPERATOR_ORIGINS.map(
  origin => `location.origin === ${JSON.stringify(origin)}`,
).join(' || ');

/**
 * Web views run these scripts on every page they open, even a bank's, so each script first checks
 * the page's origin. It calls no function for that, since a page can replace them all. A script must
 * end with a plain value, or it may fail silently.
 */
const onOperatorPages = (statement: string): string =>
  `if (${isOnOperatorPage}) ${statement}\ntrue;`;

/** Passes the customer's tokens to the operator's pages; null for a guest. */
export function writeTokenScripts(
  tokens: SessionTokens | null,
): Pick<PageRequest, 'injectedJavaScriptBeforeContentLoaded' | 'injectedJavaScript'> {
  const record = JSON.stringify(
    tokens && {
      idToken: tokens.idToken,
      accessToken: tokens.accessToken,
      refreshToken: tokens.refreshToken,
    },
  );
  return {
    injectedJavaScriptBeforeContentLoaded: onOperatorPages(`window._authData = ${record};`),
    injectedJavaScript: onOperatorPages(
      `window.ReactNativeWebView.postMessage(${JSON.stringify(record)});`,
    ),
  };
}

/** The second script calls the function that also sends messages to the app. */
export const isTokenEcho = (message: string): boolean =>
  message === 'null' || message.startsWith('{"idToken":');
