/*
 * Serves a small folder made up as an exported app and checks compression and caching over real
 * HTTP.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { get } from 'node:http';
import type { IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buffer } from 'node:stream/consumers';
import { gunzipSync } from 'node:zlib';

import { serveApp } from './serve';

/**
 * Repeating '0a' 16 times gives 32 hexadecimal digits, the length of hash that the server looks
 * for in a name.
 */
const CODE = `index-${'0a'.repeat(16)}.js`;

const folder = mkdtempSync(join(tmpdir(), 'served-'));
writeFileSync(join(folder, 'index.html'), '<p>The app</p>');
writeFileSync(join(folder, CODE), 'start()');
afterAll(() => rmSync(folder, { recursive: true }));

test('the app is served compressed, its code can be cached, and the page is checked each time', async () => {
  const app = await serveApp(folder);
  const read = async (path: string) => {
    const answer = await new Promise<IncomingMessage>(resolve => {
      get(`${app.address}${path}`, { headers: { 'Accept-Encoding': 'gzip, br' } }, resolve);
    });
    // Node's get doesn't unpack answers, and gunzipSync throws if the content isn't gzip, so this
    // also proves the compression.
    return {
      text: gunzipSync(await buffer(answer)).toString(),
      kept: answer.headers['cache-control'],
    };
  };

  expect(await read(`/${CODE}`)).toEqual({
    text: 'start()',
    kept: 'public, max-age=31536000, immutable',
  });
  // No such file exists, so the server falls back to index.html.
  expect(await read('/bookings/QWERTY')).toEqual({ text: '<p>The app</p>', kept: 'no-cache' });
  app.close();
});
