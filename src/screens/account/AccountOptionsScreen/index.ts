export { AccountOptionsScreen } from './AccountOptionsScreen';
