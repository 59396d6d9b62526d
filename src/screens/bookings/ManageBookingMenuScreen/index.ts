import './props';

export { ManageBookingMenuScreen } from './ManageBookingMenuScreen';
