/**
 * For each kind of text: lines of about the same length, so that no word is left alone on the last
 * one. Browsers take it from public/index.html.
 */
export const evenLines = {
  textBreakStrategy: 'balanced',
  lineBreakStrategyIOS: 'push-out',
} as const;
