import type { ReactElement } from 'react';

/** The address and headers of a page, and the scripts that run on every page reached from it. */
export type PageRequest = {
  source: { uri: string; headers?: Record<string, string> };
  /** Keeps nothing that the page stores. */
  incognito: boolean;
  /** Added to the name that the web view gives itself. */
  applicationNameForUserAgent?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
};

/** A text that a page posts to the app, with the address of that page. */
export type PageMessage = { data: string; url: string };

/** `code` and `domain` are the phone's own; a page that answered with an error has a `statusCode`. */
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
  enableApplePay: boolean;
  /** Covers the page with `renderLoading` until it stands. */
  startInLoadingState?: boolean;
  renderLoading: () => ReactElement;
  onMessage: Told<PageMessage>;
  /** The page did not load at all. */
  onError: Told<PageFailure>;
  /** The server answered with an error. */
  onHttpError: Told<PageFailure>;
  /** False keeps the web view from following an address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  testID?: string;
};
