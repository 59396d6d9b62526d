export { LightboxContent } from './LightboxContent';
