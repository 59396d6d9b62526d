export { BookingMagnetScreen } from './BookingMagnetScreen';
