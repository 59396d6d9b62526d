export { ClaimMissingPointsScreen } from './ClaimMissingPointsScreen';
