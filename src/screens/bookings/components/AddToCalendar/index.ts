export { AddToCalendar } from './AddToCalendar';
export { CalendarSheet } from './CalendarSheet';
export { useAddToCalendar } from './useAddToCalendar';
