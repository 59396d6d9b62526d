export { AccorModal } from './AccorModal';
