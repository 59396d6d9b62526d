export { CorvantaActionSheet, type CorvantaActionSheetProps } from './CorvantaActionSheet';
