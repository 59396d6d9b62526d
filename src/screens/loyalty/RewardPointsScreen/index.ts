export { RewardPointsScreen } from './RewardPointsScreen';
