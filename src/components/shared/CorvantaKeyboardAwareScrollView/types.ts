import type { Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export type ScrollHandle = { scrollToPosition: (x: number, y: number) => void };

export type CorvantaKeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollHandle>;
  enableOnAndroid?: boolean;
  /** Free space between the focused field and the keyboard. */
  extraScrollHeight?: number;
  /** The wait in milliseconds before a field is scrolled into view; the longest means never. */
  keyboardOpeningTime?: number;
};
