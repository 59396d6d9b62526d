export { SubsetBookingsWidget } from './SubsetBookingsWidget';
