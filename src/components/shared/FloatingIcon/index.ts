export { FloatingIcon, type FloatingIconProps } from './FloatingIcon';
