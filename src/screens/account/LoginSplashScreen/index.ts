export { LoginSplashScreen } from './LoginSplashScreen';
