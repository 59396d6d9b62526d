import './props';

export { PassengerInformationSelectScreen } from './PassengerInformationSelectScreen';
