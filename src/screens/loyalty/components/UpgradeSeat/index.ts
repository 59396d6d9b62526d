export { UpgradeSeat } from './UpgradeSeat';
