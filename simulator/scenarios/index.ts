import { account } from './account';
import { club } from './club';
import { disruptions } from './disruptions';
import { passengerInformation } from './passengerInformation';
import type { Scenario } from './scenario';
import { serviceFaults } from './serviceFaults';
import { sessions } from './sessions';
import { shop } from './shop';
import { tickets } from './tickets';
import { trip } from './trip';

const HOUR_MS = 3_600_000;

/** The scenarios by the name used in `?scenario=`. Add new ones here. */
export const scenarios = {
  everyday: {
    title: 'Everyday',
    description: 'Every service answers at once, every feature flag is off.',
  },
  'force-upgrade': {
    title: 'Upgrade required',
    description: 'The flag for the upgrade screen is on: at the next start nothing else shows.',
    phone: { flags: { 'show-force-upgrade-screen': true } },
  },
  'all-features': {
    title: 'All features on',
    description: 'Every feature flag is on, but the one that forces an upgrade.',
    phone: {
      flags: {
        'show-promo-widget': true,
        'show-lowest-fare-finder': true,
        'show-lowest-fare-finder-widget': true,
        'use-iclp-loyalty-system': true,
        'include-special-character-for-password-requirements': true,
      },
    },
  },
  offline: {
    title: 'No network',
    description: 'Every service call fails and the phone reports that it is offline.',
    offline: true,
  },
  'gateway-down': {
    title: 'Gateway fails',
    description: 'The gateway answers every operation with status 500.',
    faults: [{ service: 'gateway', kind: 'answer', answer: { status: 500 } }],
  },
  silent: {
    title: 'Nobody answers',
    description: 'Every service takes requests and stays silent, as on a station’s network.',
    faults: [{ kind: 'silence' }],
  },
  ...account,
  ...club,
  ...disruptions,
  ...passengerInformation,
  ...serviceFaults,
  ...sessions,
  ...shop,
  ...tickets,
  ...trip,
  slow: {
    title: 'Slow network',
    description: 'Every service takes three seconds longer.',
    faults: [{ kind: 'delay', ms: 3000 }],
  },
  tomorrow: {
    title: 'Tomorrow',
    description: 'Every clock is a day ahead.',
    clockOffset: 24 * HOUR_MS,
  },
} satisfies Record<string, Scenario>;

export type ScenarioName = keyof typeof scenarios;

export function isScenarioName(name: unknown): name is ScenarioName {
  return typeof name === 'string' && Object.hasOwn(scenarios, name);
}
