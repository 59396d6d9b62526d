export { YourBookingsScreen } from './YourBookingsScreen';
