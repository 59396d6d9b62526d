export { DisruptionWidget } from './DisruptionWidget';
