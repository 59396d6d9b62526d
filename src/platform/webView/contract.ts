import type { ComponentType, ReactElement } from 'react';

/** A page's address and headers, and the scripts to run on every page opened from it. */
export type PageRequest = {
  source: { uri: string; headers?: Record<string, string> };
  /** Deletes everything the page stores. */
  incognito: boolean;
  /**
   * Only for iPhones. They run none of the scripts below on such a page, and it has no
   * `window.ReactNativeWebView`: it can post messages only through `window.webkit`.
   */
  enableApplePay: boolean;
  /** Added to the web view's user agent. */
  applicationNameForUserAgent?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
};

/** A message that a page posted to the app, with the address of that page. */
export type PageMessage = { data: string; url: string };

/**
 * `code` and `domain` come from the phone. `statusCode` is set if the server answered with an
 * error.
 */
export type PageFailure = {
  url: string;
  description: string;
  title: string;
  code?: number;
  domain?: string;
  statusCode?: number;
};

type Told<Event> = (event: { nativeEvent: Event }) => void;

export type WebViewProps = PageRequest & {
  cacheEnabled: boolean;
  /** Covers the page with `renderLoading` until it has loaded. */
  startInLoadingState?: boolean;
  renderLoading: () => ReactElement;
  /** Covers the place of a page that couldn't be loaded, until it can. */
  Failure: ComponentType<{ onRetry: () => void }>;
  /** On Android, the phone's back button then first goes back within the page. */
  takesBackButton: boolean;
  onMessage: Told<PageMessage>;
  /** Called if the page didn't load at all. */
  onError: Told<PageFailure>;
  /** Called if the server answered with an error. */
  onHttpError: Told<PageFailure>;
  /** Return false to block an address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  testID?: string;
};
