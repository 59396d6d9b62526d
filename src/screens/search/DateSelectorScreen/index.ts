import './props';

export { DateSelectorScreen } from './DateSelectorScreen';
