import assert from 'node:assert/strict';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test as nodeTest } from 'node:test';
import type { TestContext } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { chromium } from 'playwright-core';
import type { Browser, BrowserContext, Locator, Page } from 'playwright-core';

import type { WorldDescription } from '../simulator/tools';
import type { RecordedItem, WorldChange } from '../simulator/world';

type Role = Parameters<Page['getByRole']>[0];

export interface Arrival {
  /** The phone's settings in the address: `{ region: 'BE', language: 'nl' }`. */
  address?: Record<string, string>;
  /** The state of the world when the app starts. */
  world?: WorldChange;
  size?: { width: number; height: number };
  timeZone?: string;
  /** False for a computer with a keyboard and a mouse. */
  hasTouch?: boolean;
  /** Addresses that can't be reached, by a part of them. */
  blocked?: RegExp;
}

/** Long enough for a busy machine. If a test waits longer, something is wrong. */
const PATIENCE_MS = 30_000;

const LONGEST_TEST_MS = 180_000;

const PHONE = { width: 390, height: 844 };

function readSetting(name: string): string {
  const value = process.env[name];
  if (!value) throw new Error(`Run the tests with "npm run e2e": ${name} is not set`);
  return value;
}

let browser: Promise<Browser> | undefined;

function connect(): Promise<Browser> {
  browser ??= chromium.connect(readSetting('BROWSER_ADDRESS'));
  return browser;
}

/** Set when failed tests are run again. */
const chosenTitles = process.env.ONLY_TESTS && (JSON.parse(process.env.ONLY_TESTS) as string[]);

/** Node returns a promise that nobody needs to await. */
export function test(title: string, play: (context: TestContext) => Promise<void>): void {
  if (chosenTitles && !chosenTitles.includes(title)) return;
  void nodeTest(title, { timeout: LONGEST_TEST_MS }, play);
}

/** Otherwise the connection would keep the process running. */
after(async () => {
  if (browser) await (await browser).close();
});

/** Repeats a check until it succeeds, since the app reports in the background. */
export async function waitFor<Found>(
  what: string,
  look: () => Promise<Found | false | undefined>,
): Promise<Found> {
  const giveUpAt = Date.now() + PATIENCE_MS;
  while (Date.now() < giveUpAt) {
    const found = await look();
    if (found !== undefined && found !== false) return found;
    await wait(50);
  }
  throw new Error(`Waited in vain for ${what}`);
}

/** Waits until a value is as expected. If the time runs out, the assertion shows the last value. */
export async function seeEqual<Value>(read: () => Promise<Value>, expected: Value): Promise<void> {
  const giveUpAt = Date.now() + PATIENCE_MS;
  let value = await read();
  while (!isDeepStrictEqual(value, expected) && Date.now() < giveUpAt) {
    await wait(50);
    value = await read();
  }
  assert.deepEqual(value, expected);
}

declare global {
  interface Window {
    messages: string[];
  }
}

/**
 * Runs in the page before the app. Toasts disappear by themselves, maybe before a busy machine
 * checks for them.
 */
function keepMessages(): void {
  window.messages = [];
  new MutationObserver(() => {
    for (const { textContent } of document.querySelectorAll('[role=alert]'))
      if (!window.messages.includes(textContent)) window.messages.push(textContent);
  }).observe(document, { childList: true, subtree: true, characterData: true });
}

/** A traveller with their own phone and world, so that tests can run in parallel. */
export class Traveller {
  private constructor(
    private readonly context: BrowserContext,
    public page: Page,
  ) {}

  /** Opens the app on a new phone. */
  static async arrive(test: TestContext, arrival: Arrival = {}): Promise<Traveller> {
    const {
      address = {},
      world,
      size = PHONE,
      timeZone = 'Europe/London',
      hasTouch = true,
      blocked,
    } = arrival;
    const context = await (
      await connect()
    ).newContext({
      baseURL: readSetting('APP_ADDRESS'),
      viewport: size,
      locale: 'en-GB',
      timezoneId: timeZone,
      hasTouch,
    });
    context.setDefaultTimeout(PATIENCE_MS);
    // The compiler adds calls to `__name` to functions sent to a page, which doesn't have it.
    await context.addInitScript('globalThis.__name = value => value');
    await context.addInitScript(keepMessages);
    const traveller = new Traveller(context, await context.newPage());
    test.after(() => traveller.leave(test));
    if (world) await traveller.ask('POST', 'world', world);
    if (blocked) await traveller.page.route(blocked, route => route.abort());
    await traveller.page.goto(`/?${new URLSearchParams(address).toString()}`);
    return traveller;
  }

