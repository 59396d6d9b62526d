export { CorvantaError, type CorvantaErrorProps } from './CorvantaError';
export { useOfflineText } from './useOfflineText';
