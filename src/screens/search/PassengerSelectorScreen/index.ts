import './props';

export { PassengerSelectorScreen } from './PassengerSelectorScreen';
