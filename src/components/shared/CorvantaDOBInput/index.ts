export { CorvantaDOBInput, type CorvantaDOBInputProps, type DateParts } from './CorvantaDOBInput';
