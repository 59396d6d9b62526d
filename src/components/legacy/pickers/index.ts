export { CorvantaDatePicker } from './CorvantaDatePicker';
export { CorvantaMultiPicker } from './CorvantaMultiPicker';
export { CorvantaPicker } from './CorvantaPicker';
export { FauxInput } from './FauxInput';
