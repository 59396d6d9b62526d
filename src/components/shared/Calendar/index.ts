export { Calendar, type CalendarProps } from './Calendar';
export type { CalendarSelection } from './selection';
