import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { CALENDAR_DATE_FORMAT } from '@/components/shared/Calendar/constants';
import { useDidAppear } from '@/core/navigation/visibility';
import type { SelectedDates } from '@/screens/search/rules/buildSearchQuery';
import { withoutPastDays } from '@/screens/search/rules/withoutPastDays';

export const getToday = () => dayjs().format(CALENDAR_DATE_FORMAT);

/** The dates of the search. Past ones go when the traveller returns to the tab or to the app. */
export function useDates() {
  const [dates, setDates] = useState<SelectedDates>(() => ({ startDate: getToday() }));
  const removePastDays = () => setDates(current => withoutPastDays(current, getToday()));
  useDidAppear(removePastDays);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', removePastDays);
    return () => subscription.remove();
  }, []);

  return [dates, setDates] as const;
}
