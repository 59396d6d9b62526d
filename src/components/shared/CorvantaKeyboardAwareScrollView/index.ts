export { CorvantaKeyboardAwareScrollView } from './CorvantaKeyboardAwareScrollView';
export type { CorvantaKeyboardAwareScrollViewProps, ScrollHandle } from './types';
