/*
 * Checks the two rules behind the breakdown without rendering anything. getBreakdownEntries is
 * tested for the order of local and main train, getBreakdownDetails for what it shows about a
 * single train. The legs come from aLeg, and describeTrain fills in ordinary values, so that a
 * test names just what matters to it.
 */
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { Leg } from '@/data/bookings/state';

import { aLeg } from '../../../../../simulator/samples/aLeg';
import { getBreakdownEntries } from './breakdownEntries';
import { getBreakdownDetails } from './getBreakdownDetails';

const localTrain = aLeg({ from: 'brussels', to: 'anyBelgianStation' });

// The last column is the isAddon of the entries in order: [false, true] means the main train
// first, then the local one.
test.each([
  ['from Brussels is listed after', localTrain, [false, true]],
  [
    'to Brussels is listed before',
    aLeg({ from: 'anyBelgianStation', to: 'brussels' }),
    [true, false],
  ],
])('a local train %s the main train, on the way out and back', (_, addOnLeg, order) => {
  for (const direction of [OUTBOUND, INBOUND]) {
    const entries = getBreakdownEntries([aLeg({ direction, addOnLeg })]);
    expect(entries.map(({ isAddon }) => isAddon)).toEqual(order);
  }
});

/**
 * Describes a direct train in standard class unless the wish says otherwise. The wish is spread
 * last, so it overrides these defaults, while isAddon has to be set on the leg, where the rule
 * reads it.
 */
const describeTrain = (
  leg: Leg,
  wish: Partial<Parameters<typeof getBreakdownDetails>[0]> & { isAddon?: boolean } = {},
) =>
  getBreakdownDetails({
    leg: { ...leg, isAddon: wish.isAddon ?? false },
    serviceClassCode: 'STANDARD',
    hasAnAddOnLeg: false,
    isDirect: true,
    ...wish,
  });

describe('the free transfer in Brussels', () => {
  const fromBrussels = aLeg({ from: 'brussels', to: 'london' });

  test('is offered with a direct train, at its end in Brussels', () => {
    expect(describeTrain(fromBrussels).showDirectOrignBrusselsMessage).toBe(true);
    expect(describeTrain(fromBrussels).showDirectDestinationBrusselsMessage).toBe(false);
    const there = describeTrain(aLeg({ to: 'brussels' }));
    expect(there.showDirectDestinationBrusselsMessage).toBe(true);
  });

  // Either condition alone is enough to drop the message, as the rule asks for a direct train and
  // no local one.
  test.each([{ isDirect: false }, { hasAnAddOnLeg: true }])('is no topic with %j', wish => {
    expect(describeTrain(fromBrussels, wish).showDirectOrignBrusselsMessage).toBe(false);
  });
});

// Rotterdam tells the two flags apart: it has the gates, but isn't Amsterdam.
test.each([
  ['london', 'amsterdam', true, true],
  ['rotterdam', 'london', true, false],
  ['london', 'paris', false, false],
] as const)('%s to %s: Dutch gates %s, in Amsterdam %s', (from, to, hasGates, isAmsterdam) => {
  expect(describeTrain(aLeg({ from, to }))).toMatchObject({
    showAmsRotMessage: hasGates,
    hasAmsLeg: isAmsterdam,
  });
});

test('a local train shows its own logo, but neither times nor class', () => {
  const shown = describeTrain(localTrain, { isAddon: true });
  // This local train starts in Brussels, so it runs on the outbound side of the main train.
  expect(shown).toMatchObject({ absMessageDirection: 'outbound', showServiceClass: false });
  expect(shown.logo).not.toEqual(describeTrain(aLeg()).logo);
  // One check for three fields: ?? gives the first that is set, so a single time or a duration
  // would make it fail.
  expect(shown.originTime ?? shown.destinationTime ?? shown.duration).toBeUndefined();
});

test('the class of a wheelchair user’s companion isn’t named', () => {
  expect(describeTrain(aLeg(), { serviceClassCode: 'WC_COMP' }).showServiceClass).toBe(false);
});
