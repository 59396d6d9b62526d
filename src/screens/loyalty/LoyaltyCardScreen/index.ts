export { LoyaltyCardScreen } from './LoyaltyCardScreen';
