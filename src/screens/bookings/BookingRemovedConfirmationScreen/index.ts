export { BookingRemovedConfirmationScreen } from './BookingRemovedConfirmationScreen';
