export { LoyaltyHeader } from './LoyaltyHeader';
