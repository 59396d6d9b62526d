/*
 * Checks which event addBookingToCalendar hands to the platform's calendar form, and which answer
 * it gives back. The form is a mock, so the tests build legs with chosen departure texts, offer
 * them and then read the mock's calls.
 */
import { presentCalendarEvent } from '@/platform/calendar';

import { aLeg } from '../../../simulator/samples/aLeg';
import { addBookingToCalendar } from './calendar';
import type { Leg } from './state';

jest.mock('@/platform/calendar', () => ({ presentCalendarEvent: jest.fn() }));

const present = jest.mocked(presentCalendarEvent);

/**
 * Only isoDate moves the event. The two clock times are fixed texts for the notes, whatever
 * isoDate says.
 */
const leavingAt = (leg: Leg, isoDate: string | null): Leg => ({
  ...leg,
  timing: leg.timing && {
    ...leg.timing,
    isoDate,
    departureDate: isoDate && isoDate.slice(0, 10),
    departs: '17:04',
    arrives: '22:10',
  },
});

const offer = (...legs: Leg[]) =>
  addBookingToCalendar({
    activeLegs: { direction: 'outbound', legs },
    bookingRef: 'NWTC42',
    lastName: 'Whitcombe',
    locale: 'uk-en',
  });

// The reset also drops the rejection that the last test sets, so the answer has to be given again.
beforeEach(() => present.mockReset().mockResolvedValue({ action: 'SAVED' }));

test('a journey with a change of trains is one event, from the first departure to the last arrival', async () => {
  const first = leavingAt(aLeg({ to: 'brussels' }), '2023-07-10T17:04:00+0100');
  // The end is this departure plus its own duration: 18:20 UTC and 110 minutes make 20:10 UTC.
  const last = leavingAt(
    aLeg({ from: 'brussels', to: 'cologne', duration: 110 }),
    '2023-07-10T20:20:00+0200',
  );
  expect(await offer(first, last)).toEqual({ action: 'SAVED' });
  expect(present).toHaveBeenCalledWith({
    title: expect.stringMatching(/^🚄 \S.* Cologne Hbf$/),
    startDate: '2023-07-10T16:04:00.000Z',
    endDate: '2023-07-10T20:10:00.000Z',
    location: "London St Pancras Int'l",
    notes: expect.stringMatching(/10 Jul 2023\n.*17:04\n.*22:10\n.*NWTC42\n.*https:.*Whitcombe/),
  });
});

test('a departure without a time zone is in the station’s local time', async () => {
  // Paris is two hours ahead of UTC in July, so 17:04 becomes 15:04.
  await offer(leavingAt(aLeg({ from: 'paris', to: 'london' }), '2023-07-10T17:04:00'));
  expect(present.mock.calls[0]?.[0].startDate).toBe('2023-07-10T15:04:00.000Z');
});

test('the note contains the date at the station, not on the phone', async () => {
  // By then it is no longer the 10th anywhere.
  await offer(leavingAt(aLeg(), '2023-07-10T23:59:00-1200'));
  // As an instant this is 11:59 UTC on the 11th. The 10th comes from departureDate.
  expect(present.mock.calls[0]?.[0].notes).toContain('10 Jul 2023');
});

test('counts as cancelled if the form can’t be opened', async () => {
  expect(await offer()).toEqual({ action: 'CANCELED' });
  expect(await offer(leavingAt(aLeg(), null))).toEqual({ action: 'CANCELED' });
  // Has to come before the rejecting call below.
  expect(present).not.toHaveBeenCalled();
  present.mockRejectedValue(new Error('No calendar'));
  expect(await offer(aLeg())).toEqual({ action: 'CANCELED' });
});
