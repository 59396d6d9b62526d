export { Notification, type NotificationProps } from './Notification';
export {
  NotificationBox,
  type NotificationBoxProps,
  type NotificationVariant,
} from './NotificationBox';
