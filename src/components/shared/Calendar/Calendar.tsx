import type { CalendarListProps } from 'react-native-calendars';

export type CalendarSelection = { startDate: string; endDate?: string };

export type CalendarProps = {
  mode?: 'period' | 'single-date';
  /** Days are written "YYYY-MM-DD". */
  startDate?: string;
  endDate?: string;
  onChange?: (selection: CalendarSelection) => void;
  onMonthChange?: CalendarListProps['onVisibleMonthsChange'];
  dayComponent?: CalendarListProps['dayComponent'];
};

export function Calendar(_props: CalendarProps) {
  return null;
}
