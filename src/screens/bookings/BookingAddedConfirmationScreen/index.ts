export { BookingAddedConfirmationScreen } from './BookingAddedConfirmationScreen';
