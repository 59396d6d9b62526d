export { CorvantaError, type CorvantaErrorProps } from './CorvantaError';
