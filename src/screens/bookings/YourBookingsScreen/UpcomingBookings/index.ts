export { UpcomingBookings } from './UpcomingBookings';
