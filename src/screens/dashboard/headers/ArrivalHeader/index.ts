export { ArrivalHeader } from './ArrivalHeader';
