export { SubsetBookingInfo } from './SubsetBookingInfo';
