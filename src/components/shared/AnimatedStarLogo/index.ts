export { AnimatedStarLogo, type AnimatedStarLogoProps } from './AnimatedStarLogo';
