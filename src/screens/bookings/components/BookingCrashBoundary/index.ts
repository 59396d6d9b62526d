export { BookingCrashBoundary } from './BookingCrashBoundary';
