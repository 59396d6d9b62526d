export { EnableNotificationsScreen } from './EnableNotificationsScreen';
