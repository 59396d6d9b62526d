/*
 * Renders StatusGauge with a real store and checks the text, fill and colour of each gauge. A test
 * first calls draw, which stores a sample customer with changed points and renders. It then reads
 * the screen, where readArcs turns the drawing props back into percentages. Gauges and arcs are
 * compared in the order in which they are drawn.
 */
import { render, screen } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { Provider } from 'react-redux';

import { Colours } from '@/components/shared/tokens';
import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';
import type { LoyaltyTier } from '@/data/customer/state';

import { sampleCustomers } from '../../../../simulator/samples/customers';
import { StatusGauge } from './StatusGauge';

const { CoreBlue, CoreCream, CoreNavy } = Colours.Core;
const { Charcoal } = Colours.Greyscale;
const { PlumShade30 } = Colours.Shades;

type Member = 'tier1' | 'tier2' | 'tier3' | 'tier4' | 'tier5' | 'loyaltyUnavailable';

/**
 * Changes a copy of the sample, so the tests don't affect each other. The points default to zero.
 */
function draw(member: Member, statusPoints = 0, changedTier: Partial<LoyaltyTier> = {}) {
  const store = createStore();
  const customer = sampleCustomers[member];
  const loyalty = customer.profile?.loyalty;
  // A missing tier stays missing. The changed fields come last, so a case can replace the fixed
  // date, for instance with null.
  const tier = loyalty?.tier && {
    ...loyalty.tier,
    pointsResetDate: '2027-03-14',
    ...changedTier,
  };
  // A customer without a profile or a membership keeps that gap, which the last test relies on.
  const profile = customer.profile && {
    ...customer.profile,
    loyalty: loyalty && { ...loyalty, statusPoints, tier: tier ?? null },
  };
  // Dispatched before rendering, so that the first drawing already has the member.
  store.dispatch(updateUser({ data: { ...customer, profile } }));
  render(
    <Provider store={store}>
      <StatusGauge />
    </Provider>,
  );
}

/** How far each arc is filled, in percent, and its colour. */
const readArcs = () =>
  screen.getAllByTestId('gauge-fill').map(({ props }) => {
    // Repeats the radius of Arc and must change along with it.
    const half = Math.PI * 99;
    // Arc shifts its dash by the unfilled share of the half circle, and this reverses it: 1000 of
    // 2900 points leave 65.5 percent unfilled, which gives 34 after rounding. The stroke is a
    // processed colour, so expected colours go through processColor too.
    return [Math.round(100 - (props.strokeDashoffset / half) * 100), props.stroke.payload];
  });

const keeps300 = { pointsToRemainInTier: 300 };

// Each case has the arguments for draw, the text of each gauge and its arc. The texts run together
// without spaces: "Dorance0500" is the tier, the lower end 0 and the upper end 500.
test.each<[string, Parameters<typeof draw>, string[], [number, string][]]>([
  [
    'on the way to the second tier',
    ['tier1', 120],
    ['MOVE UP TODorance0500Earn another 380 status points by 14 Mar 2027'],
    [[24, CoreBlue]],
  ],
  [
    'past the end of the first tier',
    ['tier1', 620],
    ['SUCCESS!Dorance0500You have enough points to stay in Ambrelle'],
    [[100, CoreBlue]],
  ],
  [
    'who may lose the second tier',
    ['tier2', 200, keeps300],
    [
      'STAY INDorance0300Earn another 100 status points by 14 Mar 2027',
      'MOVE UP TOVelline3002900Earn another 2700 status points by 14 Mar 2027',
    ],
    [
      [67, PlumShade30],
      [0, CoreCream],
    ],
  ],
  [
    'who keeps the second tier',
    ['tier2', 1000, keeps300],
    [
      'SUCCESS!Dorance0300You have enough points to stay in Dorance',
      'MOVE UP TOVelline3002900Earn another 1900 status points by 14 Mar 2027',
    ],
    [
      [100, PlumShade30],
      [34, CoreCream],
    ],
  ],
  [
    'who needs more to stay than to move up',
    ['tier2', 3000, { pointsToRemainInTier: 4000 }],
    [
      'STAY INDorance04000Earn another 1000 status points by 14 Mar 2027',
      'MOVE UP TOVelline40002900Earn another 0 status points by 14 Mar 2027',
    ],
    [
      [75, PlumShade30],
      [0, CoreCream],
    ],
  ],
  [
    'who has nothing to keep',
    ['tier3', 2500, { pointsToRemainInTier: 0 }],
    ['MOVE UP TOSorane05000Earn another 2500 status points by 14 Mar 2027'],
    [[50, CoreCream]],
  ],
  [
    'of the fourth tier, without a renewal',
    ['tier4', 0, { pointsResetDate: null }],
    ['STAY INSorane05000'],
    [[0, Charcoal]],
  ],
])('a member %s', (_, member, gauges, arcs) => {
  draw(...member);
  const drawn = screen.getAllByTestId('statusGauge_gauge');
  // The loop below visits only the expected gauges, so a surplus one has to be caught here.
  expect(drawn).toHaveLength(gauges.length);
  for (const [index, gauge] of gauges.entries()) expect(drawn[index]).toHaveTextContent(gauge);
  expect(readArcs()).toEqual(arcs.map(([filled, colour]) => [filled, processColor(colour)]));
});

test('an arc too pale for its background has an outline, which ends where it ends', () => {
  draw('tier3', 2500, { pointsToRemainInTier: 0 });
  const { stroke, strokeDasharray } = screen.getByTestId('gauge-outline').props;
  expect(stroke.payload).toBe(processColor(CoreNavy));
  // 2500 of 5000 points fill half of the arc, and the outline reaches one unit further.
  expect(Number(strokeDasharray[0])).toBeCloseTo((Math.PI * 99) / 2 + 1);
});

test('the highest tier has no gauge, since nothing can be earned there', () => {
  draw('tier5', 6200);
  // The renewal text proves that the panel itself was drawn, so the missing gauge isn't just an
  // empty screen.
  expect(screen.getByText(/Membership renews/)).toBeTruthy();
  expect(screen.queryByTestId('statusGauge_gauge')).toBeNull();
});

test('a customer without a membership has none', () => {
  draw('loyaltyUnavailable');
  expect(screen.toJSON()).toBeNull();
});
