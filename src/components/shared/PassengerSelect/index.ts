export { PassengerSelect, type PassengerSelectProps } from './PassengerSelect';
