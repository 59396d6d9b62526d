export { LegacyCorvantaText, type LegacyCorvantaTextProps } from './LegacyCorvantaText';
export { strongerFamilies, type FontType } from './fonts';
export { WithTextStyles, type TextStyles } from './WithTextStyles';
