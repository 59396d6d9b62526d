export { useBookingPages } from './useBookingPages';
export { useCloseOnRemoval } from './useCloseOnRemoval';
