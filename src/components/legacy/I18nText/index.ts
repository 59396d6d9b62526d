export { I18nText } from './I18nText';
