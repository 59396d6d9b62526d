import { EventEmitter } from 'node:events';

import type { Phone } from '@/platform/recorder/contract';

import { meetFaults } from './faults';
import type { Fault } from './faults';
import { changePhone, newPhone } from './phone';
import type { PhoneChange } from './phone';
import { scenarios } from './scenarios';
import type { ScenarioName } from './scenarios';
import type { Scenario } from './scenarios/scenario';

/** One thing that the app sent, or one request that a service answered. */
export interface RecordedItem {
  number: number;
  service: string;
  name: string;
  data: unknown;
  /** By the app's own clock, in milliseconds since 1970. */
  at: number;
}

/** An answer that waits until someone lets it go. */
interface HeldAnswer {
  number: number;
  service: string;
  operation: string;
  letGo: () => void;
}

/** What a person or a test can set. */
export interface WorldSettings {
  scenario: ScenarioName;
  offline: boolean;
  clockOffset: number;
  phone: Phone;
  faults: readonly Fault[];
}

export type WorldChange = Partial<Omit<WorldSettings, 'phone'>> & { phone?: PhoneChange };

/** As much as a busy day's tests send; a forgotten tab can't fill the memory. */
const MOST_RECORDS = 2000;

function settle(name: ScenarioName): WorldSettings {
  const scenario: Scenario = scenarios[name];
  return {
    scenario: name,
    offline: scenario.offline ?? false,
    clockOffset: scenario.clockOffset ?? 0,
    phone: changePhone(newPhone, scenario.phone ?? {}),
    faults: scenario.faults ?? [],
  };
}

/** Everything that one browser's services know, so that people and tests don't disturb each other. */
export class World extends EventEmitter<{
  recorded: [RecordedItem];
  forgotten: [];
  changed: [];
}> {
  settings = settle('everyday');
  records: RecordedItem[] = [];
  held: HeldAnswer[] = [];
  private count = 0;
  private parts = new Map<(world: World) => unknown, unknown>();

  now(): Date {
    return new Date(Date.now() + this.settings.clockOffset);
  }

  /**
   * What one service keeps for this browser, made at the first call by the given maker:
   * `const { accounts } = world.part(makeUserPool)`. It lasts until the traveller is a new one.
   */
  part<Part>(make: (world: World) => Part): Part {
    if (!this.parts.has(make)) this.parts.set(make, make(this));
    return this.parts.get(make) as Part;
  }

  play(scenario: ScenarioName): void {
    this.settings = settle(scenario);
    this.letGo();
    this.emit('changed');
  }

  /** A new traveller: nothing that happened before counts. */
  beginAnew(): void {
    this.parts.clear();
    this.forgetRecords();
    this.play('everyday');
  }

  change({ phone = {}, ...change }: WorldChange): void {
    this.settings = {
      ...this.settings,
      ...change,
      phone: changePhone(this.settings.phone, phone),
    };
    this.emit('changed');
  }

  record(item: Omit<RecordedItem, 'number'>): void {
    const recorded = { number: ++this.count, ...item };
    this.records.push(recorded);
    if (this.records.length > MOST_RECORDS) this.records.shift();
    this.emit('recorded', recorded);
  }

  forgetRecords(): void {
    this.records = [];
    this.emit('forgotten');
  }

  meetFaults(service: string, operation: string): Fault[] {
    const { met, left } = meetFaults(this.settings.faults, service, operation);
    this.settings = { ...this.settings, faults: left };
    return met;
  }

  hold(service: string, operation: string): Promise<void> {
    return new Promise(resolve => {
      this.held.push({ number: ++this.count, service, operation, letGo: resolve });
      this.emit('changed');
    });
  }

  /** Lets go the answer with this number, or every held answer in the order of the requests. */
  letGo(number?: number): void {
    const isMeant = (answer: HeldAnswer) => number === undefined || answer.number === number;
    const freed = this.held.filter(isMeant);
    this.held = this.held.filter(answer => !isMeant(answer));
    freed.forEach(answer => answer.letGo());
    if (freed.length > 0) this.emit('changed');
  }
}
