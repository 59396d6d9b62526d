export { TrainDisruption, type TrainDisruptionProps } from './TrainDisruption';
