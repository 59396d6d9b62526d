export { PassengerInformationBanner } from './PassengerInformationBanner';
