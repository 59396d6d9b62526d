export { LegacyCarousel } from './LegacyCarousel';
