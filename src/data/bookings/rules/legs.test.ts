/*
 * Checks the rules that place a list of legs in time, then those that pick legs out of a booking.
 * The first group mostly passes fixed times, so limits can be tested to the millisecond. The
 * second builds legs at an offset from the present and calls the rules without a time, so its
 * offsets leave hours of margin. Service names serve as labels there, and results are compared by
 * name and direction.
 */
import {
  getActiveLegs,
  getActiveLegsExcludingCancelled,
  getAllActiveLegs,
  getAllLegs,
  getAllPastLegs,
  getMostRecentLegs,
  isAboutToDepart,
  isOnboard,
  isPastArrival,
  isPastArrivalState,
  isPastDeparture,
  isPreTravel,
} from '.';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { hours, minutes } from '../../../../simulator/samples/durations';
import type { Leg } from '../state';

/**
 * The dates and clock texts stay the same whatever `isoDate` is, so a leg made for 21:00 still
 * says 17:04. The expected limits follow from `isoDate` and `duration`: 16:04 UTC plus 145 minutes
 * is 18:29 UTC.
 */
const leavesAt = (isoDate: string, duration: number | null = 145): Leg =>
  aLeg({
    timing: {
      isoDate,
      duration,
      departureDate: '2023-07-10',
      arrivalDate: '2023-07-10',
      departs: '17:04',
      arrives: '20:29',
    },
  });

const at = (time: string) => new Date(time);

/** Departs at 16:04 UTC and arrives at 18:29 UTC. */
const train = leavesAt('2023-07-10T17:04:00+0100');

// Two of the limits lie twelve hours away from the journey: `isAboutToDepart` begins at 04:04 UTC
// for a departure at 16:04, and `isPastArrivalState` at 06:29 the next day for an arrival at
// 18:29.
describe('a leg in time', () => {
  test.each([
    ['isPastDeparture', isPastDeparture, '2023-07-10T16:04:00Z'],
    ['isPastArrival', isPastArrival, '2023-07-10T18:29:00Z'],
    ['isPastArrivalState', isPastArrivalState, '2023-07-11T06:29:00Z'],
    ['isAboutToDepart', isAboutToDepart, '2023-07-10T04:04:00Z'],
    ['isOnboard', isOnboard, '2023-07-10T16:04:00Z'],
  ])('%s begins after its time, not at it', (_name, rule, instant) => {
    // `isOnboard` also wants a checked-in passenger. The other rules get the same leg, so that one
    // table can serve all five.
    const checkedIn = { ...train, products: aLeg({ products: [{ isCheckedIn: true }] }).products };
    expect(rule([checkedIn], at(instant))).toBe(false);
    expect(rule([checkedIn], new Date(Date.parse(instant) + 1))).toBe(true);
  });

  test('hasn’t departed before its departure, and all legs have to depart', () => {
    const later = leavesAt('2023-07-10T21:00:00+0200');
    expect(isPreTravel([train, later], at('2023-07-10T16:03:59Z'))).toBe(true);
    // At the instant of departure the legs are no longer before travel, yet `isPastDeparture`
    // begins a millisecond later and waits for the last leg. One rule therefore can't be replaced
    // by the negation of the other.
    expect(isPreTravel([train, later], at('2023-07-10T16:04:00Z'))).toBe(false);
    // The first train has left by 18:00 UTC, but the second leaves at 19:00 UTC.
    expect(isPastDeparture([train, later], at('2023-07-10T18:00:00Z'))).toBe(false);
    // The second leg comes within twelve hours at 07:00 UTC, so here the first leg alone decides.
    expect(isAboutToDepart([train, later], at('2023-07-10T04:05:00Z'))).toBe(true);
  });

  // A leg with no timing at all is treated as over, whereas a timing without a departure is
  // treated as still to come. An empty or absent list is never past, so "every leg has arrived"
  // must not be true merely because there are no legs.
  test('counts as travelled without times, and as neither departed nor arrived without a departure', () => {
    const untimed = aLeg({ timing: null });
    const undated = aLeg({ timing: { ...aLeg().timing, isoDate: null } as Leg['timing'] });
    for (const rule of [isPastDeparture, isPastArrival, isPastArrivalState]) {
      expect(rule([untimed])).toBe(true);
      expect(rule([undated])).toBe(false);
      expect(rule([])).toBe(false);
      expect(rule(undefined)).toBe(false);
    }
  });

  test('counts as departed but not as arrived if it is fully cancelled', () => {
    const cancelled = [aLeg({ cancelled: true }), aLeg({ cancelled: true })];
    expect(isPastDeparture(cancelled)).toBe(true);
    expect(isPastArrival(cancelled)).toBe(false);
  });

  test('has its traveller on board once they are checked in, if it is one of the operator’s own trains', () => {
    const underWay = { departsIn: -minutes(30) };
    expect(isOnboard([aLeg(underWay)])).toBe(false);
    expect(isOnboard([aLeg({ ...underWay, products: null })])).toBe(false);
    expect(isOnboard([aLeg({ ...underWay, products: [{ isCheckedIn: true }] })])).toBe(true);
    // The first passenger has cancelled and the second is checked in, so looking at the first
    // product alone would give the wrong answer.
    const firstStayedAtHome = [{ isCancelled: true }, { isCheckedIn: true }];
    expect(isOnboard([aLeg({ ...underWay, products: firstStayedAtHome })])).toBe(true);
    // A `CR` train counts as boarded after departure even though nobody is marked as checked in.
    expect(isOnboard([aLeg({ ...underWay, serviceType: { code: 'CR', name: 'Red' } })])).toBe(true);
  });
});

