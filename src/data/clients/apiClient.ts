/*
 * Sends requests with JSON bodies through `fetch` and turns each outcome into a parsed answer or
 * an error. `request` gathers the headers, encodes the body and judges the status, while `send` in
 * between keeps the time limit and reports a missing answer. Calls share no state, so they may
 * overlap.
 */
import { PLATFORM_NAME, PLATFORM_VERSION } from '@/config/device';

import { ENDPOINTS } from './endpoints';
import { getCorvantaCid, getShortAppVersion, getUserAgent } from './identity';

const TIMEOUT_MS = 15_000;

export type ApiResponse = {
  status: number;
  statusText: string;
  headers: Headers;
  /** Parsed if it is JSON, otherwise the text. */
  data: unknown;
};

/** The request failed after it was sent. Without a `response` nothing came back. */
export class ApiError extends Error {
  constructor(
    message: string,
    readonly response?: ApiResponse,
  ) {
    super(message);
    this.name = 'ApiError';
  }
}

type Options = { headers?: Record<string, string> };

/**
 * The caller's headers go in first and `set` ignores case, so the names below win: a caller's
 * `user-agent` is replaced, while `x-channel` stays.
 */
async function getHeaders(callersHeaders: Record<string, string> = {}): Promise<Headers> {
  const headers = new Headers(callersHeaders);
  headers.set('cid', getCorvantaCid());
  headers.set('x-apikey', ENDPOINTS.config.key);
  headers.set('version', await getShortAppVersion());
  headers.set('platform', PLATFORM_NAME);
  headers.set('platform-version', String(PLATFORM_VERSION));
  headers.set('User-Agent', await getUserAgent());
  return headers;
}

function readBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function send(address: string, request: RequestInit): Promise<ApiResponse> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), TIMEOUT_MS);
  try {
    // The body is read before `finally` clears the timer, so a slow body counts towards the limit
    // too.
    const answer = await fetch(address, { ...request, signal: patience.signal });
    const { status, statusText, headers } = answer;
    return { status, statusText, headers, data: readBody(await answer.text()) };
  } catch (error) {
    // An abort also arrives as a rejection of `fetch`. The signal tells it from a broken
    // connection.
    if (patience.signal.aborted) throw new ApiError(`No answer within ${TIMEOUT_MS} ms`);
    throw new ApiError(error instanceof Error ? error.message : 'Network failure');
  } finally {
    clearTimeout(timer);
  }
}

async function request(
  method: string,
  address: string,
  { headers }: Options = {},
  body?: unknown,
): Promise<ApiResponse> {
  const allHeaders = await getHeaders(headers);
  // Only `undefined` means no body. A `null` is sent as the JSON text `null`.
  if (body !== undefined) allHeaders.set('Content-Type', 'application/json');

  const response = await send(address, {
    method,
    headers: allHeaders,
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  // `fetch` resolves for refusals as well. A 204 passes, while a 304 or 410 is thrown with its
  // response attached.
  if (response.status < 200 || response.status > 299) {
    throw new ApiError(`Request failed with status ${response.status}`, response);
  }
  return response;
}

/**
 * The client for all of the operator's REST services. Takes complete addresses, and never retries.
 */
export const apiClient = {
  get: (address: string, options?: Options) => request('GET', address, options),
  head: (address: string, options?: Options) => request('HEAD', address, options),
  post: (address: string, body?: unknown, options?: Options) =>
    request('POST', address, options, body),
};
