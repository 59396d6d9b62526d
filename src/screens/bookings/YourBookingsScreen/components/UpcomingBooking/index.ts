export { UpcomingBooking, type UpcomingBookingProps } from './UpcomingBooking';
