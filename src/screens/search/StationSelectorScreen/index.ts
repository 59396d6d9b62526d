import './props';

export { StationSelectorScreen } from './StationSelectorScreen';
