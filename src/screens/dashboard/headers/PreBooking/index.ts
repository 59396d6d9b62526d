export { PreBooking } from './PreBooking';
