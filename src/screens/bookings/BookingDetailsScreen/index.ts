import './props';

export { BookingDetailsScreen } from './BookingDetailsScreen';
