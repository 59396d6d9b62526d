import './props';

export { GDPRSplashScreen } from './GDPRSplashScreen';
