export { LegacyWidget } from './LegacyWidget';
