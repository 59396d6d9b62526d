import './props';

export { VerifyPasswordResetScreen } from './VerifyPasswordResetScreen';
