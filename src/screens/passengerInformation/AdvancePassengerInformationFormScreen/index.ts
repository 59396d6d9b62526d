import './props';

export { AdvancePassengerInformationFormScreen } from './AdvancePassengerInformationFormScreen';
