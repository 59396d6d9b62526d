export { Hotels } from './Hotels';
