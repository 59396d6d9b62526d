import { isIOS } from '@/config/device';
import { SENTRY_CONTEXT_TAG, SENTRY_WEB_CONTEXT } from '@/core/services/logError';
import { crashReports } from '@/platform/crashReports';
import type { PageFailure, PageRequest } from '@/platform/webView/contract';

import { calculateHeaderSizes } from './headerSizes';
import { redactUrl } from './redactUrl';

const HEADERS_TOO_LARGE = 431;

/**
 * Host not found, host not reachable, connection lost, name not resolved, not available, no
 * network.
 */
const IOS_NETWORK_CODES = [-1003, -1004, -1005, -1006, -1008, -1009];

const ANDROID_NETWORK_DESCRIPTIONS = [
  'net::ERR_INTERNET_DISCONNECTED',
  'net::ERR_PROXY_CONNECTION_FAILED',
  'net::ERR_CONNECTION_RESET',
  'net::ERR_CONNECTION_CLOSE',
  'net::ERR_NAME_NOT_RESOLVED',
  'net::ERR_CONNECTION_TIMED_OUT',
];

type FailureEvent = { nativeEvent?: PageFailure };

/** Whether the network is the cause, not the server. */
function isNetworkError({ nativeEvent }: FailureEvent): boolean {
  if (!nativeEvent) return false;
  const { code = 0, description } = nativeEvent;
  return isIOS
    ? IOS_NETWORK_CODES.includes(code)
    : ANDROID_NETWORK_DESCRIPTIONS.includes(description);
}

type Page = {
  source: PageRequest['source'];
  /** Private values that are part of the address. */
  privateValues?: readonly string[];
};

function describe(
  { nativeEvent }: FailureEvent,
  { source, privateValues }: Page,
  status?: number,
): Record<string, unknown> {
  const redact = (text: string) => redactUrl(text, privateValues);
  return {
    ...(nativeEvent && {
      url: redact(nativeEvent.url),
      description: nativeEvent.description,
      // A page that didn't load has its address as its title.
      title: redact(nativeEvent.title),
    }),
    ...(source.headers &&
      status === HEADERS_TOO_LARGE && { 'headers.size': calculateHeaderSizes(source.headers) }),
    'source.uri': redact(source.uri),
  };
}

function report(message: string, tags: Record<string, string>, extras: Record<string, unknown>) {
  console.warn(message, tags, extras);
  crashReports.captureError(
    new Error(message),
    { [SENTRY_CONTEXT_TAG]: SENTRY_WEB_CONTEXT, ...tags },
    extras,
  );
}

/** Reports that a page didn't load at all. */
export function reportLoadFailure(event: FailureEvent, page: Page): void {
  const { nativeEvent } = event;
  const tags = {
    ...(nativeEvent && {
      code: String(nativeEvent.code),
      domain: nativeEvent.domain ?? "Android doesn't provide domain",
    }),
    ...(isNetworkError(event) && { isNetworkError: 'true' }),
  };
  report('CorvantaWebView Error', tags, describe(event, page, nativeEvent?.code));
}

/** Reports that the server answered with an error. */
export function reportHttpError(event: FailureEvent, page: Page): void {
  const status = event.nativeEvent?.statusCode;
  report(
    'CorvantaWebView HttpError',
    { ...(status && { statusCode: String(status) }) },
    describe(event, page, status),
  );
}
