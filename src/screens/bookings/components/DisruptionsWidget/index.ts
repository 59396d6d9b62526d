export { describeDisruptedTrain, DisruptedTrain } from './DisruptedTrain';
export { DisruptionsWidget } from './DisruptionsWidget';
