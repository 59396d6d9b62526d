export { LegacyCorvantaText, type LegacyCorvantaTextProps } from './LegacyCorvantaText';
export type { FontType } from './fonts';
export { WithTextStyles, type TextStyles } from './WithTextStyles';
