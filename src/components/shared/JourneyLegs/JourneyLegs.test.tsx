/*
 * Checks the order of the trains, the class colours, the notes and the link of each direction.
 * Most tests draw the whole component with sample legs, while those on order and colour call
 * getDrawnLegs and serviceClassColour directly. Navigation is mocked, so a press is judged by what
 * is passed to push.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';
import { AOP } from '@/data/bookings/constants';
import type { Leg } from '@/data/bookings/state';

import { aLeg } from '../../../../simulator/samples/aLeg';
import { hours } from '../../../../simulator/samples/durations';
import { getDrawnLegs } from './drawnLegs';
import { JourneyLegs } from './JourneyLegs';
import type { JourneyLegsProps } from './JourneyLegs';
import { serviceClassColour } from './serviceClassColour';

const mockPush = jest.fn();
// Jest lifts this call above the imports and lets its factory use outside variables only if their
// names start with mock. MockPush is read when the hook runs, by which time it has been assigned.
jest.mock('@/core/navigation/useNavigation', () => ({ useNavigation: () => ({ push: mockPush }) }));

const { Core } = Colours;

/**
 * More is spread last, so a journey given there replaces the one built from outbound.
 */
const draw = (outbound: Leg[], more: Partial<JourneyLegsProps> = {}) =>
  render(<JourneyLegs pnr="QWERTY" journey={{ outbound, inbound: [] }} {...more} />);

const getCard = () => screen.getByTestId('outbound-leg-cta');
/**
 * Only a faded card gets a background colour. Giving styles.card one of its own would make every
 * direction count as faded here. The fallback object covers the false entry that an unfaded card
 * has in its style list.
 */
const isFaded = () =>
  getCard()
    .props.style.flat()
    .some((style: object) => Object.hasOwn(style || {}, 'backgroundColor'));

test.each([
  ['STANDARD', Core.SecondaryGreen],
  ['PLUS', Core.SecondaryPlum],
  ['WC_COMP', Core.SecondaryPlum],
  ['ORBELLE', Core.CoreNavy],
  ['UNKNOWN', Core.CoreNavy],
  [undefined, Core.CoreNavy],
])('the class %s is drawn in %s', (code, colour) => {
  expect(serviceClassColour(code).main).toBe(colour);
});

describe('a connecting train', () => {
  const international = aLeg({ from: 'london', to: 'brussels' });
  const routeOf = (legs: Leg[]) => legs.map(({ origin }) => origin?.name);

  test('comes after its train if it leaves from a known station', () => {
    const onwards = aLeg({ from: 'brussels', to: 'anyBelgianStation' });
    // Freezing the list and the train makes an attempt to reorder or change them in place throw,
    // so getDrawnLegs has to build new values.
    const legs = Object.freeze([Object.freeze({ ...international, addOnLeg: onwards })]);
    expect(routeOf(getDrawnLegs(legs))).toEqual([
      "London St Pancras Int'l",
      'Brussels Midi / Zuid',
    ]);
  });

  test('comes before it if it leaves from any Belgian station', () => {
    const there = aLeg({ from: 'anyBelgianStation', to: 'brussels' });
    const legs = [{ ...international, addOnLeg: there }];
    expect(routeOf(getDrawnLegs(legs))).toEqual(['Any Belgian station', "London St Pancras Int'l"]);
  });

  test('also shows if it belongs to the last of several trains', () => {
    const onwards = aLeg({ from: 'brussels', to: 'anyBelgianStation' });
    const legs = [
      aLeg({ from: 'london', to: 'lille' }),
      { ...aLeg({ from: 'lille', to: 'brussels' }), addOnLeg: onwards },
    ];
    // The stations are compared, not the legs, because getDrawnLegs returns a copy of the
    // connecting train with its own addOnLeg cleared.
    expect(getDrawnLegs(legs).at(-1)?.destination?.uic).toBe(onwards.destination?.uic);
  });

  test('shows a note instead of times', () => {
    const onwards = aLeg({ from: 'brussels', to: 'anyBelgianStation' });
    draw([{ ...international, addOnLeg: onwards }]);
    expect(screen.getByText('Any SNCB train')).toBeTruthy();
    // Two trains have four ends, but only the international one has times, which leaves exactly
    // two.
    expect(screen.getAllByText(/^\d\d:\d\d$/)).toHaveLength(2);
  });
});

test('the heading has the class of the main train, and another train its own', () => {
  const business = { classOfService: { code: 'BP', name: 'Business' } } as const;
  const there = aLeg({ from: 'anyBelgianStation', to: 'brussels' });
  // Three trains are drawn, the local one first. The heading skips it and takes Business from the
  // next. The local train has its fixed note instead of a class, the Business train doesn't repeat
  // the heading, and the train to Paris names its own class after its 60 minutes.
  draw([
    { ...aLeg({ from: 'brussels', to: 'london', ...business }), addOnLeg: there },
    aLeg({ from: 'london', to: 'paris', duration: 60 }),
  ]);
  expect(screen.getAllByText(/Business|Standard/).map(({ props }) => props.children)).toEqual([
    'Business',
    '1 hr 0 mins · Standard',
  ]);
});

// 61 gives one whole hour and a remainder of 1. At 45 there is no whole hour, so the hours are
// left out, while a remainder of 0 is still written, as for 120.
test.each([
  [120, '2 hrs 0 mins'],
  [61, '1 hr 1 min'],
  [45, '45 mins'],
])('%p minutes are shown as %p', (duration, text) => {
  draw([aLeg({ duration })]);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a train without a known duration says nothing of it', () => {
  const leg = aLeg();
  // The only train shares its class with the heading, so without a duration its note has no parts
  // and isn't drawn.
  draw([{ ...leg, timing: leg.timing && { ...leg.timing, duration: null } }]);
  expect(screen.queryByText(/min/)).toBeNull();
});

describe('a direction', () => {
  const cancelledByOperator = { products: [{ exchangeOverrideReason: AOP.PRR }] };

  test.each([
    ['that has left', [aLeg({ departsIn: -hours(3) })], true],
    ['that the operator cancelled whole', [aLeg(cancelledByOperator)], true],
    ['with one cancelled train of two', [aLeg({ cancelled: true }), aLeg()], false],
    ['to come', [aLeg()], false],
  ])('%s', (_, legs, faded) => {
    draw(legs);
    expect(isFaded()).toBe(faded);
    // Fading and the link exclude each other here, as none of these bookings is past.
    expect(screen.queryAllByTestId('journey-breakdown-cta')).toHaveLength(faded ? 0 : 1);
  });

  test('opens its breakdown', () => {
    draw([], { journey: { outbound: [], inbound: [aLeg()] } });
    // With outbound empty there is a single link, and getByRole would throw if it found a second
    // button.
    fireEvent.press(screen.getByRole('button'));
    expect(mockPush).toHaveBeenCalledWith({
      name: 'JourneyBreakdownScreen',
      passProps: { pnr: 'QWERTY', defaultOpenDirection: 'inbound' },
    });
  });

  test('of a past booking has no link', () => {
    draw([aLeg()], { past: true });
    // A past booking loses its link but isn't faded for that, since fading depends on the trains
    // alone.
    expect(isFaded()).toBe(false);
    expect(screen.queryByTestId('journey-breakdown-cta')).toBeNull();
  });

  test('without trains isn’t shown', () => {
    draw([], { journey: { outbound: [], inbound: [aLeg()] } });
    expect(screen.queryByTestId('outbound-leg')).toBeNull();
    expect(screen.getByTestId('inbound-leg')).toBeTruthy();
  });
});
