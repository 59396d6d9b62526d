export { DisruptedTrain } from './DisruptedTrain';
export { DisruptionsWidget } from './DisruptionsWidget';
