export { NavBarForModal } from './NavBarForModal';
