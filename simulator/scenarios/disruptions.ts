import type { Scenario } from './scenario';

/** The notice that the operator shows while trains are disrupted. */
export const disruptions = {
  'disruption-notice': {
    title: 'A short disruption notice',
    description: 'Trains leave later today, and one sentence says so.',
  },
  'long-disruption-notice': {
    title: 'A long disruption notice',
    description: 'The notice has a list and two links.',
  },
} satisfies Record<string, Scenario>;
