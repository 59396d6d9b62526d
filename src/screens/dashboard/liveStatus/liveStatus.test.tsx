/*
 * Tests the station labels, the reading of origin and destination, the station notice and the
 * lightbox. The bookings are built from small legs that hold only the fields the code reads. The
 * lightbox tests render the real component with the real texts, so they also cover
 * describeLiveStatus and the helpers it calls.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { bookingDetailsType } from '@/data/bookings/legacyShapes';

import { getOriginDestination, shouldShowStationInfoNotification } from './legs';
import { MoreInformationLightbox } from './MoreInformationLightbox';
import { flattenStation, getCityLabel, getStationLabel } from './stationLabels';

/**
 * The codes 1 and 2 match none of the "any station" codes, so the city names come through
 * unchanged.
 */
const aLeg = (from: string, to: string) => ({
  info: { origin: { code: '1', cityName: from }, destination: { code: '2', cityName: to } },
});
/**
 * The cast allows a passenger with just the fields a test needs, or none at all.
 */
const aBooking = (passenger: object) =>
  ({ passengers: [passenger] }) as unknown as Pick<bookingDetailsType, 'passengers'>;

/**
 * Two legs, so that a test can tell the last destination, Cologne, from the first, Brussels.
 */
const outbound = { legs: [aLeg('London', 'Brussels'), aLeg('Brussels', 'Cologne')] };
const there = aBooking({ outbound });
/**
 * The way back starts in Paris and not in Cologne, which shows which of the two journeys gave the
 * destination.
 */
const return_ = aBooking({ outbound, inbound: { legs: [aLeg('Paris', 'London')] } });

// The first code is a string and the others are numbers, as both forms must match. The last one is
// an ordinary station, which keeps its given name.
test.each([
  ['88999999', 'Any Belgian station', 'Any Belgian station (via Brussels)'],
  [84555555, 'Netherlands (Any)', 'Via Amsterdam'],
  [84666666, 'Netherlands (Any)', 'Via Rotterdam'],
  [84999999, 'Netherlands (Any)', 'Via Brussels'],
  [8814001, 'Given', 'Given'],
])('the stations behind %s have a city and a name', (code, city, station) => {
  expect(getCityLabel(code, 'Given')).toBe(city);
  expect(getStationLabel(code, 'Given')).toBe(station);
});

test('an empty name gives the fallback, and only a prefix gives flat fields', () => {
  expect(getCityLabel(8814001, '', 'Brussels')).toBe('Brussels');
  expect(flattenStation({ uic: 7 })).toEqual({});
  // The other keys are present too, with undefined values, so only the one that was given is
  // compared.
  expect(flattenStation({ uic: 7 }, 'origin')).toMatchObject({ origin_uic: 7 });
});

test('a return journey ends where the way back begins', () => {
  expect(getOriginDestination(there)?.destination?.cityName).toBe('Cologne');
  expect(getOriginDestination(return_)?.destination?.cityName).toBe('Paris');
  // A passenger without journeys still gives an object, only with empty ends.
  expect(getOriginDestination(aBooking({}))?.origin).toBeUndefined();
});

test('a station notice belongs to the direction that lies ahead', () => {
  // An empty object is enough for a notice, since only its presence counts.
  const booking = { disruptions: { additionalStationInfo: { outbound: {} } } };
  const isShown = (code: string, direction: 'outbound' | 'inbound') =>
    shouldShowStationInfoNotification(booking, { code, direction });
  expect(isShown('pre-travel', 'outbound')).toBe(true);
  expect(isShown('pre-travel', 'inbound')).toBe(false);
  expect(isShown('on-board', 'outbound')).toBe(false);
});

describe('the live status', () => {
  const point = (time: string, code: 'delayed-exact' | 'route-alert') => ({
    time,
    date: '2027-03-05',
    status: { code, delay: '10:45' },
  });
  // Both points have the same new time but different planned ones, so 10:31 or 13:47 in the text
  // tells which point was used.
  const rtti = {
    origin: point('10:31', 'delayed-exact'),
    destination: point('13:47', 'delayed-exact'),
    reason: '<p>A late engine.</p>',
  };
  const dismissLightBox = jest.fn();
  const always = { isVisible: true, dismissLightBox, latestBooking: return_ };

  test('before the departure tells when the train leaves, and can be closed', () => {
    const travelState = { code: 'pre-travel', direction: 'outbound' } as const;
    render(<MoreInformationLightbox {...always} travelState={travelState} rtti={rtti} />);
    expect(screen.getByText('10:31 - London to Paris, 05 Mar')).toBeOnTheScreen();
    expect(screen.getByText('Expected at 10:45')).toBeOnTheScreen();
    expect(screen.getByText('A late engine.')).toBeOnTheScreen();
    fireEvent.press(screen.getByLabelText('Close'));
    expect(dismissLightBox).toHaveBeenCalled();
  });

  test('on board tells when it arrives, also on the way back', () => {
    // Being on board selects the destination point, and the inbound direction swaps the cities.
    const travelState = { code: 'on-board', direction: 'inbound' } as const;
    render(<MoreInformationLightbox {...always} travelState={travelState} rtti={rtti} />);
    expect(screen.getByText('13:47 - Paris to London, 05 Mar')).toBeOnTheScreen();
    expect(screen.getByText('Arriving at 10:45')).toBeOnTheScreen();
  });

  // Without rtti the component returns null even though isVisible is true.
  test('is empty while nothing is known', () => {
    render(<MoreInformationLightbox {...always} travelState={{ code: 'pre-travel' }} />);
    expect(screen.toJSON()).toBeNull();
  });
});
