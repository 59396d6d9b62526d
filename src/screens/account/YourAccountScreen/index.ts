export { YourAccountScreen } from './YourAccountScreen';
