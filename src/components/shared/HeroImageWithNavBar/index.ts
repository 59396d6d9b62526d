export { HeroImageWithNavBar as default } from './HeroImageWithNavBar';
