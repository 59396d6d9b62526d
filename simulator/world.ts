import { EventEmitter } from 'node:events';

import type { Phone } from '@/platform/recorder/contract';
import { newPhone } from '@/platform/recorder/newPhone';

import { makeBookings } from './bookings';
import { meetFaults } from './faults';
import type { Fault } from './faults';
import { changePhone } from './phone';
import type { PhoneChange } from './phone';
import { scenarios } from './scenarios';
import type { ScenarioName } from './scenarios';
import type { Scenario } from './scenarios/scenario';

/** A record of something that the app sent, or of a request that a service answered. */
export interface RecordedItem {
  number: number;
  service: string;
  name: string;
  data: unknown;
  /** The app's time, in milliseconds since 1970. */
  at: number;
}

/** A response that is held back until someone releases it. */
interface HeldAnswer {
  number: number;
  service: string;
  operation: string;
  letGo: () => void;
}

/** The settings that a person or a test can change. */
export interface WorldSettings {
  scenario: ScenarioName;
  offline: boolean;
  clockOffset: number;
  phone: Phone;
  faults: readonly Fault[];
}

export type WorldChange = Partial<Omit<WorldSettings, 'phone'>> & { phone?: PhoneChange };

/** Enough for many tests, but not so much that a forgotten tab fills the memory. */
const MOST_RECORDS = 2000;

function settle(name: ScenarioName, { permissions } = newPhone): WorldSettings {
  const scenario: Scenario = scenarios[name];
  return {
    scenario: name,
    offline: scenario.offline ?? false,
    clockOffset: scenario.clockOffset ?? 0,
    phone: changePhone({ ...newPhone, permissions }, scenario.phone ?? {}),
    faults: scenario.faults ?? [],
  };
}

/** The state of all services for one browser, so that people and tests don't affect each other. */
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
   * One service's state for this browser, such as `world.part(makeAccounts)`. It is created at the
   * first call, and deleted when a new traveller starts.
   */
  part<Part>(make: (world: World) => Part): Part {
    if (!this.parts.has(make)) this.parts.set(make, make(this));
    return this.parts.get(make) as Part;
  }

  /** The phone keeps its permissions. */
  play(scenario: ScenarioName, phone = this.settings.phone): void {
    this.settings = settle(scenario, phone);
    const { bookings = {} }: Scenario = scenarios[scenario];
    for (const [reference, change] of Object.entries(bookings)) {
      const record = this.part(makeBookings).get(reference);
      if (record) record.booking = change(record.booking);
    }
    this.letGo();
    this.emit('changed');
  }

  /** Starts over with a new traveller, and deletes everything else. */
  beginAnew(): void {
    this.parts.clear();
    this.forgetRecords();
    this.play('everyday', newPhone);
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

  /** Releases the response with this number, or all held ones in order. */
  letGo(number?: number): void {
    const isMeant = (answer: HeldAnswer) => number === undefined || answer.number === number;
    const freed = this.held.filter(isMeant);
    this.held = this.held.filter(answer => !isMeant(answer));
    freed.forEach(answer => answer.letGo());
    if (freed.length > 0) this.emit('changed');
  }
}
