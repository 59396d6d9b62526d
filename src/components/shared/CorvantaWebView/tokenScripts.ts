import { OPERATOR_ORIGINS } from '@/config/operatorPages';
import type { SessionTokens } from '@/data/identity';
import type { PageRequest } from '@/platform/webView/contract';

/**
 * A web view runs its scripts on every page that it reaches, a bank's too, so they look first where
 * they are. It may swallow a script that ends without a plain value.
 */
const onOperatorPages = (statement: string): string =>
  `if (${JSON.stringify(OPERATOR_ORIGINS)}.includes(location.origin)) ${statement}\ntrue;`;

/** Hands the customer's tokens to the operator's pages; null for a visitor. */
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

/** The second script speaks to the page by the function that also tells the app. */
export const isTokenEcho = (message: string): boolean =>
  message === 'null' || message.startsWith('{"idToken":');
