/*
 * Collects all scenarios in one object and derives from its keys both the type of their names and
 * the check for names from outside. The groups from the other files are spread between the general
 * ones, and the object's order follows that. Names must be unique across all groups, since a later
 * entry silently replaces an earlier one with the same key.
 */
import { days } from '../samples/durations';
import { account } from './account';
import { cancelledTrains } from './cancelledTrains';
import { changedBookings } from './changedBookings';
import { club } from './club';
import { disruptions } from './disruptions';
import { passengerInformation } from './passengerInformation';
import type { Scenario } from './scenario';
import { serviceFaults } from './serviceFaults';
import { sessions } from './sessions';
import { shop } from './shop';
import { tickets } from './tickets';
import { trip } from './trip';

/** The scenarios by the name used in `?scenario=`. Add new ones here. */
export const scenarios = {
  everyday: {
    title: 'Everyday',
    description: 'Every service answers at once, and every feature flag is off.',
  },
  'force-upgrade': {
    title: 'Upgrade required',
    description:
      'The flag for the upgrade screen is on. From the next start, the app shows nothing else.',
    phone: { flags: { 'show-force-upgrade-screen': true } },
  },
  'all-features': {
    title: 'All features on',
    description: 'Every feature flag is on, except the one that forces an upgrade.',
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
    description: 'Every service accepts requests but never answers, as on a bad station network.',
    faults: [{ kind: 'silence' }],
  },
  ...account,
  ...cancelledTrains,
  ...changedBookings,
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
    clockOffset: days(1),
  },
} satisfies Record<string, Scenario>;

/**
 * Stays a union of the exact names because the object is checked with satisfies. An annotation as
 * Record<string, Scenario> would turn it into string.
 */
export type ScenarioName = keyof typeof scenarios;

/**
 * Narrows an unknown value, such as one from an address, before it is used as a key.
 */
export function isScenarioName(name: unknown): name is ScenarioName {
  // Only own keys count: 'toString' is inherited by every object and gives false. The type is
  // tested first because a key is converted to a string, so the array ['offline'] would otherwise
  // pass as 'offline'.
  return typeof name === 'string' && Object.hasOwn(scenarios, name);
}
