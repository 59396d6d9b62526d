export { BookingItem } from './BookingItem';
