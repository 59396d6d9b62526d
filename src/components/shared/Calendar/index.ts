export { Calendar, type CalendarProps } from './Calendar';
export { CalendarDay, type CalendarDayProps } from './CalendarDay';
export { CALENDAR_SIDE } from './CalendarList';
export type { CalendarMonth } from './rows';
export type { CalendarMode, CalendarSelection } from './selection';
