/*
 * Looks up a request's method and path in a table of handlers, which read or change the one world
 * they are given. Handlers that change the world's scenario or settings mostly answer with its new
 * description, so that the recorder page can redraw from the answer, while those for records and
 * cookies answer with nothing. The body is checked to be a record before a handler runs, but each
 * handler checks the fields it depends on.
 */
import { REGISTERED_SCREENS } from '@/core/navigation/names';
import type { SessionCookie } from '@/platform/cookies/contract';

import { isRecord, json, nothing, readJson } from './exchange';
import type { Answer, Question } from './exchange';
import type { PageSettings } from './pages/shared';
import { describePush, getPushContact, sendNotification, tellPushService } from './push';
import { describeSampleCustomers } from './samples/customers';
import { isScenarioName, scenarios } from './scenarios';
import { makeCookieJar } from './webView/cookies';
import type { World, WorldChange } from './world';

/** The world's state for the recorder page, including the clock that the app's page uses. */
export function describe(world: World) {
  // Later keys win over settings of the same name. Held requests are cut down to three fields, of
  // which the number is what "POST world/letGo" takes.
  return {
    ...world.settings,
    held: world.held.map(({ number, service, operation }) => ({ number, service, operation })),
    scenarios,
    push: describePush(world),
    customers: describeSampleCustomers(),
    screens: REGISTERED_SCREENS,
  };
}

/**
 * Derived from the function, so a field added there is known to the users of this type too.
 */
export type WorldDescription = ReturnType<typeof describe>;

/** The settings for the app's own page. */
export function pageSettings({ settings: { offline, clockOffset } }: World): PageSettings {
  return { offline, clockOffset };
}

type Tool = (content: Record<string, unknown>, world: World) => Answer;

/**
 * The requests by which app, recorder page and tests control the world. They also work while the
 * simulated network is down.
 */
const tools: Record<string, Tool> = {
  'GET phone': (_, world) => json(world.settings.phone),
  'POST phone/permissions': (permissions, world) => {
    // The whole body counts as the permissions, without a key around them.
    world.change({ phone: { permissions } });
    return nothing;
  },
  'POST record': ({ service, name, data, at }, world) => {
    if (typeof service !== 'string' || typeof name !== 'string') return badRequest('No name');
    // Without a time of its own, an entry gets the world's time, which may be shifted from the
    // real one.
    world.record({
      service,
      name,
      data,
      at: typeof at === 'number' ? at : world.now().getTime(),
    });
    // The entry is recorded first. The push service is told only if the data is a record.
    if (service === 'push' && isRecord(data)) tellPushService(world, name, data);
    return nothing;
  },
  'POST cookies': ({ list }, world) => {
    for (const cookie of list as SessionCookie[])
      world.part(makeCookieJar).set(cookie.name, cookie);
    return nothing;
  },
  'DELETE cookies': (_, world) => {
    world.part(makeCookieJar).clear();
    return nothing;
  },
  'GET push/contact': (_, world) => json(getPushContact(world)),
  'POST push/send': ({ message, audience }, world) =>
    sendNotification(world, String(message), String(audience))
      ? json(describePush(world))
      : badRequest('No such message or audience'),
  'GET records': (_, world) => json(world.records),
  'DELETE records': (_, world) => {
    world.forgetRecords();
    return nothing;
  },
  'GET world': (_, world) => json(describe(world)),
  'POST world': ({ scenario, ...change }, world) => {
    // The scenario starts before the other changes, which then apply on top of it. An unknown name
    // returns early, so nothing has changed by then.
    if (scenario !== undefined) {
      if (!isScenarioName(scenario)) return unknownScenario;
      world.play(scenario);
    }
    world.change(change as WorldChange);
    return json(describe(world));
  },
  /** From the app's address. A reload doesn't reset changes made since the scenario started. */
  'POST world/scenario': ({ scenario }, world) => {
    if (!isScenarioName(scenario)) return unknownScenario;
    if (world.settings.scenario !== scenario) world.play(scenario);
    return json(pageSettings(world));
  },
  'POST world/anew': (_, world) => {
    world.beginAnew();
    return json(describe(world));
  },
  'POST world/letGo': ({ number }, world) => {
    world.letGo(typeof number === 'number' ? number : undefined);
    return json(describe(world));
  },
};

/** Undefined if there is no such tool. */
export function answerTool(question: Question, world: World): Answer | undefined {
  // Method "POST" and path "world/letGo" give the key "POST world/letGo", so paths have no leading
  // slash here.
  const tool = tools[`${question.method} ${question.path}`];
  if (!tool) return undefined;
  // An empty body counts as an empty record, so that GET and DELETE need none.
  const content = readJson(question.body || '{}');
  return isRecord(content) ? tool(content, world) : badRequest('No JSON record');
}

/**
 * Built while the module loads, which works because badRequest is a hoisted function declaration.
 * The handlers above read it only when a request comes in.
 */
const unknownScenario = badRequest(`Scenarios are ${Object.keys(scenarios).join(', ')}`);

function badRequest(reason: string): Answer {
  return { status: 400, headers: { 'Content-Type': 'text/plain' }, body: reason };
}
