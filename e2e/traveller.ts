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

interface Arrival {
  /** What the address says of the phone: `{ region: 'BE', language: 'nl' }`. */
  address?: Record<string, string>;
  /** How the world is when the app starts. */
  world?: WorldChange;
  size?: { width: number; height: number };
  timeZone?: string;
}

/** A test that waits this long has found a fault, also on a busy machine. */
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

/** Set when failed tests are played once more. */
const chosenTitles = process.env.ONLY_TESTS && (JSON.parse(process.env.ONLY_TESTS) as string[]);

/** Node answers with a promise that nobody has to wait for. */
export function test(title: string, play: (context: TestContext) => Promise<void>): void {
  if (chosenTitles && !chosenTitles.includes(title)) return;
  void nodeTest(title, { timeout: LONGEST_TEST_MS }, play);
}

/** The connection would keep the finished tests running. */
after(async () => {
  if (browser) await (await browser).close();
});

/** Looks again and again, since the app reports behind its screens. */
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

/** What the app is still on its way to. In the end the last answer says what was wrong with it. */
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

/** Runs in the page before the app: a toast leaves by itself, maybe before a busy machine looks. */
function keepMessages(): void {
  window.messages = [];
  new MutationObserver(() => {
    for (const { textContent } of document.querySelectorAll('[role=alert]'))
      if (!window.messages.includes(textContent)) window.messages.push(textContent);
  }).observe(document, { childList: true, subtree: true, characterData: true });
}

/** A traveller with a phone and a world of her own: tests can run side by side. */
export class Traveller {
  private constructor(
    private readonly context: BrowserContext,
    readonly page: Page,
  ) {}

  /** Opens the app as on a phone where it was never opened before. */
  static async arrive(test: TestContext, arrival: Arrival = {}): Promise<Traveller> {
    const { address = {}, world, size = PHONE, timeZone = 'Europe/London' } = arrival;
    const context = await (
      await connect()
    ).newContext({
      baseURL: readSetting('APP_ADDRESS'),
      viewport: size,
      locale: 'en-GB',
      timezoneId: timeZone,
      hasTouch: true,
    });
    context.setDefaultTimeout(PATIENCE_MS);
    // Functions that are sent to a page carry a mark of our own compiler, which the page doesn't know.
    await context.addInitScript('globalThis.__name = value => value');
    await context.addInitScript(keepMessages);
    const traveller = new Traveller(context, await context.newPage());
    test.after(() => traveller.leave(test));
    if (world) await traveller.ask('POST', 'world', world);
    await traveller.page.goto(`/?${new URLSearchParams(address).toString()}`);
    return traveller;
  }

  /** What a person finds by its role and its spoken label, and not what a sheet covers. */
  find(role: Role, name: string | RegExp): Locator {
    return this.page
      .getByRole(role, { name, exact: typeof name === 'string' })
      .and(this.page.locator(':not([inert] *)'));
  }

  async press(role: Role, name: string | RegExp): Promise<void> {
    await this.find(role, name).click();
  }

  async see(text: string | RegExp): Promise<void> {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor();
  }

  /** Finds a message also when it has left again. */
  async hear(text: string): Promise<void> {
    await waitFor(`the message "${text}"`, () =>
      this.page.evaluate(sought => window.messages.some(said => said.includes(sought)), text),
    );
  }

  /** The phone stays on: its storage, its clock and its notifications can be reached. */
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

  /** Changes clock, network, flags or faults while the app runs. */
  async changeWorld(change: WorldChange): Promise<void> {
    const { offline, clockOffset } = (await this.ask('POST', 'world', change)) as WorldChange;
    await this.page.evaluate(settings => new BroadcastChannel('simulator').postMessage(settings), {
      offline,
      clockOffset,
    });
  }

  /** Lets go the answers that a fault holds back. */
  async letGoAnswers(): Promise<void> {
    await this.ask('POST', 'world/letGo', {});
  }

  async findHeldAnswer(operation: string): Promise<void> {
    await waitFor(`a held answer to "${operation}"`, async () => {
      const { held } = (await this.ask('GET', 'world')) as WorldDescription;
      return held.find(answer => answer.operation === operation);
    });
  }

  /** Everything that the app has sent so far, in its order. */
  async readRecords(): Promise<RecordedItem[]> {
    return (await this.ask('GET', 'records')) as RecordedItem[];
  }

  /** The latest record of this name, as soon as there is one. */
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

/** Node's types don't know yet that a test tells how it went. */
const hasPassed = (test: TestContext) => (test as TestContext & { passed?: boolean }).passed;
