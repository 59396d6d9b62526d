export { ParallaxScrollWithNavBar } from './ParallaxScrollWithNavBar';