describe('the legs of a booking', () => {
  // Departures 30 and 27 hours ago are far enough back for the journey and the twelve hours after
  // it to have passed.
  const arrived = aLeg({ departsIn: -hours(30), serviceName: 'arrived' });
  const arrivedToo = aLeg({ departsIn: -hours(27), serviceName: 'arrived too' });
  const ahead = aLeg({ departsIn: hours(2), serviceName: 'ahead' });
  const back = aLeg({ departsIn: hours(50), serviceName: 'back' });
  const cancelled = aLeg({ departsIn: hours(3), cancelled: true, serviceName: 'cancelled' });
  // Null stands for "no group of legs", which keeps it apart from a group with an empty list.
  const names = (legs: Leg[] | undefined | null) => legs?.map(leg => leg.serviceName) ?? null;

  const trips = (outbound: Leg[], inbound: Leg[]) => ({ details: aBooking({ outbound, inbound }) });

  test.each([
    ['what remains of the way out', [arrived, ahead], [back], 'outbound', ['ahead']],
    ['the way back after it', [arrived], [back], 'inbound', ['back']],
    ['nothing when all has arrived', [arrived], [arrivedToo], undefined, null],
    ['nothing when no leg is timed', [aLeg({ timing: null })], [], undefined, null],
  ])('active are %s', (_case, outbound, inbound, direction, expected) => {
    // The untimed leg yields nothing because a leg without timing counts as arrived. Arrived legs
    // are also dropped within a direction, so `arrived` and `ahead` leave just `ahead`.
    const active = getActiveLegs(trips(outbound, inbound));
    expect(active?.direction).toBe(direction);
    expect(names(active?.legs)).toEqual(expected);
  });

  test('cancelled trains can be left out', () => {
    const wayOutCancelled = trips([cancelled], [back]);
    // A cancelled leg still keeps its direction active here. Leaving out cancelled legs moves on
    // to the way back.
    expect(getActiveLegs(wayOutCancelled)?.direction).toBe('outbound');
    expect(getActiveLegsExcludingCancelled(wayOutCancelled)?.direction).toBe('inbound');
    const firstCancelled = trips([cancelled, ahead], [back]);
    expect(names(getActiveLegsExcludingCancelled(firstCancelled)?.legs)).toEqual(['ahead']);
    expect(getActiveLegsExcludingCancelled(trips([cancelled], []))).toBeNull();
  });

  test.each([
    ['both ways, arrived legs included', [arrived, ahead], [back], ['arrived', 'ahead', 'back']],
    ['without the way that has arrived', [arrived], [back], ['back']],
    ['without the way that is cancelled', [cancelled], [back], ['back']],
    ['without a way out', [], [back], null],
  ])('all active legs: %s', (_case, outbound, inbound, expected) => {
    // This rule drops or keeps a whole direction, so `arrived` stays in the list as long as
    // `ahead` is still to come. It also takes the booking itself, not the record around it.
    // Without a way out the result is null, even though `back` lies ahead.
    expect(names(getAllActiveLegs(trips(outbound, inbound).details))).toEqual(expected);
  });

  test('past legs of both directions are listed under the first', () => {
    // `toMatchObject` still compares the length of a list, so `ahead` would be noticed if it
    // slipped in.
    expect(getAllPastLegs(trips([arrived, ahead], [arrivedToo]))).toMatchObject({
      direction: 'outbound',
      legs: [{ serviceName: 'arrived' }, { serviceName: 'arrived too' }],
    });
    expect(getAllPastLegs(trips([ahead], [arrived]))?.direction).toBe('inbound');
    expect(getAllPastLegs(trips([ahead], []))).toBeNull();
  });

  test('the return journey is the most recent one, whatever the time', () => {
    // The way back is chosen although it leaves in 50 hours and the way out in 2.
    expect(getMostRecentLegs(trips([ahead], [back]))?.direction).toBe('inbound');
    expect(getMostRecentLegs(trips([ahead], []))?.direction).toBe('outbound');
    expect(getAllLegs(trips([ahead], [back]))?.map(group => group.direction)).toEqual([
      'outbound',
      'inbound',
    ]);
    expect(getAllLegs({ details: null })).toBeNull();
  });
});
