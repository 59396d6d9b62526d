export { ShareYourPointsScreen } from './ShareYourPointsScreen';
