export { DigitalCardScreen } from './DigitalCardScreen';
