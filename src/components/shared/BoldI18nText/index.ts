export { BoldI18nText, type BoldI18nTextProps } from './BoldI18nText';
