import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';

import { World } from './world';

const COOKIE = /(?:^|;\s*)world=([\w-]+)/;

/** Enough for a day of tests. The world that wasn't used for the longest time is removed first. */
const MOST_WORLDS = 200;

const worlds = new Map<string, World>();

/** Each browser has its own world, identified by a cookie. */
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
