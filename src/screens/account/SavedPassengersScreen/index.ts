export { SavedPassengersScreen } from './SavedPassengersScreen';
