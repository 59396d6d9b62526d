export { SplashPage, SplashTitle } from './SplashPage';
