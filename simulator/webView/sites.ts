import { createServer } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { operatorPages } from '../pages/operator';
import { partnerPages } from '../pages/partner';
import { magazinePages } from '../pages/site';
import type { Service } from '../service';

type Site = {
  /** Its name in faults and in the recorder. */
  name: string;
  service: Service;
};

/** The websites that web views can open, by origin. */
export const sites: Record<string, Site> = {
  'https://www.corvanta.example': { name: 'operatorPages', service: operatorPages },
  'https://magazine.corvanta.example': { name: 'magazinePages', service: magazinePages },
  'https://luggage.example.com': { name: 'partnerPages', service: partnerPages },
};

type Answer = (request: IncomingMessage, response: ServerResponse) => void;

const listen = (answer: Answer): Promise<number> =>
  new Promise(resolve => {
    const server = createServer(answer);
    // Doesn't keep the process running after the app's server has stopped.
    server.unref();
    server.listen(0, () => resolve((server.address() as AddressInfo).port));
  });

let ports: Promise<[site: string, port: number][]> | undefined;

/**
 * Serves each site on its own port, so that browsers treat it as a separate origin. Returns the
 * sites by these origins.
 */
export async function openSites(host: string, answer: Answer): Promise<Record<string, string>> {
  ports ??= Promise.all(
    Object.keys(sites).map(async site => [site, await listen(answer)] as [string, number]),
  );
  return Object.fromEntries((await ports).map(([site, port]) => [`http://${host}:${port}`, site]));
}
