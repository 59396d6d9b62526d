export { useBookingPages } from './useBookingPages';
