export { RebrandScreen } from './RebrandScreen';
