import './props';

export { LoyaltyCardInfoScreen } from './LoyaltyCardInfoScreen';
