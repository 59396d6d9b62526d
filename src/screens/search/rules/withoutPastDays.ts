import type { SelectedDates } from './buildSearchQuery';

/** An app that was left open overnight must not search for yesterday. */
export function withoutPastDays(dates: SelectedDates, today: string): SelectedDates {
  if (!dates.startDate || dates.startDate >= today) return dates;
  const isReturnAhead = dates.endDate !== undefined && dates.endDate >= today;
  return { startDate: today, endDate: isReturnAhead ? dates.endDate : undefined };
}
