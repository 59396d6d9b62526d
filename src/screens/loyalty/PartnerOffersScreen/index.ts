export { PartnerOffersScreen } from './PartnerOffersScreen';
