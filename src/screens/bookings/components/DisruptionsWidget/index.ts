export { DisruptionsWidget } from './DisruptionsWidget';
