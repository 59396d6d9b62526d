export { AnimatedCheckmark } from './AnimatedCheckmark';
