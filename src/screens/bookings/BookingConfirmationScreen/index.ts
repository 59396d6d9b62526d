import './props';

export { BookingConfirmationScreen } from './BookingConfirmationScreen';
