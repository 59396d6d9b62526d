export { CorvantaLoader, type CorvantaLoaderProps } from './CorvantaLoader';
