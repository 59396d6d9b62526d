/*
 * Checks the timetable in worlds whose clocks are moved to a chosen moment, first for the trains
 * left on one day, then for the bookable days of a month.
 */
import { getFreeTrains, getTrains } from '.';
import { findBookableDays } from '../gateway/availability';
import { World } from '../world';

const route = { origin: '7015400', destination: '8727100' };

/**
 * The offset is the gap between the wanted and the real time.
 */
const at = (time: string) => {
  const world = new World();
  world.change({ clockOffset: Date.parse(time) - Date.now() });
  return world;
};

test('a day loses its trains as they depart, by the first station’s local time', () => {
  const trip = { ...route, date: '2026-07-10' };
  expect(getTrains(trip, at('2026-07-10T04:00:00Z'))).toHaveLength(5);
  // 12:24 in London
  expect(getTrains(trip, at('2026-07-10T11:23:30Z'))).toHaveLength(3);
  expect(getTrains(trip, at('2026-07-10T11:24:30Z'))).toHaveLength(2);
  expect(getTrains(trip, at('2026-07-10T21:00:00Z'))).toEqual([]);
  expect(getTrains({ ...trip, destination: '1' }, at('2026-07-10T04:00:00Z'))).toEqual([]);
});

test('a month leaves out days that are past, sold out or without trains', () => {
  const world = at('2026-06-10T22:00:00Z');
  const days = findBookableDays({ ...route, month: 6, year: 2026 }, world);
  // It is 23:00 in London, so the last train of 10 June, at 18:04, has gone.
  expect(days[0]).toBe('2026-06-11');
  expect(days.at(-1)).toBe('2026-06-29');
  // Of the 20 days from 11 June, the 14th, 25th and 30th are sold out and the 21st has no trains.
  expect(days).toHaveLength(16);

  world.play('nothing-free');
  // Set again after the scenario starts, so that the month is seen from the same moment.
  world.change({ clockOffset: Date.parse('2026-06-10T22:00:00Z') - Date.now() });
  expect(findBookableDays({ ...route, month: 6, year: 2026 }, world)).toEqual([]);
  expect(getTrains({ ...route, date: '2026-06-11' }, world)).toHaveLength(5);
  expect(getFreeTrains({ ...route, date: '2026-06-11' }, world)).toEqual([]);
});
