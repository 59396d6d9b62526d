export { InViewport } from './InViewport';
