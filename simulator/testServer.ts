import { randomUUID } from 'node:crypto';
import { request } from 'node:http';
import { text } from 'node:stream/consumers';

import { isRecord } from './exchange';
import { serveApp } from './serve';
import type { WorldDescription } from './tools';
import type { RecordedItem, WorldChange } from './world';

export type TestServer = {
  getRecords: () => Promise<RecordedItem[]>;
  /** The names of the operations that the app has requested. */
  getRequests: () => Promise<string[]>;
  forgetRecords: () => Promise<unknown>;
  change: (change: WorldChange) => Promise<unknown>;
  /** Resolves when this many responses are held back. */
  waitForHeld: (count?: number) => Promise<void>;
  letGo: () => Promise<unknown>;
  /** Starts over with a new, unknown traveller. */
  beginAnew: () => Promise<unknown>;
  close: () => void;
};

/** Node's own `fetch`, since tests replace the global one. */
const send = (address: URL, init: RequestInit, cookie: string) =>
  new Promise<Response>((resolve, reject) => {
    const fail = () => reject(new TypeError('Network request failed'));
    const headers = { ...Object.fromEntries(new Headers(init.headers)), cookie };
    // Opens a connection for each request. While a busy machine loads modules, the server would close
    // a shared one.
    const options = { method: init.method, headers, agent: false };
    const question = request(address, options, answer => {
      text(answer).then(
        body =>
          resolve(
            new Response(body || null, {
              status: answer.statusCode,
              headers: Object.entries(answer.headersDistinct).flatMap(([name, values = []]) =>
                values.map((value): [string, string] => [name, value]),
              ),
            }),
          ),
        fail,
      );
    });
    question.on('error', fail);
    init.signal?.addEventListener('abort', () => question.destroy());
    question.end(init.body);
  });

/** The first one loads what the services need. On a busy machine the app would give up on it. */
const TICKETS = `mutation {
  bookingLogin(reference: "NWTC42", lastName: "Whitcombe") { booking { tickets { barcodeImage } } }
}`;

/** Runs the whole simulator for the app's network requests, over HTTP and in its own world. */
export async function serveTests(): Promise<TestServer> {
  const { address, close } = await serveApp('.');
  const cookie = `world=${randomUUID()}`;
  const first = { method: 'POST', body: JSON.stringify({ query: TICKETS }) };
  await send(new URL('/_simulator/gateway/graphql', address), first, 'world=nobody');

  global.fetch = (input, init = {}) => {
    const asked = input instanceof Request ? input.url : input.toString();
    return send(new URL(asked.replace(/^https?:\/\/[^/]+/, ''), address), init, cookie);
  };

  async function ask<Answer>(method: string, path: string, content?: unknown): Promise<Answer> {
    const body = JSON.stringify(content);
    const answer = await send(new URL(`/_simulator/${path}`, address), { method, body }, cookie);
    return JSON.parse((await answer.text()) || 'null') as Answer;
  }

  const getRecords = () => ask<RecordedItem[]>('GET', 'records');
  return {
    getRecords,
    getRequests: async () =>
      (await getRecords())
        .filter(({ service, data }) => service === 'requests' && isRecord(data))
        .map(({ name }) => name),
    forgetRecords: () => ask('DELETE', 'records'),
    change: change => ask('POST', 'world', change),
    waitForHeld: async (count = 1) => {
      for (;;) {
        const { held } = await ask<WorldDescription>('GET', 'world');
        if (held.length >= count) return;
      }
    },
    letGo: () => ask('POST', 'world/letGo', {}),
    beginAnew: () => ask('POST', 'world/anew', {}),
    close,
  };
}
