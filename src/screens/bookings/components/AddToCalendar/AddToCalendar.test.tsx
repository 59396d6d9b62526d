/*
 * Presses the real button and sheet while the phone's calendar is mocked, and reads the outcome
 * from the events handed to it. The legs are timed relative to now, so each test chooses what is
 * left to travel by how many hours ago or ahead a leg departs.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { BookingType } from '@/data/bookings/state';
import type { Leg } from '@/data/bookings/state';
import { setTranslationsLocale } from '@/localisation';
import { presentCalendarEvent } from '@/platform/calendar';

import { AddToCalendar } from '.';
import { aBooking } from '../../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../../simulator/samples/aLeg';
import { hours } from '../../../../../simulator/samples/durations';

jest.mock('@/platform/calendar', () => ({
  presentCalendarEvent: jest.fn(() => Promise.resolve({ action: 'SAVED' })),
}));

const present = jest.mocked(presentCalendarEvent);

beforeEach(() => {
  // Forgets the calls of the previous test but keeps the mocked answer.
  present.mockClear();
  setTranslationsLocale('en-GB');
});

/**
 * With initial metrics the provider draws its children at once instead of waiting for a native
 * measurement.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

function draw(outbound: Leg[], inbound: Leg[] = []) {
  const details = aBooking({ outbound, inbound });
  const booking = { details, lastName: 'Whitcombe', type: BookingType.MANUAL };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AddToCalendar booking={booking} locale="uk-en" />
    </SafeAreaProvider>,
  );
}

const press = (id: string) => fireEvent.press(screen.getByTestId(`button-action-${id}`));
/**
 * An event's location is the station where the remaining journey starts, which tells the
 * directions and changes apart.
 */
const getAddedDepartures = () => present.mock.calls.map(([{ location }]) => location);

const arrived = aLeg({ to: 'brussels', departsIn: -hours(5) });
const onwards = aLeg({ from: 'brussels', to: 'cologne', departsIn: hours(1) });
const back = aLeg({ from: 'paris', to: 'london', departsIn: hours(30) });

test.each([
  ['the way out', [aLeg()], [], "London St Pancras Int'l"],
  ['the way back', [arrived], [back], 'Paris Gare du Nord'],
  ['the train after the change', [arrived, onwards], [], 'Brussels Midi / Zuid'],
  [
    'the train that isn’t cancelled',
    [aLeg({ cancelled: true }), onwards],
    [],
    'Brussels Midi / Zuid',
  ],
])(
  'if only %s is left it is added at once, and once with a double tap',
  (_, outbound, inbound, departure) => {
    draw(outbound, inbound);
    press('addToCalendar');
    // The second press comes at once and must not add a second event.
    press('addToCalendar');
    expect(getAddedDepartures()).toEqual([departure]);
  },
);

test('with two directions the traveller can add both, one after the other', () => {
  draw([aLeg()], [back]);
  press('addToCalendar');
  expect(present).not.toHaveBeenCalled();
  // The sheet stays open after the first choice, and a press for the other direction doesn't count
  // as a double tap.
  press('addToCalendarOutbound');
  press('addToCalendarInbound');
  expect(getAddedDepartures()).toEqual(["London St Pancras Int'l", 'Paris Gare du Nord']);
});

test('a past journey has no button', () => {
  // The way back has a route but no times, so it doesn't count as left to travel.
  draw([arrived], [{ ...back, timing: null }]);
  expect(screen.queryByRole('button')).toBeNull();
});
