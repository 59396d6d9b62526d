export { FreeTransfer } from './FreeTransfer';
