import './props';

export { LoginScreen } from './LoginScreen';
