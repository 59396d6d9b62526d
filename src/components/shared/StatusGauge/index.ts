export { StatusGauge } from './StatusGauge';
