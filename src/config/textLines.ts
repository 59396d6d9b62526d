/**
 * Makes the lines of a text about equally long, so that no word is left alone on the last one.
 * Spread these props on every kind of text. Browsers get the same effect from public/index.html.
 */
export const evenLines = {
  textBreakStrategy: 'balanced',
  lineBreakStrategyIOS: 'push-out',
} as const;
