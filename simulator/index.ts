/*
 * Receives the requests of the development server or the tests and gives each one to the part of
 * the simulator that its address names. The world is found first, then the body is read, and the
 * first part of the path selects a service. Services go through fault handling and the recorder,
 * and `outside` only through fault handling. Streams and the web view have their own handlers, and
 * what remains is tried as a tool and then as a page.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

import { readQuestion, send } from './exchange';
import type { Question } from './exchange';
import { operate, transmit } from './operate';
import type { Outcome } from './operate';
import { answerAppScript, answerPage } from './pages';
import { followPhone } from './push';
import { outside, services } from './services';
import { follow } from './stream';
import { answerTool, pageSettings } from './tools';
import { openPage } from './webView';
import type { World } from './world';
import { findWorld } from './worlds';

const ADDRESS = '/_simulator/';

/**
 * Handles all addresses below `/_simulator/`, and passes the others on: to the bundler on the
 * development server, or to the exported app in tests and benchmarks.
 */
export function simulate(
  request: IncomingMessage,
  response: ServerResponse,
  next: () => void,
): void {
  // The request has only a path, and `URL` needs a base to parse it. The host given here is never
  // used.
  const path = new URL(request.url ?? '/', 'http://simulator').pathname;
  if (!path.startsWith(ADDRESS)) return next();
  const world = findWorld(request, response);
  readQuestion(request, path.slice(ADDRESS.length))
    .then(question => answer(question, world, response))
    .catch((error: unknown) => {
      console.error(`The simulator failed at ${path}`, error);
      // After the headers are sent, as with a stream, the status can't be changed any more.
      if (!response.headersSent) send(response, { status: 500, body: String(error) });
    });
}

/** Not sent as a broken connection, since browsers repeat such requests. */
const breakOff = ({ socket }: ServerResponse) => socket?.end('No network\r\n\r\n');

function reply(response: ServerResponse, outcome: Outcome): void {
  // For silence nothing is written or closed, so the app keeps waiting until it gives up.
  if (outcome === 'drop') breakOff(response);
  else if (outcome !== 'silence') send(response, outcome);
}

async function answer(question: Question, world: World, response: ServerResponse): Promise<void> {
  // For "a/b/c" the name is "a", and the service gets "b/c" as its path.
  const [name = '', ...rest] = question.path.split('/');
  const service = services[name];
  if (service) {
    const outcome = await operate(name, service, { ...question, path: rest.join('/') }, world);
    reply(response, outcome);
  } else if (name === 'outside') {
    reply(response, await transmit(name, outside, question, world));
  } else if (question.path === 'stream') {
    follow(world, response);
  } else if (question.path === 'push/stream') {
    followPhone(world, response);
  } else if (question.path === 'webView') {
    const page = await openPage(question, world);
    if (page !== 'silence') send(response, page);
  } else if (question.path === 'app.js') {
    send(response, answerAppScript(pageSettings(world)));
  } else {
    const tool = answerTool(question, world);
    send(response, tool ?? answerPage(question.path));
  }
}
