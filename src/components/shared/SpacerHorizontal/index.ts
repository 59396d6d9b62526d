export { SpacerHorizontal } from './SpacerHorizontal';
