export { YourDetailsScreen } from './YourDetailsScreen';
