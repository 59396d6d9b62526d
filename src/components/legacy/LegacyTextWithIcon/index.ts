export { LegacyTextWithIcon } from './LegacyTextWithIcon';
