export { Calendar, type CalendarProps } from './Calendar';
export type { CalendarMode, CalendarSelection } from './selection';
