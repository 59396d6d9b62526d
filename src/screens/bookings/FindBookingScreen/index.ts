export { FindBookingScreen } from './FindBookingScreen';
