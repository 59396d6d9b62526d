export { ForceUpgradeScreen } from './ForceUpgradeScreen';
