export { GateArrivalTime } from './GateArrivalTime';
