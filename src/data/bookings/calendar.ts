import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

import { logError } from '@/core/services/logError';
import { i18n } from '@/localisation';
import { presentCalendarEvent } from '@/platform/calendar';
import type { CalendarAnswer, CalendarEvent } from '@/platform/calendar/contract';

import { getCountryTimeZone } from './constants';
import { getDeeplinks } from './deeplinks';
import type { LegGroup } from './rules/activeLegs';
import { withOffsetColon } from './rules/legTimes';
import type { Leg } from './state';

dayjs.extend(utc);
dayjs.extend(timezone);

type TripForCalendar = {
  activeLegs: LegGroup;
  bookingRef: string;
  lastName: string;
  /** The market code. */
  locale: string;
};

const CANCELED: CalendarAnswer = { action: 'CANCELED' };

/**
 * Only texts without an offset get the time zone, since dayjs would add it to an existing offset.
 */
function readDeparture({ timing }: Leg, zone: string | undefined) {
  const text = timing?.isoDate;
  if (!text) return undefined;
  const hasOffset = /(Z|[+-]\d\d:?\d\d)$/.test(text);
  const departure = hasOffset ? dayjs(withOffsetColon(text)) : dayjs.tz(text, zone);
  return departure.isValid() ? departure : undefined;
}

/** One event, from the first departure to the last arrival. Null if either is unknown. */
function formatCalendarEvent({
  activeLegs: { legs },
  bookingRef,
  lastName,
  locale,
}: TripForCalendar): CalendarEvent | null {
  const first = legs[0];
  const last = legs.at(-1);
  if (!first || !last) return null;

  const zone = getCountryTimeZone(first.origin?.countryCode);
  const start = readDeparture(first, zone);
  const end = readDeparture(last, zone)?.add(last.timing?.duration ?? 0, 'minute');
  if (!start || !end) return null;

  const from = first.origin?.name ?? '';
  const to = last.destination?.name ?? '';
  // The date at the station. On the phone it may already be another day.
  const date = dayjs(first.timing?.departureDate ?? start).format('DD MMM YYYY');
  const link = getDeeplinks(locale, bookingRef, lastName)?.DEEPLINK_DASHBOARD ?? '';
  return {
    title: `🚄 ${i18n.t('calendar.label.corvantaTo')} ${to}`,
    startDate: start.toISOString(),
    endDate: end.toISOString(),
    location: from,
    notes: [
      i18n.t('calendar.label.details', { date }),
      i18n.t('calendar.label.departing', { station: from, time: first.timing?.departs ?? '' }),
      i18n.t('calendar.label.arriving', { station: to, time: last.timing?.arrives ?? '' }),
      i18n.t('calendar.label.bookingRef', { ref: bookingRef }),
      i18n.t('calendar.label.forMoreDetails', { link }),
    ].join('\n'),
  };
}

/** Opens the calendar's form. If that fails for any reason, it counts as cancelled. */
export async function addBookingToCalendar({
  activeLegs,
  ...booking
}: Omit<TripForCalendar, 'activeLegs'> & {
  activeLegs: LegGroup | null | undefined;
}): Promise<CalendarAnswer> {
  const event = activeLegs && formatCalendarEvent({ activeLegs, ...booking });
  if (!event) return CANCELED;
  try {
    return await presentCalendarEvent(event);
  } catch (error) {
    logError('presentEventCreatingDialog thrown an error. No-op', error);
    return CANCELED;
  }
}
