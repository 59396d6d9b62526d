export { SpendPointsScreen } from './SpendPointsScreen';
