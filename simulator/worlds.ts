import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';

import { World } from './world';

const COOKIE = /(?:^|;\s*)world=([\w-]+)/;

/** Enough for a day of tests; the world that was asked longest ago goes first. */
const MOST_WORLDS = 200;

const worlds = new Map<string, World>();

/** Each browser has a world of its own, known by a cookie that it gets with its first answer. */
export function findWorld(request: IncomingMessage, response: ServerResponse): World {
  const known = COOKIE.exec(request.headers.cookie ?? '')?.[1];
  const id = known ?? randomUUID();
  if (!known) response.setHeader('Set-Cookie', `world=${id}; Path=/; SameSite=Lax`);
  const world = worlds.get(id) ?? new World();
  worlds.delete(id);
  worlds.set(id, world);
  for (const oldest of worlds.keys()) {
    if (worlds.size <= MOST_WORLDS) break;
    worlds.delete(oldest);
  }
  return world;
}
