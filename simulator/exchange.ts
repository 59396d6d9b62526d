import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from 'node:http';

/** A request to a service. `path` doesn't include the service's own address. */
export interface Question {
  method: string;
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: string;
}

export interface Answer {
  status?: number;
  headers?: Record<string, string>;
  body?: string | Buffer;
}

export function json(value: unknown, status = 200): Answer {
  return {
    status,
    headers: { 'Content-Type': 'application/json; charset=utf-8' },
    body: JSON.stringify(value),
  };
}

export const nothing: Answer = { status: 204 };
export const notFound: Answer = { status: 404 };

/** The parsed body, or undefined if it isn't JSON. */
export function readJson(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/**
 * The name of a request in faults and in the recorder: its GraphQL operation, or its method and
 * path.
 */
export function nameOperation({ method, path, headers, body }: Question): string {
  const target = headers['x-amz-target'];
  if (typeof target === 'string') return target.replace(/^.*\./, '');
  const content = readJson(body);
  const name = isRecord(content) ? content.operationName : undefined;
  return typeof name === 'string' ? name : `${method} /${path}`;
}

export async function readQuestion(request: IncomingMessage, path: string): Promise<Question> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(Buffer.from(chunk));
  return {
    method: request.method ?? 'GET',
    path,
    query: new URL(request.url ?? '/', 'http://simulator').searchParams,
    headers: request.headers,
    body: Buffer.concat(chunks).toString('utf8'),
  };
}

export function send(response: ServerResponse, { status = 200, headers = {}, body }: Answer): void {
  response.writeHead(status, { 'Cache-Control': 'no-store', ...headers });
  response.end(body);
}

/** Starts a response that stays open. Returns the function that sends an event to the page. */
export function openEventStream(response: ServerResponse) {
  response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  return (event: string, data: unknown) =>
    response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`);
}
