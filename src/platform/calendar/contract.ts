export type CalendarEvent = {
  title: string;
  /** Times in UTC, in the format of `Date.toISOString`. */
  startDate: string;
  endDate: string;
  location: string;
  notes: string;
};

/** The traveller's choice. Android always reports "DONE". */
export type CalendarAnswer = { action: 'SAVED' | 'CANCELED' | 'DELETED' | 'DONE' };

/** Opens the system's form for a new event. Only older iPhones ask for calendar access first. */
export type PresentCalendarEvent = (event: CalendarEvent) => Promise<CalendarAnswer>;
