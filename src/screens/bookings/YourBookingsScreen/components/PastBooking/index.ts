export { PastBooking, type PastBookingProps } from './PastBooking';
