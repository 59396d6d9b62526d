export { PrivacyManagerScreen } from './PrivacyManagerScreen';
