export { ToggleRow } from './ToggleRow';