  /** Finds an element by role and label, if it isn't covered by a sheet. */
  find(role: Role, name: string | RegExp): Locator {
    return this.page
      .getByRole(role, { name, exact: typeof name === 'string' })
      .and(this.page.locator(':not([inert] *)'));
  }

  async press(role: Role, name: string | RegExp): Promise<void> {
    const place = this.find(role, name);
    // While one screen or list replaces another, there can be two for a moment.
    await waitFor(`a single ${role} "${name}"`, async () => (await place.count()) === 1);
    await place.click();
  }

  async see(text: string | RegExp): Promise<void> {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor();
  }

  /** Also finds a message that has already disappeared. */
  async hear(text: string): Promise<void> {
    await waitFor(`the message "${text}"`, () =>
      this.page.evaluate(sought => window.messages.some(said => said.includes(sought)), text),
    );
  }

  /** Closes the app but not the phone, so storage, clock and notifications keep working. */
  async closeApp(): Promise<void> {
    await this.page.goto('/_simulator/phone');
    await waitFor('the app to be gone', async () => {
      const { push } = (await this.ask('GET', 'world')) as WorldDescription;
      return !push.isFollowed;
    });
  }

  async openApp(): Promise<void> {
    await this.page.goto('/');
  }

  /** Closes the tab, and opens the app in a new one, where anybody may sit. */
  async changeTabs(): Promise<void> {
    await this.page.close();
    this.page = await this.context.newPage();
    await this.openApp();
  }

  /** Changes clock, network, flags or faults while the app runs. */
  async changeWorld(change: WorldChange): Promise<void> {
    const { offline, clockOffset } = (await this.ask('POST', 'world', change)) as WorldChange;
    await this.page.evaluate(settings => new BroadcastChannel('simulator').postMessage(settings), {
      offline,
      clockOffset,
    });
  }

  /** Releases the responses held back by a fault. */
  async letGoAnswers(): Promise<void> {
    await this.ask('POST', 'world/letGo', {});
  }

  /** The beginning of the operation's name is enough, such as the method of a page's request. */
  async findHeldAnswer(operation: string): Promise<void> {
    await waitFor(`a held answer to "${operation}"`, async () => {
      const { held } = (await this.ask('GET', 'world')) as WorldDescription;
      return held.find(answer => answer.operation.startsWith(operation));
    });
  }

  /** Everything that the app has sent so far, in order. */
  async readRecords(): Promise<RecordedItem[]> {
    return (await this.ask('GET', 'records')) as RecordedItem[];
  }

  /** Waits for a record with this name, and returns the latest. */
  findRecord(service: string, name: string): Promise<RecordedItem> {
    return waitFor(`"${name}" for ${service}`, async () =>
      (await this.readRecords()).findLast(item => item.service === service && item.name === name),
    );
  }

  private async ask(method: string, tool: string, data?: object): Promise<unknown> {
    const answer = await this.context.request.fetch(`/_simulator/${tool}`, { method, data });
    if (!answer.ok()) throw new Error(`${tool}: ${answer.status()} ${await answer.text()}`);
    return answer.headers()['content-type']?.includes('json') ? answer.json() : undefined;
  }

  private async leave(test: TestContext): Promise<void> {
    if (!hasPassed(test)) {
      const picture = join(tmpdir(), `${test.name.replace(/\W+/g, '-')}.png`);
      await this.page.screenshot({ path: picture });
      console.error(`"${test.name}" ended like this: ${picture}`);
    }
    await this.context.close();
  }
}

/** Missing in Node's types. */
const hasPassed = (test: TestContext) => (test as TestContext & { passed?: boolean }).passed;
