/*
 * Stands between the app and the services, and decides whether the app gets the real answer, a
 * changed one or none. The faults that the world has for an operation are fetched once, then used
 * to replace the answer, add errors to it, delay it or lose it. Being offline takes precedence
 * over all of this. Requests that go through `operate` are also recorded with their result.
 */
import { setTimeout as wait } from 'node:timers/promises';

import { isRecord, json, nameOperation, readJson } from './exchange';
import type { Answer, Question } from './exchange';
import type { Fault } from './faults';
import type { Service } from './service';
import type { World } from './world';

/** What the app gets: a response, none at all, or a broken connection. */
export type Outcome = Answer | 'silence' | 'drop';

/** Passes a request to a service, with the faults of the scenario. */
export async function transmit(
  name: string,
  service: Service,
  question: Question,
  world: World,
): Promise<Outcome> {
  const isOffline = () => world.settings.offline;
  const outcome = isOffline() ? 'drop' : await meet(name, service, question, world);
  // Asked again because a delay or hold can last long enough for the network setting to change. By
  // then the service may have done its work, and only its answer is lost.
  return isOffline() ? 'drop' : outcome;
}

/** Does the same, and adds the request to the recorder. */
export async function operate(
  name: string,
  service: Service,
  question: Question,
  world: World,
): Promise<Outcome> {
  const outcome = await transmit(name, service, question, world);
  // Recorded after the outcome is known, so a held request appears once it is released, with the
  // time of its end.
  world.record({
    service: 'requests',
    name: nameOperation(question),
    data: {
      service: name,
      result: typeof outcome === 'string' ? outcome : (outcome.status ?? 200),
      headers: ownHeaders(question),
      body: readJson(question.body) ?? question.body,
    },
    at: world.now().getTime(),
  });
  return outcome;
}

async function meet(
  name: string,
  service: Service,
  question: Question,
  world: World,
): Promise<Outcome> {
  const operation = nameOperation(question);
  const faults = world.meetFaults(name, operation);
  // A failure takes the place of the service, which then isn't called and changes nothing.
  const outcome = findFailure(faults) ?? withErrors(faults, await service(question, world));
  // Waits one after the other, so delays of 300 and 500 ms add up to 800 ms. They also apply to a
  // failure found above.
  for (const fault of faults) {
    if (fault.kind === 'delay') await wait(fault.ms);
    if (fault.kind === 'hold') await world.hold(name, operation);
  }
  if (faults.some(({ kind }) => kind === 'stopWaiting')) return tooSlow;
  // Unlike the fault `drop`, this one comes after the service has run, so its changes remain
  // although the app sees a broken connection.
  return faults.some(({ kind }) => kind === 'loseAnswer') ? 'drop' : outcome;
}

const tooSlow = json({ data: null, errors: [{ message: 'The service took too long' }] });

/**
 * The first fault that decides the answer wins, and later ones are ignored.
 */
function findFailure(faults: Fault[]): Outcome | undefined {
  for (const fault of faults) {
    if (fault.kind === 'answer') return fault.answer;
    if (fault.kind === 'silence' || fault.kind === 'drop') return fault.kind;
  }
  return undefined;
}

/**
 * Keeps the data of the answer and puts the errors of all such faults beside it, in place of any
 * that it had. A body that isn't a JSON object is left as it is.
 */
function withErrors(faults: Fault[], answer: Answer): Answer {
  const errors = faults.flatMap(fault => (fault.kind === 'errors' ? fault.errors : []));
  const content = errors.length > 0 && readJson(String(answer.body));
  return isRecord(content) ? { ...answer, body: JSON.stringify({ ...content, errors }) } : answer;
}

/** Headers that browsers add by themselves aren't interesting. */
const BROWSER_HEADER =
  /^(sec-|accept|connection|content-length|cookie|host|origin|pragma|cache-control|referer|user-agent|dnt)/;

function ownHeaders({ headers }: Question): Record<string, unknown> {
  return Object.fromEntries(Object.entries(headers).filter(([name]) => !BROWSER_HEADER.test(name)));
}
