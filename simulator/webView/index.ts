import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';

import type { PageAnswer, PageQuestion } from '@/platform/webView/simulatedPage';

import { json, notFound, readJson, readQuestion, send } from '../exchange';
import type { Answer, Question } from '../exchange';
import { operate } from '../operate';
import type { Outcome } from '../operate';
import type { World } from '../world';
import { cookiesFor, makeCookieJar } from './cookies';
import { writeDocument } from './document';
import { openSites, sites } from './sites';

type Visit = {
  /** Can be requested only once, so that no page can read its scripts afterwards. */
  document?: Answer;
  /** Sends requests to the site, for the page itself and for the page's own requests. */
  ask: (method: string, body?: string) => Promise<Outcome>;
};

const visits = new Map<string, Visit>();

/** Enough for a day of tests. The oldest page is removed first. */
const MOST_VISITS = 500;

function remember(visit: Visit): string {
  const key = randomUUID();
  visits.set(key, visit);
  const [oldest = key] = visits.keys();
  if (visits.size > MOST_VISITS) visits.delete(oldest);
  return key;
}

/** Handles requests of a frame, which arrive at the site's own port. */
async function answerFrame(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const key = request.url?.slice(1) ?? '';
  const visit = visits.get(key);
  const { method, body } = await readQuestion(request, key);
  if (!visit || method === 'GET') {
    send(response, visit?.document ?? notFound);
    if (visit) visit.document = undefined;
    return;
  }
  const outcome = await visit.ask(method, body);
  if (outcome === 'drop') response.destroy();
  else if (outcome !== 'silence') send(response, outcome);
}

const answerPage = (answer: PageAnswer): Answer => json(answer);

/** Opens a page for the app's web view, with exactly what a phone would send. */
export async function openPage(question: Question, world: World): Promise<Answer | 'silence'> {
  const asked = readJson(question.body) as PageQuestion;
  const { origin, hostname, pathname, searchParams } = new URL(asked.source.uri);
  const site = sites[origin];
  if (!site) return answerPage({ failure: 'net::ERR_NAME_NOT_RESOLVED' });

  const ask: Visit['ask'] = (method, body = '') => {
    const jar = asked.incognito ? [] : world.part(makeCookieJar).values();
    const headers = {
      ...asked.source.headers,
      'user-agent': asked.userAgent,
      cookie: cookiesFor(hostname, jar),
    };
    const path = pathname.slice(1);
    return operate(
      site.name,
      site.service,
      { method, path, query: searchParams, headers, body },
      world,
    );
  };
  const outcome = await ask('GET');
  if (outcome === 'silence') return outcome;
  if (outcome === 'drop') {
    const { offline } = world.settings;
    return answerPage({
      failure: offline ? 'net::ERR_INTERNET_DISCONNECTED' : 'net::ERR_CONNECTION_RESET',
    });
  }

  const app = question.headers.origin ?? '';
  const open = await openSites(new URL(app).hostname, (...frame) => void answerFrame(...frame));
  const [address] = Object.entries(open).find(([, stoodFor]) => stoodFor === origin) ?? [];
  const key = remember({ document: writeDocument(outcome, asked, app), ask });
  return answerPage({ address: `${address}/${key}`, sites: open, status: outcome.status ?? 200 });
}
