import { createServer } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { operatorPages } from '../pages/operator';
import { partnerPages } from '../pages/partner';
import { magazinePages } from '../pages/site';
import type { Service } from '../service';

type Site = {
  /** By which faults and the recorder know it. */
  name: string;
  service: Service;
};

/** The websites that web views can reach, by their origins. */
export const sites: Record<string, Site> = {
  'https://www.corvanta.example': { name: 'operatorPages', service: operatorPages },
  'https://magazine.corvanta.example': { name: 'magazinePages', service: magazinePages },
  'https://luggage.example.com': { name: 'partnerPages', service: partnerPages },
};

type Answer = (request: IncomingMessage, response: ServerResponse) => void;

const listen = (answer: Answer): Promise<number> =>
  new Promise(resolve => {
    const server = createServer(answer);
    // It ends with the app's server, not the other way round.
    server.unref();
    server.listen(0, () => resolve((server.address() as AddressInfo).port));
  });

let ports: Promise<[site: string, port: number][]> | undefined;

/**
 * Each site answers on a port of its own, so that it is as foreign to the app and to the other sites
 * as in life. Gives the sites by the origins that this browser finds them at.
 */
export async function openSites(host: string, answer: Answer): Promise<Record<string, string>> {
  ports ??= Promise.all(
    Object.keys(sites).map(async site => [site, await listen(answer)] as [string, number]),
  );
  return Object.fromEntries((await ports).map(([site, port]) => [`http://${host}:${port}`, site]));
}
