import { PixelRatio } from 'react-native';

/** Large enough that long words don't fit on a line. */
const LARGE_TEXT = 1.3;

/**
 * Makes the lines of a text about equally long, so that no word is left alone on the last one.
 * Spread these props on every kind of text. Browsers get the same effect from public/index.html.
 */
export const evenLines = {
  textBreakStrategy: 'balanced',
  lineBreakStrategyIOS: 'push-out',
  // Asked each time, since the traveller can change the text size while the app runs.
  get android_hyphenationFrequency() {
    return PixelRatio.getFontScale() >= LARGE_TEXT ? 'normal' : 'none';
  },
} as const;
