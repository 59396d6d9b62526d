import './props';

export { VerifyEmailScreen } from './VerifyEmailScreen';
