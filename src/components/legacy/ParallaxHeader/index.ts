export { ParallaxHeader } from './ParallaxHeader';
