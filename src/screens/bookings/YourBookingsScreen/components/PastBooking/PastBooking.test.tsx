/*
 * Checks which train a past booking's card describes, by comparing the texts on the card in the
 * order they are drawn.
 */
import { render, screen } from '@testing-library/react-native';

import { BookingType } from '@/data/bookings/state';
import type { Leg } from '@/data/bookings/state';

import { aBooking } from '../../../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../../../simulator/samples/aLeg';
import { PastBooking } from './PastBooking';

/**
 * Returns the date, the reference, the origin and the destination, in that order, or an empty list
 * if the card draws nothing.
 */
function draw(booking: Parameters<typeof aBooking>[0]) {
  const row = { pnr: 'PST001', lastName: 'Whitcombe', type: BookingType.ACCOUNT };
  render(<PastBooking booking={{ ...row, details: aBooking(booking) }} onPress={jest.fn()} />);
  return screen.queryAllByTestId('corvantaText').map(({ props }) => props.children as string);
}

const on = (departureDate: string | null, leg: Leg = aLeg()): Leg => ({
  ...leg,
  timing: leg.timing && { ...leg.timing, departureDate },
});
const toBrussels = aLeg({ to: 'brussels' });
const toAmsterdam = aLeg({ from: 'brussels', to: 'amsterdam' });

test.each([
  [
    'the first of two trains on one day',
    [on('2023-07-05', toBrussels), on('2023-07-05', toAmsterdam)],
  ],
  [
    'the earlier day, though it stands last',
    [on('2023-07-06', toAmsterdam), on('2023-07-05', toBrussels)],
  ],
  ['the one with a date', [on(null, toAmsterdam), on('2023-07-05', toBrussels)]],
])('a card shows %s', (_, outbound) => {
  // The same texts fit all three cases, since the train to Brussels on 5 July should win each
  // time, whether by position, by date or because the other has no date.
  expect(draw({ outbound })).toEqual([
    '05 Jul 2023',
    'PST001',
    "London St Pancras Int'l",
    'Brussels Midi / Zuid',
  ]);
});

test('shows no date if there is none', () => {
  // The date's text element is still drawn, only empty, so it keeps index 0.
  expect(draw({ outbound: [on(null)] })[0]).toBe('');
});

test('a booking without trains has no card', () => {
  expect(draw({ outbound: [] })).toEqual([]);
});
