import './props';

export { ResetPasswordScreen } from './ResetPasswordScreen';
