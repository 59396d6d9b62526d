export { AngledEdge } from './AngledEdge';
