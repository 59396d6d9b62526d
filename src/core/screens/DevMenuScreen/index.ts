export { DevMenuScreen } from './DevMenuScreen';
