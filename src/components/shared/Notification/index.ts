export { Notification, type NotificationProps } from './Notification';
export { NotificationBox, type NotificationBoxProps } from './NotificationBox';
export type { NotificationVariant } from './variants';
