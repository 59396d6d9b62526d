export { LegacyIcon } from './LegacyIcon';
