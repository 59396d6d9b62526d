/*
 * Checks when an iPhone asks for calendar access before the form opens, and what a refusal leads
 * to. Each case loads the calendar module afresh for one iOS version.
 */
import type * as Calendar from 'expo-calendar/legacy';

import type * as CalendarOfPhone from '.';

// The package's constants stay real, since the module builds its table of answers from them.
jest.mock('expo-calendar/legacy', () => ({
  ...jest.requireActual('expo-calendar/legacy'),
  createEventInCalendarAsync: jest.fn(async () => ({ action: 'saved' })),
  requestCalendarPermissionsAsync: jest.fn(),
}));

const event = { title: 'Paris', startDate: '', endDate: '', location: '', notes: '' };

/** What the traveller's phone comes to, and whether it first asked for access to the calendar. */
async function offerOn(version: string, granted: boolean) {
  // The module compares the version once, while it loads, so each case needs a new copy. The mocks
  // are made anew as well, which starts the count of questions at zero.
  jest.resetModules();
  jest.doMock('@/config/device', () => ({ isIOS: true, PLATFORM_VERSION: version }));
  const calendar = jest.requireMock<typeof Calendar>('expo-calendar/legacy');
  jest.mocked(calendar.requestCalendarPermissionsAsync).mockResolvedValue({ granted } as never);
  const { presentCalendarEvent } = require('.') as typeof CalendarOfPhone;
  const { action } = await presentCalendarEvent(event);
  return [action, jest.mocked(calendar.requestCalendarPermissionsAsync).mock.calls.length];
}

test.each([
  ['16.7', true, 'SAVED', 1],
  ['16.7', false, 'CANCELED', 1],
  ['17.0', false, 'SAVED', 0],
])('iOS %s with access %s: %s after %d questions', async (version, granted, action, questions) => {
  expect(await offerOn(version, granted)).toEqual([action, questions]);
});
