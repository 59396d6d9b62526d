export { ForgottenPasswordScreen } from './ForgottenPasswordScreen';
