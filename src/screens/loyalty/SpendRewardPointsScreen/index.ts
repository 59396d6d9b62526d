import './props';

export { SpendRewardPointsScreen } from './SpendRewardPointsScreen';
