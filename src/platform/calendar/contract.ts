export type CalendarEvent = {
  title: string;
  /** Instants in UTC, as `Date.toISOString` writes them. */
  startDate: string;
  endDate: string;
  location: string;
  notes: string;
};

/** What the traveller did; Android never tells, and says "DONE". */
export type CalendarAnswer = { action: 'SAVED' | 'CANCELED' | 'DELETED' | 'DONE' };

/** Offers the event in the system's own form; only older iPhones ask for access to the calendar. */
export type PresentCalendarEvent = (event: CalendarEvent) => Promise<CalendarAnswer>;
