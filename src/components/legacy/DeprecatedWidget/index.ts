export { DeprecatedWidget } from './DeprecatedWidget';
