export { TrainText } from './TrainText';
