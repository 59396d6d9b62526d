export {
  HeroImageWithNavBar as default,
  type HeroImageWithNavBarProps,
} from './HeroImageWithNavBar';
