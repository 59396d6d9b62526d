export { EVouchers } from './EVouchers';
