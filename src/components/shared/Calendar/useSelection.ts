import { useCallback, useRef, useState } from 'react';

import { formatDateRange, getDateRange, markStart, selectDay } from './selection';
import type { CalendarMode, CalendarSelection } from './selection';

type Given = CalendarSelection & { mode: CalendarMode };

/**
 * The calendar's selection and its marks. The parent sets the initial selection. Later changes of
 * its props only move the marks, and only while there is no end date.
 */
export function useSelection(
  { mode, startDate, endDate }: Given,
  onChange?: (selection: CalendarSelection) => void,
) {
  const selection = useRef<CalendarSelection>({ startDate, endDate });
  const [markedDates, setMarkedDates] = useState(() =>
    endDate ? formatDateRange(getDateRange({ startDate, endDate })) : markStart(startDate, mode),
  );

  const [known, setKnown] = useState<Given>({ mode, startDate, endDate });
  const isNewMode = mode !== known.mode;
  if (isNewMode || startDate !== known.startDate || endDate !== known.endDate) {
    setKnown({ mode, startDate, endDate });
    if (!endDate) setMarkedDates(markStart(startDate, isNewMode ? mode : 'single-date'));
  }

  const select = useCallback(
    (day: string) => {
      const next = selectDay(selection.current, day, mode);
      selection.current = next;
      setMarkedDates(next.endDate ? formatDateRange(getDateRange(next)) : markStart(day, mode));
      onChange?.(next);
    },
    [mode, onChange],
  );
  return { markedDates, select };
}
