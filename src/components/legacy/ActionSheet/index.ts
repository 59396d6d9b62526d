/** Used on both systems, so that a screen behaves the same on each. */
export { CorvantaActionSheetAndroid as ActionSheet } from './CorvantaActionSheetAndroid';
