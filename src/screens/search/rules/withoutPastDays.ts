import type { SelectedDates } from './buildSearchQuery';

/** Removes past dates, for an app that was left open overnight. */
export function withoutPastDays(dates: SelectedDates, today: string): SelectedDates {
  if (!dates.startDate || dates.startDate >= today) return dates;
  const isReturnAhead = dates.endDate !== undefined && dates.endDate >= today;
  return { startDate: today, endDate: isReturnAhead ? dates.endDate : undefined };
}
