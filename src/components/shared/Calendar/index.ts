export { Calendar, type CalendarProps, type CalendarSelection } from './Calendar';
