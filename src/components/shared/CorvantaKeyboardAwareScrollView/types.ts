import type { Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export type ScrollHandle = { scrollToPosition: (x: number, y: number, animated?: boolean) => void };

export type CorvantaKeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollHandle>;
  enableOnAndroid?: boolean;
  /** The space between the focused field and the keyboard. */
  extraScrollHeight?: number;
  /** Milliseconds before a field is scrolled into view. The maximum value means never. */
  keyboardOpeningTime?: number;
};
