export { PreTravel } from './PreTravel';
