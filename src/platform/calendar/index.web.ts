/*
 * Writes the event as an iCalendar file and downloads it through a temporary link. The answer is
 * DONE, since the page isn't told what becomes of the file.
 */
import { record } from '../recorder';
import type { CalendarEvent, PresentCalendarEvent } from './contract';

/**
 * The time `09:30:00.000Z` becomes `093000Z`. The Z has to stay, since it marks UTC.
 */
const asStamp = (instant: string) => instant.replace(/[-:]|\.\d+/g, '');

/**
 * `Paris, Nord` becomes `Paris\, Nord`. Line breaks come last, since otherwise the backslash they
 * add would be escaped again.
 */
const escapeText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replaceAll('\n', '\\n');

/**
 * The empty last entry gives the final line its line break too.
 */
const asFile = ({ title, startDate, endDate, location, notes }: CalendarEvent) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Corvanta//App//EN',
    'BEGIN:VEVENT',
    `UID:${crypto.randomUUID()}`,
    `DTSTAMP:${asStamp(new Date().toISOString())}`,
    `DTSTART:${asStamp(startDate)}`,
    `DTEND:${asStamp(endDate)}`,
    `SUMMARY:${escapeText(title)}`,
    `LOCATION:${escapeText(location)}`,
    `DESCRIPTION:${escapeText(notes)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');

/** Browsers have no calendar, so this downloads the event as a file that any calendar can open. */
export const presentCalendarEvent: PresentCalendarEvent = async event => {
  const address = URL.createObjectURL(new Blob([asFile(event)], { type: 'text/calendar' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = 'journey.ics';
  link.click();
  URL.revokeObjectURL(address);
  record('calendar', event.title, event);
  return { action: 'DONE' };
};
